/*
 * Gives the grid and its cells no props, so neither handles keys.
 */
import type { GridKeys } from './gridKeys.types';

export const gridKeys: GridKeys = { arrows: () => ({}), stop: () => ({}) };
