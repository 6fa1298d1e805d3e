// The icon of a direct debit: money that moves in a circle by itself. The animation begins with a pause, so that
// neighbouring rows can start a few frames apart.
import { animation, draw, fill, group, keys, layer, stroke } from '../lottie.mjs';
import { brand, gold } from '../palette.mjs';
import { arc, diamond, line } from '../shapes.mjs';

const arrow = [
  draw(arc(0, 0, 10.2, 200, 335), stroke(brand, 2)),
  draw(
    line([
      [9.9, -8.6],
      [9.3, -4.2],
      [4.9, -4.9],
    ]),
    stroke(brand, 2),
  ),
];

export default animation({ size: [30, 30], rate: 60, frames: 150 }, [
  layer('money', [draw(diamond(0, 0, 10), fill(gold))], { move: [15, 15], scale: keys([40, 1], [62, 0.8], [88, 1]) }),
  layer('arrows', [...arrow, group(arrow, { turn: 180 })], { move: [15, 15], turn: keys([10, 0], [96, 180, [0.6, 0, 0.25, 1]]) }),
]);
