// The customer, who grows around the face and takes the phone into small hands.
import { arrive, draw, fill, group, keys, shade, stroke } from '../lottie.mjs';
import { brand, gold, green, leaf, mintSide, mist, side, surface } from '../palette.mjs';
import { crumb, shot } from '../props/confetti.mjs';
import { arc, circle, curve, diamond } from '../shapes.mjs';
import { actor, HANDS } from './stage.mjs';

const shoulders = 'M-66 -14C-66 -74 -44 -112 0 -112C44 -112 66 -74 66 -14C66 -4 60 0 52 0L-52 0C-60 0 -66 -4 -66 -14Z';

export const body = actor(
  'shoulders',
  [draw(curve(shoulders), fill(side), { move: [-7, 3] }), draw(curve(shoulders), shade([48, -104], [-48, 0], surface))],
  { scale: keys([HANDS + 6, [0.4, 0.2]], [HANDS + 28, [1, 1.03], arrive], [HANDS + 35, [1, 1]]), from: HANDS + 6 },
);

const hand = (x) =>
  group([draw(circle(0, 0, 9.5), fill(mintSide)), draw(circle(0, 0, 8), fill(mist))], {
    move: [x, -38],
    scale: keys([HANDS + 30, 0], [HANDS + 39, 1.12, arrive], [HANDS + 43, 1]),
  });

export const hands = actor('hands', [hand(27), hand(-28)], { from: HANDS + 24 });

/** The phone shows our mark once the face has left it. */
export const mark = actor(
  'mark',
  [draw([diamond(-7.4, -11.5, 11.5), diamond(7.4, -11.5, 11.5)], fill(brand)), draw(arc(0, -3, 14.5, 172, 8), stroke(brand, 7))],
  { move: [0, -56], scale: keys([HANDS + 26, 0], [HANDS + 36, 1.1, arrive], [HANDS + 41, 1]), from: HANDS + 26 },
);

const crumbs = [
  [62, -34, 10, gold],
  [80, -2, 7, leaf, true],
  [50, -62, 7, brand, true],
  [-58, -44, 10, green],
  [-80, -12, 10, gold],
  [-84, 24, 7, brand, true],
  [86, 32, 9, green],
];

export const joy = actor(
  'diamonds',
  crumbs.map(([x, y, size, colour, dot], index) =>
    shot(crumb(size, colour, dot), [x, y], { start: HANDS + 22 + (index % 3) * 2, frames: 18 }),
  ),
  { move: [0, -140], from: HANDS + 22 },
);
