/*
 * Checks when registerDevice makes a new key pair and when it keeps the old one. A map stands for
 * the key storage, and numbered keys show which call made which pair.
 */
import { DeviceApi } from './DeviceApi';
import { registerDevice } from './registerDevice';

jest.mock('@/core/util/device', () => ({ getDeviceInfo: () => ({ phoneModel: 'Samsung Sara', osVersion: 34 }) }));
const mockKeys = new Map<string, string>();
let mockMade = 0;
jest.mock('@/core/storage/deviceKeys', () => ({
  getPublicKey: async (code: string) => mockKeys.get(code),
  generateKeys: async (code: string) => void mockKeys.set(code, `key ${++mockMade}`),
  deleteDeviceKeys: async (code: string) => void mockKeys.delete(code),
}));
jest.mock('@/core/storage/keychain', () => ({ getSupportedBiometryType: async () => 'Fingerprint' }));
jest.mock('@/platform/device', () => ({ device: { uniqueId: async () => 'u1' } }));
jest.mock('./DeviceApi', () => ({ DeviceApi: { registerDevice: jest.fn(async () => undefined) } }));

const registered = jest.mocked(DeviceApi.registerDevice);

it('binds the device once for each customer, and only by keys that the bank has got', async () => {
  // Fails the first registration only. Its key must be deleted, or the next call would take the
  // device for registered.
  registered.mockRejectedValueOnce(new Error('no connection'));
  await expect(registerDevice('0012345679')).rejects.toThrow('no connection');
  expect(mockKeys.size).toBe(0);

  // The second call starts before the bank has answered the first.
  await Promise.all([registerDevice('0012345679'), registerDevice('0012345679')]);
  await registerDevice('100200300400');
  await registerDevice('0012345679', { skipIfKeyExists: false });
  // Key 1 failed, key 2 serves both simultaneous calls, key 3 belongs to the other customer, and
  // key 4 was forced by skipIfKeyExists: false.
  expect(registered.mock.calls.map(([{ publicKey }]) => publicKey)).toEqual(['key 1', 'key 2', 'key 3', 'key 4']);
  expect(registered.mock.lastCall?.[0]).toMatchObject({ isBiometricSupported: true, uniqueId: 'u1' });
});
