// Logos. They are flat, without light and shadow, because they are shown beside text.
import { dots, letters } from '../brand/name.mjs';
import * as words from '../brand/words.mjs';
import { inGreys } from '../draw/paints.mjs';
import { picture } from './picture.mjs';

const GREEN = '#00913e';
const GOLD = '#f3af31';

const put = (x, y, size, markup) => `<g transform="translate(${x} ${y}) scale(${size})">${markup}</g>`;
const area = (d, color) => `<path d="${d}" fill="${color}"/>`;
const stroke = (d, color, width) => `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The app's name on a canvas with space around it. At `size` 1 its letters are 136 wide. */
const name = (file, [width, height], [x, y], size, letterColor, dotColor = letterColor) => picture(file, width, height,
  put(x, y, size, letters.map((letter) => stroke(letter.line, letterColor, letter.width)).join('') + dots.map((dot) => area(dot.area, dotColor)).join('')));

/** A symbol of 20 × 20 around 0,0 with a word to its left, together centred in the picture. */
const logo = (file, [width, height], mark, word, wordWidth, color) => {
  const size = 0.15;
  const left = (width - wordWidth * size - 29) / 2;
  return picture(file, width, height,
    put(left + wordWidth * size + 19, height / 2, 1, mark),
    put(left, height / 2 + 3.4, size, area(word, color)));
};

const doraviMark = stroke('M8.4 -0.4A8.4 8.4 0 1 1 6.2 -5.7', '#007834', 3.2) + area('M2.6 0A2.6 2.6 0 1 1 -2.6 0A2.6 2.6 0 1 1 2.6 0Z', GOLD);
const selvaneMark = area('M-1.2 -10V7.4H-8.2C-10 7.4 -10.6 5.6 -9.6 4.2Z', '#007834') + area('M1.2 -5.6C6 -3.2 9.4 1.4 10 7.4H1.2Z', '#14b573') + stroke('M-8 10H8', GOLD, 2.2);
const quendalMark = stroke('M0 -8.4L7.3 -4.2V4.2L0 8.4L-7.3 4.2V-4.2Z', '#65676a', 3) + stroke('M2.4 2.4L8.4 8.4', GOLD, 3.2);

/** A disc of 28 with the first two letters of a mobile operator's name. It isn't any operator's real logo. */
const operator = (file, color, letterColor, word, middle, size) => picture(`operators/${file}.png`, 28, 28,
  area('M28 14A14 14 0 1 1 0 14A14 14 0 1 1 28 14Z', color),
  put(14 - middle[0] * size, 14 - middle[1] * size, size, area(word, letterColor)));

export const brand = {
  // Receipts fit the green name into 90 × 50, and the title bar of Home fits the white one into 105 × 50. The space
  // around each name is chosen so that the name has the right size there.
  tavoroGrenn: name('tavoro-logo-green.png', [146, 86], [5, 13], 1, GREEN, GOLD),
  logoWhite: name('logo-white.png', [168, 95], [13, 16], 1.046, '#ffffff'),
  selvane: logo('selvane.png', [106, 50], selvaneMark, words.selvane, 458, '#007834'),
  quendal: logo('quendal.png', [103, 50], quendalMark, words.quendal, 302, '#65676a'),
  doraviLogo: logo('doravi-green.png', [100, 60], doraviMark, words.doravi, 474, '#007834'),
  grayLogo: { ...name('tavoro-logo-gray.png', [146, 86], [5, 13], 1, GREEN), finish: inGreys },
  IRANCELL: operator('IRANCELL', '#f3af31', '#050505', words.irancell, [47, -22], 0.145),
  MCI: operator('MCI', '#2e78bd', '#ffffff', words.mci, [67, -10], 0.135),
  RIGHTEL: operator('RIGHTEL', '#8a3f8f', '#ffffff', words.rightel, [28, -21], 0.16),
};
