// Papers, identity cards and pens. Standing objects have the middle of their lower edge at 0,0.
import { at, flat, gleam, line, solid, within } from '../draw/pieces.mjs';
import { ellipse, polygon, rect, trace } from '../draw/shapes.mjs';

/** 84 wide and 110 high, its upper right corner folded. */
export const sheet = (content) => [
  solid(trace('M-42 -100C-42 -106 -38 -110 -32 -110H16L42 -84V-10C42 -4 38 0 32 0H-32C-38 0 -42 -4 -42 -10Z'), 'pale', [-6, 4]),
  flat(trace('M16 -110L42 -84H24C19 -84 16 -87 16 -92Z'), '#8fc7a7'),
  at(0, -55, content),
];

/** Lines of text, the first one a heading. */
export const writing = (widths, { left = -27, top = 0, gap = 13, color = '#ffffff', heading = '#7fcaa0' } = {}) =>
  widths.map((width, i) => line(`M${left} ${top + i * gap}H${left + width}`, i ? color : heading, 5));

/** 100 wide and 132 high. `content` is drawn around the centre of the paper, which is 78 × 100. */
export const clipboard = (content) => [
  solid(rect(-50, -126, 100, 126, 15), 'green', [-8, 4.6]),
  flat(rect(-40, -111, 79, 100, 8), '#007834', 0.35),
  flat(rect(-39, -112, 78, 100, 8), 'white'),
  solid(polygon([[-22, -111], [22, -111], [22, -124], [12, -124], [9, -134], [-9, -134], [-12, -124], [-22, -124]], [5, 5, 5, 2.5, 5, 5, 2.5, 5]), 'deep', [-3, 2.4]),
  at(0, -62, content),
];

/** Rows of a list as placeholders: a dot and a bar each. */
export const rows = (count, { width = 60, gap = 22, color = '#b9e3cc' } = {}) =>
  Array.from({ length: count }, (_, i) => {
    const y = (i - (count - 1) / 2) * gap;
    return [
      flat(ellipse(width / 2 - 6, y, 6.4), color),
      line(`M${-width / 2 + 3} ${y}H${width / 2 - 21}`, color, 5.6),
    ];
  });

/** A receipt with a torn lower edge, 80 wide and 110 high. */
export const receipt = (content) => [
  solid(trace('M-40 -100C-40 -106 -36 -110 -30 -110H30C36 -110 40 -106 40 -100V-2C35 -2 35 -9 30 -9C25 -9 25 -2 20 -2C15 -2 15 -9 10 -9C5 -9 5 -2 0 -2C-5 -2 -5 -9 -10 -9C-15 -9 -15 -2 -20 -2C-25 -2 -25 -9 -30 -9C-35 -9 -35 -2 -40 -2Z'), 'pale', [-6, 2.4]),
  at(0, -58, content),
];

/** 104 wide and 104 high. `content` is drawn around the centre of the days, which take 88 × 62. */
export const calendar = (content) => [
  solid(rect(-52, -98, 104, 98, 15), 'green', [-8, 4.6]),
  flat(rect(-44, -70, 88, 62, 9), 'white'),
  [-25, 25].map((x) => solid(rect(x - 4, -107, 8, 20, 4), 'mint', [-2, 1.6])),
  gleam('M37 -91C42 -90 45 -87 45.5 -82', 3.2),
  at(0, -39, content),
];

export const days = (marked) => [0, 1, 2].map((row) => [0, 1, 2, 3].map((column) =>
  row * 4 + column !== marked && flat(rect(-33 + column * 18.3, -22 + row * 17, 11, 10, 3), '#b9e3cc')));

/** An identity card with a photo: 106 × 66, centred at 0,0. */
export const idCard = [
  solid(rect(-53, -33, 106, 66, 11), 'pale', [-4.5, 5]),
  flat(rect(-44, -23, 26, 32, 6), '#ffffff'),
  within(rect(-44, -23, 26, 32, 6), flat(ellipse(-31, -11, 5.4), '#14b573'), flat(ellipse(-31, 7, 9, 9), '#14b573')),
  line('M-8 -19H40', '#7fcaa0', 5),
  line('M-8 -8H32M-8 2H24', '#ffffff', 4.2),
  line('M-42 20H40', '#ffffff', 4.6),
];

/** The back of the identity card, with the chip and the printed serial number, which can be `marked`. */
export const idCardBack = (marked = false) => [
  solid(rect(-53, -33, 106, 66, 11), 'pale', [-4.5, 5]),
  flat(rect(-53, -22, 106, 11), '#7fcaa0'),
  flat(rect(24, -2, 19, 15, 4.5), '#14b573'),
  line('M24.5 5.5H42.5M33.5 -1.5V12.5', '#ecf6f0', 1.6),
  marked && [solid(rect(-46, -3, 56, 17, 6), 'gold', [-2.2, 2]), flat(rect(-42.5, 0.5, 49, 10, 3), '#ffffff')],
  line('M-37 5.5H-33M-26 5.5H-16M-9 5.5H1', marked ? '#007834' : '#ffffff', 4.4),
  line('M-42 23H20', '#ffffff', 4.2),
];

/** Its tip is at 0,0, and it leans to the right. */
export const pencil = at(0, 0, [
  solid(polygon([[-7, -16], [7, -16], [7, -74], [-7, -74]], [0, 0, 2, 2]), 'gold', [-3.6, 1]),
  flat(rect(-7, -74, 4.6, 58), '#ffffff', 0.22),
  solid(rect(-7, -84, 14, 11, [5, 5, 0, 0]), 'green', [-3.6, 1]),
  solid(polygon([[-7, -16], [7, -16], [0, 0]], [0, 0, 1.6]), 'pale', [-2.4, 1]),
  flat(polygon([[-2.6, -6], [2.6, -6], [0, 0]], [0, 0, 1]), '#007834'),
], { turn: 32 });

/** Its tip is at 0,0, and it leans to the right. */
export const pen = at(0, 0, [
  solid(trace('M-6.5 -22C-6.5 -12 -3 -6 0 0C3 -6 6.5 -12 6.5 -22Z'), 'gold', [-2, 1]),
  line('M0 -4V-13', '#ffffff', 1.6, { opacity: 0.8 }),
  solid(rect(-8, -82, 16, 62, [8, 8, 3, 3]), 'green', [-4, 1.4]),
  flat(rect(-8, -33, 16, 5), '#f3af31'),
  gleam('M3 -70V-46', 2.8),
], { turn: 34 });

export const scribble = (color = '#007834', width = 4.4) =>
  line('M-34 6C-26 -16 -18 -20 -17 -10C-16 2 -28 14 -22 14C-14 14 -10 -8 -3 -8C3 -8 -5 10 2 10C8 10 10 -2 15 -2C20 -2 16 8 22 8C27 8 30 4 35 2', color, width);
