// Small objects, centred at 0,0. Piles of coins, and leaves, have their lower end there.
import { at, flat, line, solid } from '../draw/pieces.mjs';
import { diamond, ellipse, polygon, rect, trace } from '../draw/shapes.mjs';

export const smile = (color, width) => line('M-10.5 0C-6.5 6.6 6.5 6.6 10.5 0', color, width);

export const face = (color = '#00913e') => [
  flat(ellipse(-9.4, -6, 4.2), color),
  flat(ellipse(9.4, -6, 4.2), color),
  at(0, 6.4, smile(color, 3.8)),
];

export const coin = [
  solid(ellipse(0, 0, 14), 'gold', [-3, 2.6]),
  line('M0 -9.6C5.3 -9.6 9.6 -5.3 9.6 0C9.6 5.3 5.3 9.6 0 9.6C-5.3 9.6 -9.6 5.3 -9.6 0C-9.6 -5.3 -5.3 -9.6 0 -9.6', '#ffffff', 1.6, { opacity: 0.55 }),
  at(0, 0.4, smile('#ffffff', 4.6), { size: 0.44, turn: -12 }),
];

/** Coins lying on each other, seen from the side. */
export const coins = (count, width = 40) => Array.from({ length: count }, (_, i) => {
  const sway = [0, 2.4, -1.6, 1.2][i % 4];
  const edge = [-3, -2, -1, 0, 1].map((k) => `M${k * width * 0.11} -6.4V-3.4`).join('');
  return at(sway, -9.2 * i, [
    solid(rect(-width / 2, -9, width, 9, 3.2), 'gold', [-3, 1.4]),
    line(edge, '#c9830c', 1.5, { opacity: 0.7 }),
    line(`M${width / 2 - 9} -5.6H${width / 2 - 4.6}`, '#ffffff', 1.8, { opacity: 0.7 }),
  ]);
});

const leaf = (height, bulge) => trace(`M0 0C${-bulge} ${-height * 0.3} ${-bulge} ${-height * 0.72} 0 ${-height}C${bulge} ${-height * 0.72} ${bulge} ${-height * 0.3} 0 0`);

export const leaves = [
  at(-2, 0, flat(leaf(32, 10.5), '#7fcaa0'), { turn: -21 }),
  at(1.5, 1.5, flat(leaf(24, 8.4), '#7fcaa0'), { turn: 58 }),
  at(0, 0, flat(leaf(40, 12), '#14b573'), { turn: 14 }),
];

const badge = (color, radius = 21) => solid(ellipse(0, 0, radius), color, [-4.2, 3.4]);

/** A disc with a white symbol, which is an SVG path around 0,0. */
export const sign = (d, color = 'gold', width = 5) => [badge(color), line(d, '#ffffff', width)];

export const tick = sign('M-8.6 1L-2.2 7.4L9.2 -5.2');
export const cross = sign('M-6.6 -6.6L6.6 6.6M6.6 -6.6L-6.6 6.6', 'red');
export const plus = sign('M-8.6 0H8.6M0 -8.6V8.6');
export const clock = sign('M0 -10V0L6.6 4.6');
export const arrowUp = sign('M0 9.6V-9M-7.6 -1.6L0 -9.4L7.6 -1.6');
export const arrowDown = sign('M0 -9.6V9M-7.6 1.6L0 9.4L7.6 1.6');
/** For something that is sent. Like Persian writing, it moves to the left. */
export const arrowLeft = sign('M9.6 0H-9M-1.6 -7.6L-9.4 0L-1.6 7.6');
export const swap = sign('M-9 -4.2H9L4.6 -8.4M9 4.2H-9L-4.6 8.4', 'gold', 4.4);
export const again = sign('M9.4 -3.2C7.4 -8 2.6 -10.6 -2 -9.8C-7.2 -9 -10.2 -4.4 -9.8 0.6C-9.4 6 -4.6 9.8 0.6 9.6C4.8 9.4 8 7 9.4 3.4M10 -10V-3.4H3.6', 'gold', 4);

/** Confetti: `[x, y, size, colour]` is a soft diamond, or a dot if its size is negative. */
export const crumbs = (...places) => places.map(([x, y, size = 5, color = '#14b573']) =>
  flat(size > 0 ? diamond(x, y, size) : ellipse(x, y, -size), color));

/** A star with five points, `size` from the centre to a point. */
export const star = (size) => polygon(Array.from({ length: 10 }, (_, i) => {
  const angle = ((i * 36 - 90) * Math.PI) / 180;
  const reach = i % 2 ? size * 0.54 : size;
  return [reach * Math.cos(angle), reach * Math.sin(angle)];
}), Array.from({ length: 10 }, (_, i) => (i % 2 ? size * 0.1 : size * 0.3)));

export const bolt = trace('M5 -25C7 -29 3 -31 0 -28L-17 -3C-19 0 -17 3 -14 3H-4L-8 25C-8.6 29 -5 31 -2 28L17 1C19 -2 17 -5 14 -5H2Z');

/** Three short lines that show surprise. */
export const sparks = [
  line('M0 0V-15', '#f3af31', 5.4),
  line('M-16 2.4L-24 -9.6', '#f3af31', 5.4),
  line('M16 2.4L24 -9.6', '#f3af31', 5.4),
];
