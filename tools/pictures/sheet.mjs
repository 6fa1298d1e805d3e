// Lays the finished pictures out to be judged, on white and on the page's grey.
// Run: node tools/pictures/sheet.mjs /tmp/sheet.png [scale] [key ...]
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { pictures } from './scenes/index.mjs';

const folder = fileURLToPath(new URL('../../src/asset/images/', import.meta.url));
const [target, scale = '1', ...wanted] = process.argv.slice(2);
const WIDTH = 2600;
const GAP = 24;

const parts = [];
let [x, y, rowHeight] = [GAP, GAP, 0];
for (const [key, { file, width, height }] of Object.entries(pictures)) {
  if (wanted.length && !wanted.includes(key)) continue;
  const [w, h] = [width * scale, height * scale];
  if (x + w > WIDTH / 2) [x, y, rowHeight] = [GAP, y + rowHeight + GAP, 0];
  const input = await sharp(folder + file.replace('.png', '@3x.png')).resize(Math.round(w), Math.round(h)).toBuffer();
  const [left, top] = [Math.round(x), Math.round(y)];
  parts.push({ input, left, top }, { input, left: left + WIDTH / 2, top });
  x += w + GAP;
  rowHeight = Math.max(rowHeight, h);
}
const height = Math.round(y + rowHeight + GAP);
const grey = { create: { width: WIDTH / 2, height, channels: 3, background: '#f2f2f2' } };
await sharp({ create: { width: WIDTH, height, channels: 3, background: '#ffffff' } })
  .composite([{ input: grey, left: WIDTH / 2, top: 0 }, ...parts])
  .png()
  .toFile(target);
