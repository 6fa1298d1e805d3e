import type { DeviceChanges, DeviceFacts, DeviceRecord } from './DeviceApi';

type Now = DeviceFacts & { fcmToken: string | undefined; adId: string | null };

/** The fields that are missing or outdated in the bank's record of this device. */
export const changesOf = (known: DeviceRecord, now: Now): DeviceChanges => ({
  ...(known.appVersion !== now.appVersion && { appVersion: now.appVersion }),
  ...(known.uniqueModelName !== now.uniqueModelName && { uniqueModelName: now.uniqueModelName }),
  // The bank may return a number as a string.
  ...(String(known.osVersion) !== String(now.osVersion) && { osVersion: now.osVersion }),
  ...(known.installmentStore !== now.installmentStore && { installmentStore: now.installmentStore }),
  ...(known.model !== now.model && { model: now.model }),
  // If there is no token now, the one that the bank has may still be valid.
  ...(now.fcmToken && known.fcmToken !== now.fcmToken && { fcmToken: now.fcmToken }),
  ...(known.adId !== now.adId && { adtraceId: now.adId }),
  ...(!known.isBiometricSupported && { isBiometricSupported: now.isBiometricSupported }),
  ...(!known.uniqueId && { uniqueId: now.uniqueId }),
});
