import type { Scrolled } from './scrolled.types';

/** Browsers count from the start of the text: 0 at the right, less than that further on. */
export const scrolledFromStart: Scrolled = ({ contentOffset }) => -contentOffset.x;
