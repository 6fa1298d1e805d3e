// Makes the pictures that the practice bank sends for the services tab. The app accepts only PNG there.
// Run: node --import tsx tools/icons/catalogue.ts
import sharp from 'sharp';
import { SERVICES } from '../../bank/seed/extraservices';
import type { Drawing } from '../../src/theme/icons/Drawing';
import { drawings } from '../../src/theme/icons/drawings';

const GREEN = '#00913e';

/**
 * Draws one of the app's icons as an SVG of 72 × 72. A drawing without a size counts as 24 × 24,
 * so each of its units becomes 3 pixels.
 */
const icon = (name: string) => {
  const { size: [width, height] = [24, 24], shapes }: Drawing = drawings[name as keyof typeof drawings];
  // The line grows with the canvas: a width of 24 gives 24 / 15 = 1.6.
  const pen = `fill="none" stroke="${GREEN}" stroke-width="${width / 15}" stroke-linecap="round" stroke-linejoin="round"`;
  const paths = shapes.map((shape) =>
    'line' in shape ? `<path d="${shape.line}" ${pen}/>` : `<path d="${shape.area}" fill="${GREEN}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="72" height="72" viewBox="0 0 ${width} ${height}">${paths.join('')}</svg>`;
};

/**
 * The square turns about its own corner at x,y, so that point becomes the top tip, not the centre.
 * A side of 10 reaches about 14 down from there.
 */
const diamond = (x: number, y: number, side: number) =>
  `<rect x="${x}" y="${y}" width="${side}" height="${side}" rx="${side / 4}" transform="rotate(45 ${x} ${y})"/>`;

const banner = (ground: string, pattern: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="513" height="144" viewBox="0 0 171 48"><rect width="171" height="48" fill="${ground}"/>` +
  `<path d="M98 22c6 36 62 36 68 0" fill="none" stroke="${pattern}" stroke-width="9" stroke-linecap="round"/>` +
  `<g fill="${pattern}">${diamond(123, 7, 10)}${diamond(141, 7, 10)}${diamond(74, 9, 5)}${diamond(12, 8, 4)}</g></svg>`;

/**
 * The keys become file names. Services that share an icon also share one picture.
 */
const pictures = {
  ...Object.fromEntries(SERVICES.map((service) => [service.icon, icon(service.icon)])),
  greenBanner: banner('#14b573', '#2cc98a'),
  goldBanner: banner('#f3af31', '#f7c666'),
};

for (const [name, svg] of Object.entries(pictures)) {
  // Nothing waits for these promises, but Node stays alive until the files are written. The path
  // is relative to the working directory, so run this from the project's root.
  void sharp(Buffer.from(svg)).png({ palette: true, colours: 32 }).toFile(`bank/seed/catalogue/${name}.png`);
}
