import { draw, drawAll } from './draw';
import { firstDrawings, logo } from './firstDrawings';

/** The icons that can be shown before the whole set has been loaded. */
export const firstIcons = drawAll(firstDrawings);

/** The app's name in letters, 136 × 60. They take `fill`; the two dots take `stroke` if it is given, else `fill`. */
export const Logo = draw(logo);
