import type { Scrolled } from './scrolled.types';

/** In a right-to-left row, browsers count the offset from the right, in negative numbers. */
export const scrolledFromStart: Scrolled = ({ contentOffset }) => -contentOffset.x;
