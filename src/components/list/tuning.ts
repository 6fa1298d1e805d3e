import { drawListsPromptly } from '@/platform/listdrawing';

drawListsPromptly();

/** How many rows a long list renders in advance, and how many at a time. */
export const tuning = {
  initialNumToRender: 12,
  maxToRenderPerBatch: 12,
  updateCellsBatchingPeriod: 50,
  windowSize: 5,
  // Makes the list a tab stop, so that the keyboard can scroll it even if its rows aren't controls.
  tabIndex: 0,
} as const;
