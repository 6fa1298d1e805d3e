// Presents and plants. The middle of their lower edge is at 0,0.
import { at, flat, gleam, line, solid } from '../draw/pieces.mjs';
import { ellipse, polygon, rect, trace } from '../draw/shapes.mjs';
import { coin } from './small.mjs';

/**
 * Only the right loop is traced, and `bow` draws it a second time mirrored. The loops start 3 from
 * the middle, and the knot drawn after them hides the gap.
 */
const outerLoop = trace('M3 0C12 -22 28 -40 45 -40C58 -40 66 -30 64 -18C61 0 38 6 3 6Z');
/**
 * The hollow of the loop. It has to stay inside `outerLoop`, so change the two together.
 */
const innerLoop = trace('M12 -4C18 -17 30 -28 42 -27.5C51 -27 53 -18 47 -13C40 -8 26 -5.5 12 -4Z');

/** 118 wide and 44 high, its knot at 0,0. */
const bow = [
  [true, false].map((mirror) => [
    at(0, 0, solid(outerLoop, 'gold', [-4.6, 3.2]), { mirror, size: 0.91 }),
    at(0, 0, flat(innerLoop, '#d98f12', 0.5), { mirror, size: 0.91 }),
  ]),
  solid(rect(-12.8, -11, 25.7, 21.5, 7.5), 'gold', [-3.2, 3]),
];

const box = [
  solid(rect(-58, -70, 116, 66, [0, 0, 17, 17]), 'deep', [-8.6, 4.2]),
  flat(rect(-14, -70, 28, 66), 'gold'),
];

/**
 * Drawn where it lies on the closed box: its front ends at -70.7, just above the top of the box at
 * -70. The darker strip from there to -66.5 carries the ribbon over the lid's thickness of 4.2.
 * `openGift` first moves the lid down by 71, which brings its lower edge close to 0, so that it
 * tilts around that edge.
 */
const lid = [
  solid(rect(-68.6, -103, 137.5, 32.3, 11), 'green', [-8.6, 4.2]),
  flat(rect(-14, -103, 28, 32.3), 'gold'),
  flat(rect(-14, -70.7, 28, 4.2), '#d98f12'),
  gleam('M23 -94.5H49C55 -94.5 59 -92 60.5 -88.5'),
];

/** 146 wide and 147 high. */
export const gift = [box, flat(rect(-58, -66, 116, 9.4), '#04562a', 0.3), lid, at(0, -107, bow)];

/** The same box, its lid in the air: 190 high, with room for confetti between the two. */
export const openGift = [
  flat(rect(-66.6, -75, 124.6, 12, [6, 6, 0, 0]), '#04562a'),
  box,
  at(8, -118, [lid, at(0, -107, bow)].map((part) => at(0, 71, part)), { turn: 9 }),
];

/** A plant with a coin as its flower, 92 high. */
export const coinPlant = [
  line('M0 0C0 -20 2 -40 0 -62', '#00913e', 5.4),
  solid(trace('M1 -20C4 -40 20 -48 40 -46C40 -28 24 -16 1 -20Z'), 'green', [-3, 2.4]),
  solid(trace('M1 -10C-4 -28 -20 -34 -36 -32C-35 -16 -20 -6 1 -10Z'), 'mint', [-3, 2.4]),
  at(0, -74, coin, { size: 1.3 }),
];

/**
 * The rim reaches down to -37 and is drawn after the body, which starts at -42, so it hides the
 * body's upper edge.
 */
export const pot = [
  solid(trace('M-30 -42H30L25 -8C24 -3 21 0 16 0H-16C-21 0 -24 -3 -25 -8Z'), 'deep', [-6, 3.4]),
  solid(rect(-36, -54, 72, 17, 6), 'green', [-6, 3.4]),
  gleam('M14 -48.5H24C27 -48.5 28.5 -47 29 -45', 2.8),
];

/**
 * Unlike the standing objects here, its middle is at 0,0, the point that `dart` hits. The discs go
 * from large to small, as each leaves only a ring of the one before.
 */
export const target = [
  solid(ellipse(0, 0, 56), 'green', [-8, 5]),
  flat(ellipse(0, 0, 42), '#ffffff'),
  flat(ellipse(0, 0, 29), 'green'),
  flat(ellipse(0, 0, 15), '#ffffff'),
];

/** A dart that hits 0,0 from the upper right. */
export const dart = at(0, 0, [
  line('M0 0V-46', '#d98f12', 5),
  solid(polygon([[-9, -40], [0, -48], [9, -40], [9, -62], [0, -70], [-9, -62]], 2), 'gold', [-2.4, 1.6]),
], { turn: 45 });

/**
 * Looks left and is centred near 0,0, so `bowl` can place it in the water.
 */
const goldfish = [
  solid(trace('M20 0C32 -16 46 -20 50 -14C53 -9 44 -4 44 0C44 4 53 9 50 14C46 20 32 16 20 0Z'), 'gold', [-3, 2.4]),
  solid(trace('M-34 0C-28 -18 -8 -24 8 -16C18 -11 24 -5 26 0C24 5 18 11 8 16C-8 24 -28 18 -34 0Z'), 'gold', [-3, 3]),
  flat(ellipse(-20, -4, 3.4), '#04562a'),
  line('M-8 -9C-3 -4 -3 4 -8 9', '#ffffff', 2.8, { opacity: 0.7 }),
];

/**
 * The water repeats the bowl's outline below y -48, so a change to that curve has to be made in
 * both paths.
 */
export const bowl = [
  solid(trace('M-38 -92H38C54 -80 62 -64 62 -48C62 -18 38 0 20 0H-20C-38 0 -62 -18 -62 -48C-62 -64 -54 -80 -38 -92Z'), 'pale', [-7, 4]),
  flat(trace('M-58 -66C-40 -73 -22 -59 0 -66C22 -73 40 -59 58 -66C61 -60 62 -54 62 -48C62 -18 38 0 20 0H-20C-38 0 -62 -18 -62 -48C-62 -54 -61 -60 -58 -66Z'), 'mint', 0.75),
  at(2, -36, goldfish),
  gleam('M46 -70C51 -62 52 -54 51 -46', 4),
];

/** A bundle of young wheat, tied with a ribbon. */
export const grass = [
  Array.from({ length: 15 }, (_, i) => {
    // Runs from -43.4 to 43.4 and is 0 for the middle blade.
    const lean = (i - 7) * 6.2;
    // Five heights repeat for an uneven top, and blades get shorter towards the sides: the first
    // is 58 - 12.6 = 45.4 high, the middle one 60.
    const height = [58, 66, 60, 70, 63][i % 5] - Math.abs(i - 7) * 1.8;
    // Blades fan out because the tip uses 1.36 of the lean and the foot 0.86: the first goes from
    // x -37.3 to -59. The feet at y -22 are covered by the wrapping drawn afterwards.
    return line(`M${lean * 0.86} -22Q${lean} ${-24 - height / 2} ${lean * 1.36} ${-22 - height}`, i % 2 ? '#14b573' : i % 4 ? '#2cc98a' : '#00913e', 6.6);
  }),
  solid(trace('M-54 -36H54L47 -7C46 -3 43 0 38 0H-38C-43 0 -46 -3 -47 -7Z'), 'pale', [-6, 3.6]),
  flat(trace('M-52.5 -29H52.5L50 -18H-50Z'), 'gold'),
  at(0, -24, bow, { size: 0.4 }),
];

