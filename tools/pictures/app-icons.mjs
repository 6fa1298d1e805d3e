// Makes the app's icons for phones and browsers. Run: node tools/pictures/app-icons.mjs
import { mkdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { mark } from './brand/mark.mjs';

const GREEN = '#00913e';
const folder = fileURLToPath(new URL('../../src/asset/app/', import.meta.url));

const canvas = (size, markWidth, { ground = '', color = '#fff' } = {}) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="${-size / 2} ${-size / 2} ${size} ${size}">
    ${ground}
    <g transform="scale(${markWidth / 850})">${mark(color)}</g>
  </svg>`;

const square = (size, radius) =>
  `<rect x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" rx="${radius}" fill="${GREEN}"/>`;

const icons = {
  icon: canvas(1024, 600, { ground: square(1024, 0) }),
  // Android can cut the icon to any shape, so only the middle two thirds are always visible.
  'adaptive-icon': canvas(1024, 440),
  splash: canvas(512, 400),
  favicon: canvas(64, 50, { ground: square(64, 15) }),
  notification: canvas(96, 84),
};

await mkdir(folder, { recursive: true });
for (const [name, svg] of Object.entries(icons)) {
  const picture = sharp(Buffer.from(svg));
  // Apple rejects app icons with an alpha channel.
  if (name === 'icon') picture.removeAlpha();
  await picture.png({ compressionLevel: 9 }).toFile(name === 'favicon' ? `${folder}../../../public/favicon.png` : `${folder}${name}.png`);
}
