/*
 * Passes on the browser's own `navigator.onLine` at each call.
 */
import type { Network } from './types';

export const network: Network = { isOnline: async () => navigator.onLine };
