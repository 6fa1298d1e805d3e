// The customer's body, which grows under the face when that leaves the phone.
import { arrive, draw, fill, keys, shade, stroke } from '../lottie.mjs';
import { brand, gold, green, leaf, side, surface } from '../palette.mjs';
import { crumb, shot } from '../props/confetti.mjs';
import { arc, curve, diamond } from '../shapes.mjs';
import { actor, CUSTOMER_AT, HANDS, PHONE_AT } from './stage.mjs';

/**
 * The outline stands on y = 0 with its middle at x = 0, so scaling makes it grow upwards from the
 * ground. It is drawn twice: 6 to the left as the dark side, then in place as the front.
 */
const shoulders = curve('M-42 -6C-40 -36 -25 -52 0 -52C25 -52 40 -36 42 -6C42 -2 40 0 36 0L-36 0C-40 0 -42 -2 -42 -6Z');

export const body = actor(
  'shoulders',
  [
    draw(shoulders, fill(side), { move: [-6, 0] }),
    draw(shoulders, shade([34, -50], [-34, 0], surface)),
    draw(arc(4, -10, 31, -58, -26), stroke('#9fe6c8', 3.6)),
  ],
  { move: [CUSTOMER_AT, 3], scale: keys([HANDS + 12, 0], [HANDS + 28, 1.04, arrive], [HANDS + 35, 1]), from: HANDS + 12 },
);

/** The logo that the phone shows after the face has left it. */
export const mark = actor(
  'mark',
  [draw([diamond(-7.4, -11.5, 11.5), diamond(7.4, -11.5, 11.5)], fill(brand)), draw(arc(0, -3, 14.5, 172, 8), stroke(brand, 7))],
  { move: [PHONE_AT, -102], scale: keys([HANDS + 26, 0], [HANDS + 36, 1.25, arrive], [HANDS + 41, 1.15]), from: HANDS + 26 },
);

/**
 * Places are measured from [CUSTOMER_AT, -84], the point where the face lands in the hero's scene.
 */
const crumbs = [
  [4, -56, 10, gold],
  [34, -44, 7, leaf, true],
  [44, -20, 9, green],
  [-24, -70, 7, brand, true],
  [32, -78, 8, green],
];

/**
 * The pieces start 0, 2, 4, 0 and 2 frames after HANDS + 22. The layer begins with the earliest of
 * them, so a change to one start needs a look at the other.
 */
export const joy = actor(
  'diamonds',
  crumbs.map(([x, y, size, colour, dot], index) =>
    shot(crumb(size, colour, dot), [x, y], { start: HANDS + 22 + (index % 3) * 2, frames: 18 }),
  ),
  { move: [CUSTOMER_AT, -84], from: HANDS + 22 },
);
