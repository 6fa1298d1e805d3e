import { ROUND, SKELETON_TEXT_WIDTH } from './sizes';

/** Grey bars in place of texts that are still loading; the caller gives the height of the text. */
export const Skeleton = {
  skeletonItemXSmall: { width: SKELETON_TEXT_WIDTH.xSmall, borderRadius: ROUND.medium },
  skeletonItemSmall: { width: SKELETON_TEXT_WIDTH.small, borderRadius: ROUND.medium },
  skeletonItemMedium: { width: SKELETON_TEXT_WIDTH.medium, borderRadius: ROUND.medium },
  skeletonItemLarge: { width: SKELETON_TEXT_WIDTH.large, borderRadius: ROUND.medium },
} as const;
