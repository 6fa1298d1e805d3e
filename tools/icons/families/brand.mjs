/*
 * Draws the logos and brand marks, many of them on canvases of their own size and in fixed
 * colours. Lettering is either a thick line along path data, as in the app's name and the phone
 * systems, or a filled outline from `words`. The helpers place one set of shapes at several sizes,
 * so a change to `letters`, `sails` or `water` shows in every icon that uses it.
 */
import * as words from '../../pictures/brand/words.mjs';
import { box, canvas, circle, coloured, filled, hole, moved, polygon, solid, thick } from '../pen.mjs';
import { card, disc, heart } from '../motifs.mjs';

const GREEN = '#00913e';
const GOLD = '#f3af31';

// The app's name in letters: a line of width 8 on a canvas of 136 × 60.
const bowl = 'M23.3 40.6h-9.5a9.5 9.5 0 1 1 9.5-9.5v8c0 9.5-6.6 15.7-16.3 16.3';
/**
 * The same bowl appears twice, the second time 58.2 further right.
 */
const letters = ['M96.2 4.6v27a9 9 0 0 0 9 9h8.5a9 9 0 0 0 9-9v-8.1', moved(bowl, { x: 58.2 }), 'M49.9 24.3v14.8c0 9.5-6 15.7-15.3 16.3', bowl];
/**
 * A diamond around x,8.1 that reaches 6.3 each way, so from 1.8 to 14.4 in height. The two dots
 * are 14.4 apart, which leaves a gap of 1.8 between them.
 */
const diamond = (x) => polygon(`${x - 6.3},8.1 ${x},1.8 ${x + 6.3},8.1 ${x},14.4`, 1.5);
const dots = [115.5, 129.9].map((x) => solid(diamond(x)));

/** The name on a canvas of another width. */
const name = (width, letterColour, dotColour) => {
  // Path data, line width and height all follow this scale. For a width of 28 it is about 0.206,
  // so the line is 1.65 wide, and the height of 12.35 is rounded up to 13 so that nothing is cut
  // off.
  const scale = width / 136;
  const fit = (d) => moved(d, { scale });
  return canvas(width, Math.ceil(60 * scale), [
    coloured(letterColour, ...letters.map((d) => thick(Math.round(800 * scale) / 100, fit(d)))),
    coloured(dotColour, ...dots.map(({ area }) => ({ area: fit(area) }))),
  ]);
};

/**
 * Returns a filled area, not a line, so there is no line width to scale along with it.
 */
const put = (d, x, y, scale) => ({ area: moved(d, { x, y, scale }) });

// The bank's logo: two sails on the water, 20 wide, centred at 0,0.
const sails = ['M-1.2-10V7.4h-7c-1.8 0-2.4-1.8-1.4-3.2z', 'M1.2-5.6C6-3.2 9.4 1.4 10 7.4H1.2z'];
const water = box(-9.1, 8.9, 18.2, 2.2, 1.1);
/**
 * All three parts are drawn around the same 0,0, so one position and scale keep them together. At
 * 37.5 with a scale of 2.1, the logo is 42 wide and runs from 16.5 to 58.5, the middle of a canvas
 * of 75.
 */
const bank = (x, y, scale) => [...sails, water].map((d) => put(d, x, y, scale));

// The names of the phones' operating systems in narrow letters. Small letters are 7.4 high and stand on a line at 16.4.
const o = (x) => box(x, 9, 4, 7.4, 2);
/**
 * The round part with a stem on its right, which rises from the base line at 16.4 to 4.6.
 */
const d = (x) => `${o(x)}M${x + 4} 4.6v11.8`;
/**
 * The pieces can be joined without separators because each begins with an absolute `M`. A line of
 * .1 is the dot of an i.
 */
