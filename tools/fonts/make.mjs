// Writes the browser's faces to src/asset/fonts, cut to the letters that a Persian bank shows: half their size.
// Any other letter is drawn by the system's font. Phones carry the whole faces.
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
  // Arabic letters, vowels, digits and their signs: names in the bank's records are often written with them.
  range(0x621, 0x655),
  range(0x660, 0x66d),
  '\u0670پچژکگیۀ،؛؟﷼',
  range(0x6f0, 0x6f9),
  // Joiners and marks of direction.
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
