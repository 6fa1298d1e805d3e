/*
 * Throws at each call, so callers must expect `open` to fail in a browser.
 */
import type { AppLauncher } from './types';

export const appLauncher: AppLauncher = {
  open: () => {
    throw new Error('A browser starts no app by its package name.');
  },
};
