import { Keyboard as System } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { os } from '../os';
import type { Keyboard } from './types';

// iPhones report the keyboard before it moves, Android only afterwards.
const [SHOW, HIDE] =
  os === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

// On Android the keyboard's height doesn't include the lower system bar, but the app extends behind that bar.
const SYSTEM_BAR = os === 'android' ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;

export const keyboard: Keyboard = {
  dismiss: () => System.dismiss(),
  listen: (listener) => {
    const subscriptions = [
      System.addListener(SHOW, ({ endCoordinates }) =>
        listener(endCoordinates.height + SYSTEM_BAR, endCoordinates.screenY),
      ),
      System.addListener(HIDE, ({ endCoordinates }) => listener(0, endCoordinates.screenY)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
