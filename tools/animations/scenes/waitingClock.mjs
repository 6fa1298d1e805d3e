// An alarm clock whose hands move on, for something that takes time.
import { animation, draw, fill, group, keys, layer, shade, stroke } from '../lottie.mjs';
import { brand, gold, goldSide, goldSurface, leaf, side } from '../palette.mjs';
import { block, pale } from '../props/block.mjs';
import { ground } from '../props/things.mjs';
import { arc, box, circle, line } from '../shapes.mjs';

const QUARTER = 60;
/**
 * The frames of each quarter in which the hand moves. With 60 and 22 it rests until 38 and reaches
 * 90 degrees at 60, then rests until 98. The 1.25 in the easing carries it a little too far before
 * it settles.
 */
const BEAT = 22;

/** A hand rests, then goes on by a quarter. */
const quarters = (size) =>
  keys(
    ...[0, 1, 2, 3].flatMap((part) => [
      [part * QUARTER + QUARTER - BEAT, part * size],
      [(part + 1) * QUARTER, (part + 1) * size, [0.5, 0, 0.3, 1.25]],
    ]),
  );

const marks = [0, 90, 180, 270].map((turn) =>
  draw(
    line([
      [0, -41],
      [0, -36],
    ]),
    stroke(leaf, 4),
    { turn },
  ),
);

const bell = (mirror) => {
  const [x, y] = [45 * mirror, -137];
  // The gradient turns with the bell, so each side needs its own starting point. Turned by 40 and
  // -40 degrees, both points end up at the upper right, and the light falls on the two bells from
  // one direction.
  const light = mirror > 0 ? [2, -17] : [22, -2];
  return [
    draw(box([0, 0], [46, 32], 16), fill(goldSide), { move: [x - 4, y + 3], turn: 40 * mirror }),
    draw(
      box([0, 0], [46, 32], 16),
      shade(
        light,
        light.map((at) => -at),
        goldSurface,
      ),
      { move: [x, y], turn: 40 * mirror },
    ),
  ];
};
/**
 * The upper end lies inside the round body, which is drawn later and hides it.
 */
const foot = (mirror) =>
  draw(
    line([
      [30 * mirror, -32],
      [40 * mirror, -8],
    ]),
    stroke(side, 11),
  );

/**
 * After four quarters the minute hand is at 360 degrees, so the loop closes. The hands are layers
 * of their own at [103, 98], which is the dial's centre: 178 - 80 = 98.
 */
export default animation({ size: [200, 200], rate: 60, frames: QUARTER * 4 }, [
  layer('ground', ground([170, 24]), { move: [100, 178] }),
  layer(
    'clock',
    [
      foot(1),
      foot(-1),
      ...bell(1),
      ...bell(-1),
      ...block([0, -80], [126, 126], 63, { depth: [8, 4.5] }),
      ...block([0, -80], [100, 100], 50, { ...pale, depth: [0.1, 0.1] }),
      draw(arc(0, -80, 57, -75, -30), stroke('#9fe6c8', 4)),
      group(marks, { move: [0, -80] }),
    ],
    { move: [103, 178] },
  ),
  layer(
    'hours',
    [
      draw(
        line([
          [0, 0],
          [-15, -10],
        ]),
        stroke(brand, 6),
      ),
    ],
    { move: [103, 98] },
  ),
  layer(
    'minutes',
    [
      draw(
        line([
          [0, 0],
          [0, -29],
        ]),
        stroke(brand, 5),
      ),
    ],
    { move: [103, 98], turn: quarters(90) },
  ),
  layer('middle', [draw(circle(0, 0, 5), fill(gold))], { move: [103, 98] }),
]);
