import { draw, drawAll } from './draw';
import { firstDrawings, logo } from './firstDrawings';

/** The icons that can be shown before the whole set has been loaded. */
export const firstIcons = drawAll(firstDrawings);

/**
 * The app's name in letters, 136 × 60. The letters have the colour `fill`; their two dots have `stroke`, if it is
 * given.
 */
export const Logo = draw(logo);
