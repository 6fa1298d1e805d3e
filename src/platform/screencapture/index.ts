import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { os } from '../os';
import type { ScreenCapture } from './types';

const onAndroid = (change: () => Promise<void>) => async () => {
  if (os === 'android') await change().catch(() => undefined);
};

export const screenCapture: ScreenCapture = {
  forbid: onAndroid(preventScreenCaptureAsync),
  allow: onAndroid(allowScreenCaptureAsync),
};
