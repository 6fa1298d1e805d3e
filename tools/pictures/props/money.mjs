// Objects that hold or move money. The middle of their lower edge is at 0,0 unless said otherwise.
import { at, flat, gleam, line, solid, within } from '../draw/pieces.mjs';
import { diamond, ellipse, rect, trace } from '../draw/shapes.mjs';
import { face } from './small.mjs';

/**
 * 128 wide and 137 high. The centre of its disc is 77 above the floor. The disc stays empty if an animated smile is
 * shown over it.
 */
export const safe = (onDisc) => [
  solid(rect(-44, -17, 20, 15, [0, 0, 9, 7]), 'deep', [-5, 3]),
  solid(rect(24, -17, 20, 15, [0, 0, 9, 7]), 'deep', [-5, 3]),
  solid(rect(-64, -135, 128, 118, 27), 'green', [-10, 5]),
  flat(rect(-50, -121, 100, 90, 17), '#007834', 0.45),
  flat(rect(-48, -121, 98, 88, 16), 'white'),
  flat(rect(45, -106, 8, 17, 4), '#7fcaa0'),
  flat(rect(45, -64, 8, 17, 4), '#7fcaa0'),
  flat(rect(-40, -89, 6.5, 24, 3.2), '#14b573'),
  flat(ellipse(0, -77, 31.5), '#d3ecdd'),
  flat(ellipse(0, -77, 28.5), '#ecf6f0'),
  onDisc && at(0, -77, onDisc),
  gleam('M40 -127C49 -125 55 -119 56.6 -110'),
];

/** 104 × 66, centred at 0,0. */
export const bankCard = (color = 'green') => [
  solid(rect(-52, -33, 104, 66, 10), color, [-5, 4.4]),
  within(rect(-52, -33, 104, 66, 10),
    flat(diamond(-24, -30, 13), '#ffffff', 0.13),
    flat(diamond(8, -30, 13), '#ffffff', 0.13),
    line('M-52 6C-40 52 26 52 44 6', '#ffffff', 15, { opacity: 0.13 })),
  flat(rect(24, -20, 17, 13, 4), color === 'pale' ? '#7fcaa0' : 'gold'),
  line('M-40 5H-22M-10 5H8M20 5H38', '#ffffff', 4.6, { opacity: 0.95 }),
  line('M18 19H38', '#ffffff', 3.6, { opacity: 0.6 }),
];

/** 124 wide and 92 high. `inside` is drawn around the middle of the opening and is partly visible at the top. */
export const wallet = (inside) => [
  solid(rect(-56, -92, 112, 60, 15), 'deep', [-8, 4]),
  inside && at(0, -84, inside),
  solid(rect(-60, -78, 120, 78, 17), 'green', [-8, 4.6]),
  line('M-44 -68H18', '#ffffff', 2.2, { opacity: 0.28 }),
  gleam('M28 -69H40C47 -69 51.5 -65 52 -58'),
  solid(rect(-66, -54, 40, 29, [5, 14.5, 14.5, 5]), 'deep', [-4, 3]),
  flat(ellipse(-41, -39.5, 6), 'gold'),
];

/** Only the front of the wallet, with a disc for a face in its middle: 140 wide and 96 high. */
export const cardHolder = (onDisc) => [
  solid(trace('M-70 -82C-70 -91 -64 -96 -56 -96H-40C-32 -96 -30 -84 0 -84C30 -84 32 -96 40 -96H56C64 -96 70 -91 70 -82V-20C70 -8 62 0 50 0H-50C-62 0 -70 -8 -70 -20Z'), 'green', [-9, 5]),
  flat(ellipse(0, -42, 31), '#007834', 0.3),
  flat(ellipse(0.6, -42.6, 29.6), '#d3ecdd'),
  flat(ellipse(0.6, -42.6, 26.8), '#ecf6f0'),
  onDisc && at(0, -42, onDisc),
  gleam('M45 -88H54C59 -88 62 -84 62 -78'),
];

/** A card terminal, 70 wide and 118 high, with a paper receipt coming out. */
export const terminal = [
  solid(trace('M-20 -132L-15 -128L-10 -132L-5 -128L0 -132L5 -128L10 -132L15 -128L20 -132V-100H-20Z'), 'pale', [-4, 3]),
  line('M-10 -121H11', '#7fcaa0', 3),
  solid(trace('M-36 -98C-36 -107 -30 -112 -22 -112H22C30 -112 36 -107 36 -98L33 -14C33 -5 27 0 19 0H-19C-27 0 -33 -5 -33 -14Z'), 'green', [-8, 4.4]),
  flat(rect(-24, -98, 48, 31, 7), '#007834', 0.4),
  flat(rect(-23, -98, 47, 30, 6.5), 'pale'),
  at(0.5, -83, face(), { size: 0.62 }),
  [0, 1, 2].map((row) => [0, 1, 2].map((column) =>
    flat(rect(-20.5 + column * 15, -57 + row * 13.4, 11, 8.4, 3.2), row === 2 && column === 2 ? 'gold' : '#ecf6f0', row === 2 && column === 2 ? 1 : 0.85))),
  gleam('M16 -105.4H22C26.5 -105.4 29 -102.5 29.2 -98', 3),
];

export const shop = [
  solid(rect(-56, -78, 112, 78, [0, 0, 8, 8]), 'pale', [-8, 4.4]),
  flat(rect(-42, -50, 44, 32, 6), '#ffffff'),
  flat(rect(-42, -50, 44, 32, 6), '#7fcaa0', 0.35),
  line('M-34 -30L-20 -44', '#ffffff', 4, { opacity: 0.9 }),
  flat(rect(14, -50, 28, 50, [7, 7, 0, 0]), 'deep'),
  flat(ellipse(20.5, -24, 2.6), 'gold'),
  flat(rect(-56, -70, 112, 13), '#007834', 0.16),
  solid(trace('M-54 -110H54L66 -76C66 -74 65 -73 63 -73H-63C-65 -73 -66 -74 -66 -76Z'), 'green', [-8, 4]),
  [-2, -1, 0, 1, 2].map((i) => {
    const [top, foot] = [i * 21.6, i * 26.4];
    const color = i % 2 ? 'white' : 'green';
    return flat(trace(`M${top - 10.8} -110.4H${top + 10.8}L${foot + 13.2} -76V-70C${foot + 13.2} -61 ${foot - 13.2} -61 ${foot - 13.2} -70V-76Z`), color);
  }),
];

/** 78 wide and 82 high. */
export const shoppingBag = (onFront) => [
  line('M-17 -62V-72C-17 -93 17 -93 17 -72V-62', '#007834', 6),
  solid(trace('M-36 -56C-35.5 -62 -32 -66 -26 -66H26C32 -66 35.5 -62 36 -56L39 -12C39.5 -5 35 0 28 0H-28C-35 0 -39.5 -5 -39 -12Z'), 'green', [-7, 4.4]),
  onFront && at(0, -34, onFront),
  gleam('M18 -58.5H24C28 -58.5 29.5 -56 29.8 -52'),
];
