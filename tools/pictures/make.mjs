// Draws the app's pictures at one, two and three times their size.
// Run: node tools/pictures/make.mjs            all of them
//      node tools/pictures/make.mjs error pdf  only these
import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { svg } from './draw/svg.mjs';
import { pictures } from './scenes/index.mjs';

const folder = fileURLToPath(new URL('../../src/asset/images/', import.meta.url));
const wanted = process.argv.slice(2);

for (const [key, { file, width, height, drawing, finish = String }] of Object.entries(pictures)) {
  if (wanted.length && !wanted.includes(key)) continue;
  const source = Buffer.from(finish(svg(width, height, drawing)));
  await mkdir(dirname(folder + file), { recursive: true });
  for (const scale of [1, 2, 3]) {
    const name = scale === 1 ? file : file.replace('.png', `@${scale}x.png`);
    await sharp(source, { density: 72 * scale })
      .png({ palette: true, quality: 100, effort: 10, dither: 0.6 })
      .toFile(folder + name);
  }
}
