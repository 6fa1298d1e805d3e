import type { IsOwnTouch } from './ownTouch.types';

/** A phone's scroll views take their touches by themselves. */
export const isOwnTouch: IsOwnTouch = () => false;
