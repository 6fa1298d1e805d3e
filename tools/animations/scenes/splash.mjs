// The app's name is put together: ت rises to its position, then makes space for the other letters.
import { animation, arrive, draw, fill, keys, layer, stroke } from '../lottie.mjs';
import { brand, gold, white } from '../palette.mjs';
import { bowl, dot, dots, reh, waw } from '../props/letters.mjs';

const SCALE = 1.294;
const SIZE = 0.125;
const [X, Y] = [204, 88];
const ASIDE = 33;

const part = (name, shape, [x, y], { tilt = 0, fade, arrives }) =>
  layer(name, [draw(shape, [fill(white), stroke(brand, 1)])], {
    move: keys([0, [X + x, Y + y + 71]], [36, [X + x, Y + y], arrive], [72, [X + x, Y + y]], [arrives, [X + x + ASIDE, Y + y]]),
    turn: tilt && keys([0, tilt], [36, 0, arrive]),
    opacity: keys([fade[0], 0], [fade[1], 1]),
    scale: SCALE,
  });

/** A letter slides out from behind ت to its position, `x` from that letter's centre. */
const letter = (name, shape, colour, x, way) => {
  const place = [X + ASIDE + x * SIZE, Y + 35 * SIZE];
  return layer(name, [draw(shape, fill(colour))], {
    move: keys([72, [place[0] + way, place[1]]], [111, place]),
    opacity: keys([81, 0], [111, 1]),
    scale: SCALE,
  });
};

const own = SIZE / SCALE;
const [right, left] = dots(SIZE);

export default animation({ size: [390, 179], rate: 60, frames: 112, version: '5.1.20' }, [
  letter('last letter', waw(own), white, -842, 92),
  letter('middle letter', reh(own), white, -619, 61),
  letter('first letter', waw(own), gold, -353, 40),
  part('third stroke', bowl(own), [0, 0], { fade: [8, 36], arrives: 105 }),
  part('second stroke', dot(own), left, { tilt: 25.4, fade: [9, 27], arrives: 98 }),
  part('first stroke', dot(own), right, { tilt: 38.3, fade: [0, 19], arrives: 89 }),
]);
