// Makes an overview picture of the app's pictures, on white and on the grey of its pages, to check them. Draws them anew.
// Run: node tools/pictures/sheet.mjs /tmp/sheet.png 2            all of them, at twice their size
//      node tools/pictures/sheet.mjs /tmp/sheet.png 1 cDForm pdf  only these
import sharp from 'sharp';
import { svg } from './draw/svg.mjs';
import { pictures } from './scenes/index.mjs';

const [target, scale = '1', ...keys] = process.argv.slice(2);
const GAP = 16;
const half = 1100 * Math.max(1, scale);

const cells = [];
let [x, y, rowHeight] = [GAP, GAP, 0];
for (const key of keys.length ? keys : Object.keys(pictures)) {
  const { width, height, drawing, finish = String } = pictures[key];
  const input = await sharp(Buffer.from(finish(svg(width, height, drawing))), { density: 72 * scale }).png().toBuffer();
  const size = await sharp(input).metadata();
  if (x + size.width + GAP > half) [x, y, rowHeight] = [GAP, y + rowHeight + GAP, 0];
  cells.push({ input, left: x, top: y }, { input, left: x + half, top: y });
  x += size.width + GAP;
  rowHeight = Math.max(rowHeight, size.height);
}

const ground = (width, background) => ({ create: { width, height: y + rowHeight + GAP, channels: 3, background } });
await sharp(ground(2 * half, '#ffffff'))
  .composite([{ input: ground(half, '#f2f2f2'), left: half, top: 0 }, ...cells])
  .png()
  .toFile(target);
