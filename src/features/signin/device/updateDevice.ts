import { STORE } from '@/core/settings';
import { getFCMToken } from '@/core/util/device';
import { DeviceApi, type DeviceChanges, type DeviceFacts, type DeviceRecord } from './DeviceApi';
import { createDeviceInfo } from './registerDevice';

type Now = DeviceFacts & { fcmToken: string; adId: string | null };

/** What the bank's record of this device lacks or has wrong. */
export const changesOf = (known: DeviceRecord, now: Now): DeviceChanges => ({
  ...(known.appVersion !== now.appVersion && { appVersion: now.appVersion }),
  ...(known.uniqueModelName !== now.uniqueModelName && { uniqueModelName: now.uniqueModelName }),
  // The bank may keep a number as a text.
  ...(String(known.osVersion) !== String(now.osVersion) && { osVersion: now.osVersion }),
  ...(known.installmentStore !== now.installmentStore && { installmentStore: now.installmentStore }),
  ...(known.model !== now.model && { model: now.model }),
  ...(known.fcmToken !== now.fcmToken && { fcmToken: now.fcmToken }),
  ...(known.adId !== now.adId && { adtraceId: now.adId }),
  ...(!known.isBiometricSupported && { isBiometricSupported: now.isBiometricSupported }),
  ...(!known.uniqueId && { uniqueId: now.uniqueId }),
});

/** Keeps the bank's record of this device as the device is now. Nobody waits for it, and it never fails. */
export const updateDevice = async (currentDevice: DeviceRecord | null | undefined, attributionId: string | null) => {
  if (!currentDevice) return;
  try {
    const changes = changesOf(currentDevice, {
      ...(await createDeviceInfo()),
      installmentStore: STORE,
      fcmToken: await getFCMToken(),
      adId: attributionId,
    });
    if (Object.keys(changes).length > 0) await DeviceApi.updateDevice(currentDevice.id, changes);
  } catch {
    // The next sign-in tries again.
  }
};
