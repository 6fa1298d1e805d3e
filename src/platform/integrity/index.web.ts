/*
 * Gives browsers the constant answer false, without a check.
 */
import type { Integrity } from './types';

export const integrity: Integrity = { isBroken: () => false };
