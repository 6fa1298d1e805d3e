// The app's loading animation: the smile leaves its face, runs around it once and comes back, while both eyes follow
// it.
import { animation, draw, fill, keys, layer, stroke, trim } from '../lottie.mjs';
import { circle, diamond } from '../shapes.mjs';

const start = 8;
const end = 104;
const quarter = (end - start) / 4;
const at = (part) => start + quarter * part;
const middle = [70, 70];

const run = [0.5, 0.05, 0.5, 0.95];
const glance = keys([at(0.3), [0, 0]], [at(1.45), [-1.4, 0]], [at(2), [0, 2]], [at(2.55), [1.4, 0]], [at(3.7), [0, 0]]);

const mouth = (colour) =>
  draw(
    circle(0, 0, 27),
    [
      trim(keys([start, 0.345], [at(2), 0.22], [end, 0.345]), keys([start, 0.655], [at(2), 0.78], [end, 0.655])),
      stroke(colour, 6.5),
    ],
    { turn: keys([start, 0], [end, 360, run]) },
  );

export const runningSmile = (colour) =>
  animation({ size: [140, 140], rate: 60, frames: 112 }, [
    layer('eyes', [draw([diamond(-9.5, -6.5, 12.5), diamond(9.5, -6.5, 12.5)], fill(colour), { move: glance })], {
      move: middle,
    }),
    layer('mouth', [mouth(colour)], { move: middle }),
  ]);
