/*
 * Backs the phones' clipboard with `expo-clipboard`; `hasText` is a function on iOS only and
 * undefined on other systems.
 */
import { getStringAsync, hasStringAsync, setStringAsync } from 'expo-clipboard';
import { os } from '../os';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  copy: async (text) => {
    await setStringAsync(text);
  },
  read: () => getStringAsync(),
  hasText: os === 'ios' ? () => hasStringAsync() : undefined,
};
