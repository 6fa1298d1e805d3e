import type { IsOnScroller } from './scroller.types';

/** A phone's scroll views take their touches by themselves. */
export const isOnScroller: IsOnScroller = () => false;
