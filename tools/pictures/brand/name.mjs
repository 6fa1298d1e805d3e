// The app's name, 136 by 60, as it is drawn for the icons: letters to follow with a round pen, and two dots to fill.
import icons from '../../icons/families/brand.mjs';

const shapes = icons.Logo.shapes.flat(9);
export const letters = shapes.filter((shape) => shape.line);
export const dots = shapes.filter((shape) => shape.area);
