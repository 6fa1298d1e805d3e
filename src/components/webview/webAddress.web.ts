/*
 * Resolves an address against the current page, and returns it in full if it's http or https.
 */
import type { WebAddress } from './webAddress.types';

const parse = (address: string) => {
  try {
    return new URL(address, location.href);
  } catch {
    return undefined;
  }
};

export const webAddress: WebAddress = (address) => {
  const url = address ? parse(address) : undefined;
  return url && /^https?:$/.test(url.protocol) ? url.href : undefined;
};
