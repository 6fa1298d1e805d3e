/*
 * Returns absolute http and https addresses unchanged, and undefined for others.
 */
import type { WebAddress } from './webAddress.types';

export const webAddress: WebAddress = (address) =>
  address && /^https?:\/\/[^/?#]/i.test(address) ? address : undefined;
