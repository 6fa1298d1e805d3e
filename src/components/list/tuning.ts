import { drawListsPromptly } from '@/platform/listdrawing';

drawListsPromptly();

/** How much a long list draws ahead, and in which portions. */
export const tuning = {
  initialNumToRender: 12,
  maxToRenderPerBatch: 12,
  updateCellsBatchingPeriod: 50,
  windowSize: 5,
  // The keyboard scrolls it even where no row can be pressed.
  tabIndex: 0,
} as const;
