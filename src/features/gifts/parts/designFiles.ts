import { atBanksOrigin } from '@/core/net/address';
import { getPublicJson } from '@/core/net/getPublicJson';
import { TAVORO_URL } from '@/core/settings';
import type { AnimationData } from '@/theme/animations';

/** A design's files never change under their address. */
export const designPicture = (path: string | null | undefined) =>
  path ? ({ uri: TAVORO_URL + path, cache: 'force-cache' } as const) : undefined;

export function getDesignAnimation(path: string) {
  const address = TAVORO_URL + path;
  // In a browser `TAVORO_URL` may have no host, and would then be taken for a path of the API.
  return getPublicJson<AnimationData>(atBanksOrigin(address) ?? address);
}
