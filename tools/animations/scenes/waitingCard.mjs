// A card that is being delivered, with a running clock beside it.
import { animation, draw, keys, layer, linear, stroke } from '../lottie.mjs';
import { brand } from '../palette.mjs';
import { circle, curve, line } from '../shapes.mjs';

const pen = stroke(brand, 2);

/**
 * The card's outline stays open at the lower right, which leaves room for the clock. The hand is
 * drawn from its own origin and then moved to the clock's centre, so it turns around its end. It
 * goes 2 degrees a frame at even speed, and 360 meets 0 without a jump.
 */
export default animation({ size: [30, 30], rate: 60, frames: 180 }, [
  layer('card', [
    draw(
      curve(
        'M13.5 23.2L6.2 23.2C4.1 23.2 2.6 21.7 2.6 19.6L2.6 9C2.6 6.9 4.1 5.4 6.2 5.4L23.8 5.4C25.9 5.4 27.4 6.9 27.4 9L27.4 13',
      ),
      pen,
    ),
    draw(
      line([
        [3, 11],
        [27, 11],
      ]),
      pen,
    ),
  ]),
  layer('clock', [
    draw(circle(21.6, 21.6, 5.6), stroke(brand, 1.9)),
    draw(
      line([
        [21.6, 21.6],
        [23.2, 22.4],
      ]),
      stroke(brand, 1.6),
    ),
  ]),
  layer(
    'hand',
    [
      draw(
        line([
          [0, 0],
          [0, -3],
        ]),
        stroke(brand, 1.6),
      ),
    ],
    { move: [21.6, 21.6], turn: keys([0, 0], [180, 360, linear]) },
  ),
]);
