// Objects from the app's pictures, in the same units: a picture is 240 wide.
import { draw, fill, glow, group, stroke } from '../lottie.mjs';
import { brand, goldSide, goldSurface, green, ground as groundColour, leaf, side, white } from '../palette.mjs';
import { arc, box, circle, curve, diamond, line, oval } from '../shapes.mjs';
import { block, lit } from './block.mjs';
import { disc, features } from './face.mjs';

/** The pale oval under a scene, with the soft shadow of what stands on it. */
export const ground = ([width, height], shadow = {}) => [
  draw(oval(0, 0, [width, height]), fill(groundColour)),
  group([draw(circle(0, 0, 10), glow([0, 0], [10, 0], ['#a1c9b2', '#b1d3bf', groundColour]))], {
    scale: [width / 28, height / 36],
    ...shadow,
  }),
];

/** A coin that can roll: only its smile turns. Its edge stays where it is, because the light does. */
export const coin = (turn = 0) => [
  ...block([0, 0], [28, 28], 14, { depth: [3, 2.7], front: goldSurface, edge: goldSide }),
  draw(circle(0, 0, 9.7), stroke('#fbdda6', 1.7)),
  draw(arc(0, -1.6, 4.8, 135, 25), stroke(white, 2.1), { turn }),
];

/** A coin as large as the face, 63 wide, but without a smile. */
export const bigCoin = [
  ...block([0, 0], [63, 63], 31.5, { depth: [6, 5], front: goldSurface, edge: goldSide }),
  draw(circle(0, 0, 24.5), stroke('#fbdda6', 3)),
];

export const leaves = [
  draw(curve('M-6 1C-16 -5 -19 -19 -15 -31C-7 -25 -1 -12 -6 1Z'), fill(leaf)),
  draw(curve('M-4 1C-11 -13 -3 -31 10 -38C16 -24 10 -7 -4 1Z'), fill(green)),
  draw(curve('M-2 2C0 -8 9 -13 19 -12C16 -2 7 4 -2 2Z'), fill(leaf)),
];

export const foot = (x) => block([x, -17], [20, 25], 8, { depth: [5, 3], front: [brand, brand], edge: side });

/** The safe on its feet, standing on 0,0. */
export const safe = (face = features()) => [
  ...foot(-34),
  ...foot(34),
  ...block([0, -79], [128, 118], 25.5, { depth: [10, 5] }),
  draw(arc(38.5, -112.5, 18.5, -80, -10), stroke('#9fe6c8', 4)),
  draw(box([-1, -78], [100, 90], 17), fill('#0a9a50')),
  draw(box([0, -79], [98, 88], 16), lit([0, -79], [98, 88], [white, white, '#e9f1ec'])),
  draw(box([-36.8, -80], [6.5, 24], 3.2), fill(green)),
  draw([box([49, -101], [8, 17], 4), box([49, -59], [8, 17], 4)], fill(leaf)),
  group([...disc, ...face], { move: [0, -80] }),
];

/** The logos of some invented banks. */
const marks = {
  ring: [draw(circle(0, 0, 5.5), stroke(white, 2.6))],
  diamonds: [draw([diamond(-6, 0, 10), diamond(6, 0, 10)], fill(white))],
  bars: [
    draw(
      [
        line([
          [-5, 4],
          [-5, 0],
        ]),
        line([
          [0, 4],
          [0, -4],
        ]),
        line([
          [5, 4],
          [5, -1],
        ]),
      ],
      stroke(white, 2.8),
    ),
  ],
  arch: [draw(arc(0, 3, 6, 180, 360), stroke(white, 2.8))],
};

/** A bank card, centred at 0,0. `markAt` puts its logo where no other object covers it, at the right or the left. */
export const card = (mark, look, markAt = 29) => [
  ...block([0, 0], [90, 57], 8.5, { depth: [5, 4], ...look }),
  group(marks[mark], { move: [markAt, -14] }),
  draw(
    [
      line([
        [-32, 4],
        [-20, 4],
      ]),
      line([
        [-10, 4],
        [2, 4],
      ]),
      line([
        [12, 4],
        [24, 4],
      ]),
    ],
    stroke(white, 3, 0.75),
  ),
  draw(
    line([
      [markAt * 0.45, 16],
      [markAt * 1.15, 16],
    ]),
    stroke(white, 3, 0.45),
  ),
];