const android = `${o(1)}M5 9v7.4M7.9 16.4V9M7.9 11a2 2 0 0 1 4 0v5.4${d(14.8)}M21.7 16.4V9M21.7 11.2a2 2 0 0 1 2.2-2.2${o(26.4)}M33.3 9v7.4M33.3 5.4v.1${d(36.2)}`;
const ios = `M1 9v7.4M1 5.2v.1${box(4.2, 4.6, 6.4, 11.8, 3.2)}M19 7.4a2.7 2.8 0 0 0-5.4-.1c0 3.7 5.6 3.1 5.6 6.5a2.8 2.7 0 0 1-5.6 0`;
const web = `M1 9v5.4a2 2 0 0 0 4 0V9M5 14.4a2 2 0 0 0 4 0V9M11.9 12.9h4V11a2 2 0 0 0-4 0v3.4a2 2 0 0 0 3.7 1.1M18.8 4.6v11.8${o(18.8)}`;
/**
 * Centres a name on a canvas of 41 × 22. `width` includes a margin of 1 on both sides, so the
 * letters of 41.2 are 39.2 wide and get a scale of 37.8 / 39.2, about 0.96; the two shorter names
 * stop at 1.4. The height's middle, 10.5, lies halfway between 4.6 and 16.4 and lands on 11.
 */
const system = (name, width) => {
  const scale = Math.min(1.4, 37.8 / (width - 2));
  return canvas(41, 22, coloured('#fff', thick(1.6 * scale, moved(name, { x: 20.5 - (width * scale) / 2, y: 11 - 10.5 * scale, scale }))));
};

/**
 * Names are case-sensitive: `MirvoCard` and `mirvoCard` are two different drawings.
 */
export default {
  // The letters take the colour `fill`; the dots take `stroke`, if that is set too.
  Logo: name(136, 'fill'),
  LogoGreen: name(136, GREEN, GOLD),
  TavoroTag: name(28, GREEN, GOLD),

  Selvane: canvas(102, 30, coloured('fill', bank(90, 14.4, 1.15), put(words.selvane, -0.5, 18.4, 0.157)), { loose: true }),
  SelvaneVertical: canvas(75, 75, coloured('fill', bank(37.5, 24.5, 2.1), put(words.selvane, 3, 66, 0.15))),
  SelvaneDaran: ['M10.7 3.2v12.6H5.5c-1.6 0-2.2-1.5-1.3-2.8z', 'M14 7.1c3.5 1.8 6 4.9 6.5 8.7H14z', 'M4.4 20.4h15.2'],
  SelvaneDaranBadget: filled(disc, ...sails.map((sail) => hole(moved(sail, { x: 12, y: 11.6, scale: 0.62 }))), hole(moved(water, { x: 12, y: 11.6, scale: 0.62 }))),
  SelvaneDaranRaw: bank(12, 11.4, 0.95),
  Quendal: canvas(53, 14, coloured('fill', thick(1.9, moved('M0-8.4 7.3-4.2v8.4L0 8.4-7.3 4.2v-8.4zM2.4 2.4l6 6', { x: 46, y: 6.8, scale: 0.64 })), put(words.quendal, 0.5, 9.4, 0.118))),

  MirvoCard: canvas(45, 24, [
    coloured('#fff', solid(polygon('7,3.4 7,21.4 21.6,21.4', 1.2)), solid(polygon('38,3.4 38,21.4 23.4,21.4', 1.2))),
    coloured(GOLD, solid(polygon('22.5,2.6 27.6,7.7 22.5,12.8 17.4,7.7', 1.2))),
  ]),
  mirvoCard: [card, 'M8 15.2V9l4 4.2L16 9v6.2'],
  HaldenIcon: ['M12 2.8c2.4 1.6 4.9 2.4 7.6 2.5v6.3c0 4.6-3 7.9-7.6 9.6-4.6-1.7-7.6-5-7.6-9.6V5.3c2.7-.1 5.2-.9 7.6-2.5z', 'M9.4 8.4v6.8M14.6 8.4v6.8M9.4 11.8h5.2'],
  BankLogo: canvas(28, 28, [
    coloured('#e9eaea', solid(circle(14, 14, 14))),
    coloured('#65676a', polygon('14,6.4,1 21,10.2,.8 21,12,.3 7,12,.3 7,10.2,.8', 0.6), 'M9.4 12v6M14 12v6M18.6 12v6M7 20.6h14'),
  ]),

  Android: system(android, 41.2),
  IOS: system(ios, 20.2),
  PWA: system(web, 23.8),
  Insta: [box(3.6, 3.6, 16.8, 16.8), moved(heart, { x: 6.6, y: 6.6, scale: 0.45 })],
  Aparat: ['M3 9.8h18v7.6a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3zM8.6 9.8l-2 4.2M14.4 9.8l-2 4.2M3 9.8V7.6a1.4 1.4 0 0 1 1.1-1.4l13.8-3.4'],
};
