import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { appState } from '../appstate';
import { os } from '../os';
import type { ScreenCapture } from './types';

/** Out of sight Android forbids screenshots by itself, and would forget this change on return (PrivateRecents.kt). */
const untilInSight = () =>
  new Promise<void>((resolve) => {
    if (appState.current() === 'active') return resolve();
    const stop = appState.listen((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });

const onAndroid = (change: () => Promise<void>) => async () => {
  if (os === 'android')
    await untilInSight()
      .then(change)
      .catch(() => undefined);
};

export const screenCapture: ScreenCapture = {
  forbid: onAndroid(preventScreenCaptureAsync),
  allow: onAndroid(allowScreenCaptureAsync),
};
