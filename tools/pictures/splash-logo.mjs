// The splash screen's logo: under its two dots the name is written once, from right to left, in 1.2 s.
// Run: node tools/pictures/splash-logo.mjs
import { mkdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { at as along, parse } from '../icons/geometry.mjs';
import { dots, letters } from './brand/name.mjs';

const GREEN = '#00913e'; // The screen's own colour: a GIF has no half-transparent edges.
const [WIDTH, HEIGHT, SCALE] = [186, 88, 3];
const FRAME = 30;
const END = 1230;

// When each letter's line begins and ends, in milliseconds. The first line is drawn from its foot to its head.
const times = [[30, 450], [360, 690], [600, 810], [750, 1080]];

const smooth = (t) => t * t * (3 - 2 * t);
const progress = (now, [from, to]) => smooth(Math.min(Math.max((now - from) / (to - from), 0), 1));

/** A letter's middle line as points that lie equally close to each other. */
function points({ line }, index) {
  const path = parse(line)[0].segments.flatMap((segment) => {
    const length = Math.hypot(segment.b[0] - segment.a[0], segment.b[1] - segment.a[1]) * (segment.c ? 1.5 : 1);
    const count = Math.ceil(length * 4);
    return Array.from({ length: count + 1 }, (_, i) => along(segment, i / count));
  });
  return index ? path : path.reverse();
}
const paths = letters.map(points);

function letter({ width }, index, now) {
  const shown = progress(now, times[index]);
  const path = paths[index].slice(0, Math.ceil(shown * paths[index].length));
  return path.length ? `<path d="M${path.map((point) => point.join(' ')).join('L')}" stroke-width="${width}"/>` : '';
}

/** The dots hop, one after the other, when the name is complete. */
const hop = (now, index) => -5 * Math.sin(Math.PI * progress(now, [930 + index * 90, 1110 + index * 90]));

const frame = (now) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="-25 -15 ${WIDTH} ${HEIGHT}">
    <rect x="-25" y="-15" width="100%" height="100%" fill="${GREEN}"/>
    <g fill="none" stroke="#fff" stroke-linecap="round" stroke-linejoin="round">${letters.map((one, i) => letter(one, i, now)).join('')}</g>
    ${dots.map(({ area }, i) => `<path d="${area}" fill="#fff" transform="translate(0 ${hop(now, dots.length - 1 - i)})"/>`).join('')}
  </svg>`;

const folder = fileURLToPath(new URL('../../src/asset/gif/', import.meta.url));
await mkdir(folder, { recursive: true });

const frames = [];
for (let now = 0; now <= END; now += FRAME) frames.push(await sharp(Buffer.from(frame(now)), { density: 72 * SCALE }).png().toBuffer());
await sharp(frames, { join: { animated: true } })
  .gif({ loop: 1, delay: frames.map(() => FRAME), colours: 16, dither: 0, effort: 10 })
  .toFile(`${folder}logo-green.gif`);
