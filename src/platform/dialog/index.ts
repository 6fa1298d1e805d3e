/*
 * Asks a question with the system's alert and resolves to true only for the confirming button.
 */
import { Alert } from 'react-native';
import type { Dialog } from './types';

export const dialog: Dialog = {
  ask: ({ title, message, confirm = 'تایید', cancel }) =>
    new Promise((answer) => {
      const buttons = [{ text: confirm, onPress: () => answer(true) }];
      if (cancel) buttons.unshift({ text: cancel, onPress: () => answer(false) });
      // Closing the alert on Android without a button calls only `onDismiss`; without it the
      // promise would never settle.
      Alert.alert(title, message, buttons, { cancelable: true, onDismiss: () => answer(false) });
    }),
};
