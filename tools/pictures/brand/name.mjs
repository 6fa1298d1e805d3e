// The app's name, 136 × 60, taken from the icons: letters that are drawn as lines, and two filled dots.
import icons from '../../icons/families/brand.mjs';

const shapes = icons.Logo.shapes.flat(9);
export const letters = shapes.filter((shape) => shape.line);
export const dots = shapes.filter((shape) => shape.area);
