import type { Scrolled } from './scrolled.types';

/** Phones count the offset from the left. */
export const scrolledFromStart: Scrolled = ({ contentOffset, contentSize, layoutMeasurement }) =>
  contentSize.width - layoutMeasurement.width - contentOffset.x;
