// Devices, people and speech bubbles. Standing objects have the middle of their lower edge at 0,0.
import { at, flat, gleam, line, solid, within } from '../draw/pieces.mjs';
import { ellipse, rect, trace } from '../draw/shapes.mjs';
import { face } from './small.mjs';

const glass = rect(-39.7, -151.7, 79.4, 146.4, 15.5);

/** 90 wide and 157 high. `screen` is drawn around the centre of the display, which is 79 × 146. */
export const phone = (screen) => [
  solid(rect(-45, -157, 90, 157, 20), 'dark', [-7.6, 4.2]),
  flat(glass, 'pale'),
  within(glass, at(0, -78.5, screen)),
  flat(rect(-12, -146.4, 24, 5.4, 2.7), '#007834'),
];

/** Four corners that mark the area for the camera. */
export const viewfinder = (width, height, color = '#00913e', thick = 4.2) =>
  [[1, 1], [-1, 1], [1, -1], [-1, -1]].map(([h, v]) => {
    const [x, y] = [(h * width) / 2, (v * height) / 2];
    return line(`M${x - h * 12} ${y}H${x - h * 9}Q${x} ${y} ${x} ${y - v * 9}V${y - v * 12}`, color, thick);
  });

/** A head with shoulders, cut to an oval of 58 × 73. */
export const portrait = within(ellipse(0, 0, 29, 36.5),
  flat(ellipse(0, 0, 29, 36.5), '#b9e3cc'),
  flat(ellipse(0, 42, 34, 25), 'green'),
  flat(ellipse(-1, -2.6, 18.8), '#007834', 0.16),
  flat(ellipse(0, -4.6, 18.8), '#ffffff'),
  at(0, -4.6, face(), { size: 0.66 }),
);

/** 76 wide and 100 high. */
export const person = (color = 'green', expression = face()) => [
  solid(trace('M-38 -5C-36 -31 -22 -44 0 -44C22 -44 36 -31 38 -5C38 -2 36 0 33 0H-33C-36 0 -38 -2 -38 -5Z'), color, [-6, 0]),
  // Without this rim, the white head couldn't be seen on a white card.
  solid(ellipse(0, -68, 29), 'rim', [-4.6, 3.6]),
  flat(ellipse(0, -68, 25.6), '#ffffff'),
  at(0, -68, expression),
];

export const magnifier = (inGlass) => [
  at(0, 0, solid(rect(-6.5, 30, 13, 40, 6), 'gold', [-4, 1.5]), { turn: -45 }),
  flat(ellipse(0, 0, 27), '#ecf6f0', 0.86),
  inGlass,
  solid([...ellipse(0, 0, 33), ...ellipse(0, 0, 25)], 'green', [-4.4, 3.6]),
  line('M-15 -8C-12 -13 -8 -16 -3 -17', '#ffffff', 3.6, { opacity: 0.9 }),
];

/** 96 × 66, centred at 0,0. Its pointer is at the lower right unless mirrored. */
export const bubble = (color, content) => [
  solid(trace('M-48 -15C-48 -27 -40 -33 -30 -33H30C40 -33 48 -27 48 -15V9C48 21 41 26.5 31 27C31 33 32 37 34.5 40.5C36.5 43.5 34 45.5 31 44C24 40.5 18 35 13 27H-30C-40 27 -48 21 -48 9Z'), color, [-6, 4.4]),
  content && at(0, -3, content),
];

export const dots = (color) => [-17, 0, 17].map((x) => flat(ellipse(x, 0, 5.2), color));

export const bell = [
  solid(ellipse(0, -14, 15), 'gold', [-4, 3]),
  solid(ellipse(0, -122, 9), 'green', [-4, 3]),
  solid(trace('M-50 -26C-42 -36 -41 -48 -40 -66C-39 -98 -24 -118 0 -118C24 -118 39 -98 40 -66C41 -48 42 -36 50 -26C55 -19 51 -14 44 -14H-44C-51 -14 -55 -19 -50 -26Z'), 'green', [-8, 4.6]),
  gleam('M13 -108C24 -102 30 -90 31 -76', 4.4),
];

/** 112 × 76, centred at 0,0. */
export const envelope = (color = 'pale') => [
  solid(rect(-56, -38, 112, 76, 12), color, [-6.4, 4.6]),
  line('M-47 -29L-8 5C-3 9 3 9 8 5L47 -29', color === 'pale' ? '#8fc7a7' : '#ffffff', 5, { opacity: 0.9 }),
];

/** A plug and its socket, pulled apart, on one cord. 224 wide and 124 high. */
export const unplugged = [
  line('M-54 -92C-86 -92 -104 -74 -104 -52C-104 -22 -56 -10 0 -10C56 -10 102 -24 102 -56C102 -78 86 -92 58 -92', '#00913e', 12.6, { side: '#04562a', depth: [-2.6, 3] }),
  line('M88 -83C97 -76 102 -67 102 -57C102 -51 100 -46 97 -42', '#ffffff', 3, { opacity: 0.4 }),
  at(-12, 0, [
    solid(trace('M-16 -118C-11 -118 -8 -114 -8 -109V-75C-8 -70 -11 -66.5 -16 -66.5H-29C-44 -66.5 -56 -78 -56 -92C-56 -106 -44 -118 -29 -118Z'), 'rim', [-7.6, 5.4]),
    flat(rect(-26, -108.5, 18, 8.6, 3.4), '#00913e'),
    flat(rect(-26, -85, 18, 8.6, 3.4), '#00913e'),
  ]),
  solid(rect(-3, -108.5, 34, 8, 4), 'gold', [-1.6, 2.4]),
  solid(rect(-3, -85, 34, 8, 4), 'gold', [-1.6, 2.4]),
  at(6, 0, [
    solid(trace('M30 -118C25 -118 22 -114 22 -109V-75C22 -70 25 -66.5 30 -66.5H45C59 -66.5 70 -78 70 -92C70 -106 59 -118 45 -118Z'), 'green', [-7.6, 5.4]),
    gleam('M38 -109.5H45C54 -109.5 58 -105 60 -98'),
  ]),
];
