/*
 * Does nothing and returns no clean-up function, so scrolling stays untouched.
 */
import type { MouseDrag } from './mouseDrag.types';

export const mouseDrag: MouseDrag = () => undefined;
