import { draw, fill, shade } from '../lottie.mjs';
import { paleSurface, mintSide, side, surface } from '../palette.mjs';
import { box, solid } from '../shapes.mjs';

/** A gradient over a box that is lit from the top right. */
export const lit = ([x, y], [width, height], colours) =>
  shade([x + width * 0.45, y - height * 0.5], [x - width * 0.45, y + height * 0.5], colours);

/** A rounded box seen from the front, with its side at the lower left. */
export function block(middle, size, radius, { depth = [8, 4.5], front = surface, edge = side } = {}) {
  return [draw(solid(middle, size, radius, depth), fill(edge)), draw(box(middle, size, radius), lit(middle, size, front))];
}

export const pale = { front: paleSurface, edge: mintSide };
