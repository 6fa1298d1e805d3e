/*
 * Vibrates for 20 ms where the browser has `navigator.vibrate`, and does nothing elsewhere.
 */
import type { Haptics } from './types';

export const haptics: Haptics = {
  tap: () => {
    navigator.vibrate?.(20);
  },
};
