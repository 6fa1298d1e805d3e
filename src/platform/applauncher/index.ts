/*
 * Starts an app by its package name on Android, and does nothing on other systems.
 */
import { openApplication } from 'expo-intent-launcher';
import { os } from '@/platform/os';
import type { AppLauncher } from './types';

export const appLauncher: AppLauncher = {
  open: (packageName) => {
    if (os === 'android') openApplication(packageName);
  },
};
