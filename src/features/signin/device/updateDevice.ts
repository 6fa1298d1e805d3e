import { reportUnlessTold } from '@/core/net/errors';
import { STORE } from '@/core/settings';
import { getFCMToken } from '@/core/util/device';
import { DeviceApi, type DeviceRecord } from './DeviceApi';
import { changesOf } from './deviceChanges';
import { createDeviceInfo } from './registerDevice';

/** Updates the bank's record of this device if something has changed. Runs in the background, and never rejects. */
export const updateDevice = async (currentDevice: DeviceRecord | null | undefined, attributionId: string | null) => {
  if (!currentDevice) return;
  try {
    const changes = changesOf(currentDevice, {
      ...(await createDeviceInfo()),
      installmentStore: STORE,
      fcmToken: await getFCMToken().catch(() => undefined),
      adId: attributionId,
    });
    if (Object.keys(changes).length > 0) await DeviceApi.updateDevice(currentDevice.id, changes);
  } catch (error) {
    // The next sign-in tries again.
    reportUnlessTold(error);
  }
};
