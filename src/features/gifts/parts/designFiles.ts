import { getPublicJson } from '@/core/net/getPublicJson';
import { TAVORO_URL } from '@/core/settings';
import type { AnimationData } from '@/theme/animations';

/** The file at a design's address never changes, so it can be cached for ever. */
export const designPicture = (path: string | null | undefined) =>
  path ? ({ uri: TAVORO_URL + path, cache: 'force-cache' } as const) : undefined;

export const getDesignAnimation = (path: string) => getPublicJson<AnimationData>(TAVORO_URL + path);
