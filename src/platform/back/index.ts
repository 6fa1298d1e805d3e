/*
 * Connects the app to Android's Back key: `blockable` adds blocking to the system's own list of
 * listeners, which also keeps their order.
 */
import { BackHandler } from 'react-native';
import { blockable } from './blockable';
import type { Back } from './types';

export const back: Back = {
  ...blockable((handler) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }),
  endApp: () => BackHandler.exitApp(),
};
