/*
 * Passes on the jail-monkey library's verdict, asked for anew at each call.
 */
import JailMonkey from 'jail-monkey';
import type { Integrity } from './types';

export const integrity: Integrity = { isBroken: () => JailMonkey.isJailBroken() };
