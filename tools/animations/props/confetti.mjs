import { draw, fill, group, keys } from '../lottie.mjs';
import { circle, diamond } from '../shapes.mjs';

/** A soft diamond, or a dot, in the middle of its own place. */
export const crumb = (size, colour, dot = false) => draw(dot ? circle(0, 0, size / 2) : diamond(0, 0, size), fill(colour));

/** A crumb that shoots from the middle to its place and stays there. */
export function shot(thing, [x, y], { start, frames, reach = 0.45, turn = 120 }) {
  const end = start + frames;
  const fast = [0.1, 0.75, 0.25, 1];
  return group([thing], {
    about: [0, 0],
    move: keys([start, [x * reach, y * reach]], [end, [x, y], fast]),
    scale: keys([start, 0], [start + frames * 0.5, 1.1, fast], [end, 1]),
    turn: keys([start, x < 0 ? -turn : turn], [end, 0, fast]),
  });
}
