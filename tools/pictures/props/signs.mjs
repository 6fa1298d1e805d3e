// Objects that stand for an idea. Standing ones have the middle of their lower edge at 0,0, the others their centre.
import { flat, gleam, line, solid, within } from '../draw/pieces.mjs';
import { ellipse, polygon, rect, trace } from '../draw/shapes.mjs';

/** A striped barrier on two posts: 150 wide and 112 high. */
export const barrier = [
  [-48, 48].map((x) => [
    solid(rect(x - 5, -92, 10, 90, 2), 'deep', [-4, 2]),
    solid(rect(x - 17, -8, 34, 8, 3), 'green', [-4, 2.4]),
    solid(ellipse(x, -102, 10), 'gold', [-3, 2.4]),
    line(`M${x + 1} -107C${x + 4} -106.5 ${x + 5} -105 ${x + 5.5} -103`, '#ffffff', 2.2, { opacity: 0.7 }),
  ]),
  [-80, -42].map((y) => [
    solid(rect(-75, y, 150, 27, 7), 'white', [-6, 4]),
    within(rect(-75, y, 150, 27, 7), [-2, -1, 0, 1, 2].map((i) =>
      flat(polygon([[i * 36 - 3, y - 1], [i * 36 + 15, y - 1], [i * 36 + 1, y + 28], [i * 36 - 17, y + 28]]), 'green'))),
  ]),
];

/**
 * The white band has to follow the slope of the sides, which go from x 5 at y -62 to x 19 at y -9.
 * At y -45 that gives 5 + 14 × 17 / 53, about 9.5, and at y -32 about 13.
 */
export const cone = [
  solid(rect(-27, -9, 54, 9, 4), 'gold', [-5, 3]),
  solid(trace('M-5 -62C-4 -66 4 -66 5 -62L19 -9H-19Z'), 'gold', [-4, 0]),
  flat(trace('M-9.5 -45H9.5L13 -32H-13Z'), '#ffffff', 0.92),
];

/**
 * Four separate ridges in one path, centred near 0,0. Each string starts with its own M, so they
 * can be joined without a space.
 */
export const fingerprint = (color, width = 4.8) => line(
  'M-23 -14C-18 -25 -9 -31 1 -31C16 -31 27 -20 27 -5C27 3 26 9 24 15M-27 1C-26.6 8 -26 13 -24 19'
  + 'M-13.5 24C-15 16 -15.5 8 -15 -3C-14.5 -13 -7 -19 1 -19C10 -19 15.5 -13 15.5 -4C15.5 8 14 17 11 26'
  + 'M0 -6C0.6 8 0 18 -2 29', color, width);

/** The bars of a chart. */
export const bars = (heights, colors, width = 22, gap = 8) => heights.map((height, i) => {
  // Centres the whole row on 0. A step is a bar and a gap, and half a gap is added because the
  // last bar has none after it. Three bars of 22 with gaps of 8 start at -41, -11 and 19, and the
  // last ends at 41.
  const x = (i - heights.length / 2) * (width + gap) + gap / 2;
  // Starting at `-height` makes the bars stand on y 0. `colors` needs an entry for each height.
  return solid(rect(x, -height, width, height, [6, 6, 2, 2]), colors[i], [-5, 3]);
});

/**
 * The roof comes after the walls and reaches down to -45, over their upper edge at -56. The gleam
 * runs parallel to the right slope, so it has to change with it.
 */
export const house = [
  solid(rect(-38, -56, 76, 56, [0, 0, 9, 9]), 'pale', [-7, 4]),
  flat(rect(-11, -34, 22, 34, [7, 7, 0, 0]), 'deep'),
  solid(trace('M-6 -92C-2 -95 2 -95 6 -92L52 -56C58 -51 55 -45 48 -45H-48C-55 -45 -58 -51 -52 -56Z'), 'green', [-7, 4]),
  gleam('M14 -79L33 -64', 3.2),
];

/**
 * One closed outline with a flat base at y 18. It reaches from x -54 to 46, so it lies a little to
 * the left of 0.
 */
export const cloud = (color) => solid(trace('M-34 18C-48 18 -54 9 -54 0C-54 -10 -46 -17 -36 -17C-33 -30 -20 -37 -7 -35C3 -34 11 -28 14 -20C30 -25 46 -15 46 0C46 11 38 18 28 18Z'), color, [-6, 4]);

/**
 * Band and microphone arm come first, so that the ear pads and the gold microphone cover their
 * ends. Only the band has a `side` and `depth`, which give a line its thickness; the thinner arm
 * stays flat.
 */
export const headset = [
  line('M-38 -6V-12C-38 -60 38 -60 38 -12V-6', '#00913e', 8, { side: '#04562a', depth: [-3, 2] }),
  line('M38 12C38 28 26 33 10 33', '#00913e', 5),
  solid(rect(-47, -16, 18, 32, 8), 'green', [-4, 3]),
  solid(rect(29, -16, 18, 32, 8), 'green', [-4, 3]),
  solid(rect(-4, 27, 17, 12, 6), 'gold', [-3, 2]),
];

/** A bird with a crest and a tail of flame, seen from the side and looking left. 124 wide and 92 high, its feet at 0,0. */
export const firebird = [
  line('M-9 -16V0M5 -16V0', '#d98f12', 4),
  solid(trace('M18 -24C40 -14 60 -16 72 -30C56 -34 42 -34 22 -38Z'), 'mint', [-3, 2.4]),
  solid(trace('M16 -34C30 -44 40 -62 42 -84C56 -66 50 -42 24 -26Z'), 'mint', [-3, 2.4]),
  solid(trace('M18 -32C40 -38 56 -48 70 -66C72 -42 50 -22 20 -22Z'), 'gold', [-3, 2.4]),
  solid(trace('M-26 -74C-30 -82 -27 -89 -21 -93C-20 -88 -18 -85 -16 -83C-14 -87 -9 -89 -4 -89C-7 -85 -6 -78 -12 -71Z'), 'mint', [-2, 1.6]),
  flat(polygon([[-34, -69], [-56, -60], [-34, -54]], 2), '#007834'),
  solid(trace('M-22 -78C-11 -78 -6 -70 -5 -60C-3 -48 12 -42 32 -40C30 -22 16 -11 -4 -11C-24 -11 -37 -24 -36 -40C-36 -48 -38 -54 -38 -61C-38 -71 -32 -78 -22 -78Z'), 'gold', [-3, 2.6]),
  flat(trace('M-19 -42C-8 -48 4 -40 21 -36C15 -25 4 -20 -6 -22C-16 -24 -22 -34 -19 -42Z'), '#ffffff', 0.45),
  flat(ellipse(-25, -64, 3.4), '#04562a'),
];
