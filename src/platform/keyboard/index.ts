import { Keyboard as System } from 'react-native';
import { os } from '../os';
import type { Keyboard } from './types';

// iPhones tell before it moves, Android only afterwards.
const [SHOW, HIDE] = os === 'ios' ? (['keyboardWillShow', 'keyboardWillHide'] as const) : (['keyboardDidShow', 'keyboardDidHide'] as const);

export const keyboard: Keyboard = {
  dismiss: () => System.dismiss(),
  listen: (listener) => {
    const subscriptions = [
      System.addListener(SHOW, ({ endCoordinates }) => listener(endCoordinates.height)),
      System.addListener(HIDE, () => listener(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
