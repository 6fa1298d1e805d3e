/*
 * Scrolls smoothly to the top; does nothing without a scroller.
 */
import type { ToTop } from './toTop.types';

export const toTop: ToTop = (scroller) => scroller?.scrollTo({ x: 0, y: 0, animated: true });
