import type { IsOwnTouch } from './ownTouch.types';

/** On phones a native scroll view takes its touches over by itself. */
export const isOwnTouch: IsOwnTouch = () => false;
