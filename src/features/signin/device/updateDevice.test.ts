/*
 * Checks that a failed lookup of the push token doesn't keep updateDevice from sending the other
 * changes.
 */
import { DeviceApi } from './DeviceApi';
import { updateDevice } from './updateDevice';

jest.mock('@/core/util/device', () => ({ getFCMToken: () => Promise.reject(new Error('no push service')) }));
jest.mock('./registerDevice', () => ({ createDeviceInfo: async () => ({ appVersion: '1.10.0', uniqueId: 'u1' }) }));
jest.mock('./DeviceApi', () => ({ DeviceApi: { updateDevice: jest.fn() } }));

it('tells the bank the rest when there is no push token, and leaves it the token that it has', async () => {
  const known = { id: 7, uniqueId: 'u1', installmentStore: '', isBiometricSupported: true, adId: null };
  await updateDevice({ ...known, appVersion: '1.9.0', fcmToken: 'push-0' }, null);
  // The strict comparison also fails on a key whose value is undefined, so fcmToken has to be
  // absent altogether.
  expect(jest.mocked(DeviceApi.updateDevice).mock.calls).toStrictEqual([[7, { appVersion: '1.10.0' }]]);
});
