import type { WebAddress } from './webAddress.types';

export const webAddress: WebAddress = (address) => {
  if (!address || !URL.canParse(address, location.href)) return undefined;
  const { protocol, href } = new URL(address, location.href);
  return /^https?:$/.test(protocol) ? href : undefined;
};
