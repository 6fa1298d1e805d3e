import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { haptics } from '@/platform/haptics';
import { notifications } from '@/platform/notifications';
import { os } from '@/platform/os';
import { rights } from '@/platform/rights';
import { screenCapture } from '@/platform/screencapture';
import { capitalizeFirstLetter } from './texts';

/** This device as customers find it in the list of their devices. */
export const getDeviceInfo = () => ({
  os,
  brand: device.brand,
  phoneModel: os === 'ios' ? device.model : `${capitalizeFirstLetter(device.brand)} ${device.name}`,
  osVersion: device.osVersion,
});

/** The token by which the bank sends notifications. Asks for the permission first, but doesn't depend on the answer. */
export const getFCMToken = async () => {
  await rights.request('notifications');
  return notifications.token();
};

export const getAdId = attribution.adId;

export const hapticFeedback = haptics.tap;

export const { forbid: forbidScreenShot, allow: allowScreenShot } = screenCapture;
