// Writes the browser's fonts to src/asset/fonts, reduced to the characters that a Persian bank shows, which halves
// their size. Other characters are shown in the system's font. Phones get the complete fonts.
import { readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import subsetFont from 'subset-font';

const here = (file) => new URL(file, import.meta.url);

const FACES = [
  ...['Bold', 'Medium', 'Light'].map((weight) => `vazir-font/dist/Farsi-Digits/Vazir-${weight}-FD.woff2`),
  ...['Bold', 'SemiBold', 'Medium', 'Light', 'Regular'].map(
    (weight) => `vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-${weight}.woff2`,
  ),
];

const range = (first, last) => Array.from({ length: last - first + 1 }, (_, at) => String.fromCodePoint(first + at));

const LETTERS = [
  range(0x20, 0x7e),
  // Arabic letters, vowel signs, digits and punctuation: names in the bank's records often contain them.
  range(0x621, 0x655),
  range(0x660, 0x66d),
  '\u0670پچژکگیۀ،؛؟﷼',
  range(0x6f0, 0x6f9),
  // Zero-width joiners and direction marks.
  range(0x200b, 0x200f),
  '\u00a0«»×÷·°–—‘’“”•…−',
]
  .flat()
  .join('');

for (const face of FACES) {
  const whole = readFileSync(here(`../../node_modules/${face}`));
  // The copyright and the licence stay in the file.
  const cut = await subsetFont(whole, LETTERS, { targetFormat: 'woff2', preserveNameIds: [0, 13, 14] });
  writeFileSync(here(`../../src/asset/fonts/${basename(face)}`), cut);
  console.log(`${basename(face)}: ${whole.length} → ${cut.length} bytes`);
}
