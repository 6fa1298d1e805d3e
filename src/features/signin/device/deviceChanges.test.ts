/*
 * Checks that changesOf reports just the fields in which the bank's record differs from the
 * device. Each case lays its difference over a matching record and expects exactly the listed
 * changes.
 */
import type { DeviceRecord } from './DeviceApi';
import { changesOf } from './deviceChanges';

const now = {
  appVersion: '1.10.0',
  isBiometricSupported: false,
  model: 'Samsung Sara',
  osVersion: 34,
  uniqueId: 'u1',
  uniqueModelName: 'a52',
  installmentStore: 'myket',
  fcmToken: 'push-1',
  adId: null,
};
const { adId, ...facts } = now;
/**
 * The record claims biometrics while the device now has none, so the case without changes also
 * shows that recorded support isn't withdrawn.
 */
const known: DeviceRecord = { ...facts, id: 7, adId, isBiometricSupported: true };

// A missing advertising id differs from null, so null is sent, under the name adtraceId.
it.each<[string, Partial<DeviceRecord>, object]>([
  ['nothing has changed', {}, {}],
  ['the bank keeps the version as a text', { osVersion: '34' }, {}],
  [
    'the phone has a newer system, app and name',
    { osVersion: 33, appVersion: '1.9.0', model: 'Samsung A52' },
    { osVersion: 34, appVersion: '1.10.0', model: 'Samsung Sara' },
  ],
  [
    'the bank never heard of biometrics, of the store and of the advertising id',
    { isBiometricSupported: false, installmentStore: undefined, adId: undefined },
    { isBiometricSupported: false, installmentStore: 'myket', adtraceId: null },
  ],
  ['notifications have another address', { fcmToken: 'push-0' }, { fcmToken: 'push-1' }],
])('tells the bank only what its record lacks: %s', (_, difference, changes) => {
  expect(changesOf({ ...known, ...difference }, now)).toEqual(changes);
});
