// What a drawing is made of. A drawing is a piece or a list of drawings.
import { sides } from './paints.mjs';
import { ellipse, trace } from './shapes.mjs';

/** An object with thickness: its darker side is visible at the lower left. */
export const solid = (shape, color, depth = [-6, 4]) => ({ shape, color, side: sides[color], depth });

/** Something painted on a surface. */
export const flat = (shape, color, opacity = 1) => ({ shape, color, opacity });

/** A line with round ends along an SVG path. With `depth`, its darker side is visible, as for a cord or a wire. */
export const line = (d, color, width, { opacity = 1, side, depth } = {}) => ({ shape: trace(d), color, width, opacity, side, depth });

/** The short white reflection on the largest object. */
export const gleam = (d, width = 3.6) => line(d, '#ffffff', width, { opacity: 0.55 });

/** Drawings that are visible only inside `shape`. */
export const within = (shape, ...drawings) => ({ shape, drawings });

const shade = (x, y, rx, ry, blur, opacity) => ({ shape: ellipse(x, y, rx, ry), color: '#007834', opacity, blur });

/** The pale floor under a scene, with the shadows of the objects on it: `[x, half its width]`. */
export const ground = (x, y, halfWidth, ...shadows) => {
  const height = 6 + halfWidth * 0.075;
  const place = ellipse(x, y, halfWidth, height);
  return [
    flat(place, '#def1e6'),
    within(place, shadows.map(([at, half]) => shade(at, y - 0.5, half, height * 0.42, height * 0.34, 0.36))),
  ];
};

export const softShadow = (x, y, halfWidth, opacity = 0.3) => shade(x, y, halfWidth, 4, 3, opacity);

function change(drawing, move, factor) {
  if (!drawing) return drawing;
  if (Array.isArray(drawing)) return drawing.map((part) => change(part, move, factor));
  const { shape, width, depth, drawings, blur } = drawing;
  return {
    ...drawing,
    shape: shape.map((ring) => ring.map(move)),
    width: width && width * factor,
    blur: blur && blur * factor,
    depth: depth?.map((part) => part * factor),
    drawings: drawings && change(drawings, move, factor),
  };
}

/** Moves a drawing to `x`, `y`, after scaling it and rotating it clockwise. */
export function at(x, y, drawing, { size = 1, turn = 0, mirror = false } = {}) {
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * size, Math.sin(angle) * size];
  const flip = mirror ? -1 : 1;
  return change(drawing, ([px, py]) => [x + flip * px * cos - py * sin, y + flip * px * sin + py * cos], size);
}
