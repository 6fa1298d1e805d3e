// Makes an overview picture of the icons, to check them.
// Run: node tools/icons/sheet.mjs out.png [family or icon …] [--big]
import sharp from 'sharp';
import { loadIcons } from './make.mjs';

const [out, ...wanted] = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const big = process.argv.includes('--big');
const COLUMNS = big ? 8 : 10;
/**
 * Width and height of a cell. The three small sizes fill the width exactly: 8 at the left, then 16
 * + 24 + 48 with 8 after each, is 120. Another size needs a wider cell.
 */
const CELL = big ? [130, 150] : [120, 78];
const SIZES = big ? [110] : [16, 24, 48];
const GROUNDS = big ? [['#fff', '#000']] : [['#fff', '#000'], ['#f2f9f5', '#00913e'], ['#00913e', '#fff']];

function draw({ size = [24, 24], shapes }, ink, x, y, height) {
  // An icon with a canvas below 24 isn't blown up: at height 48, one of 12 × 12 is scaled by 2 and
  // takes up 24. Larger canvases are shrunk to fit.
  const scale = height / Math.max(24, ...size);
  const paths = shapes.map(({ line, area, colour = ink, width = 1.6 }) => {
    // Both of the caller's colours are the same ink here, so 'fill' and 'stroke' look alike.
    const paint = ['fill', 'stroke'].includes(colour) ? ink : colour;
    return line ? `<path d="${line}" fill="none" stroke="${paint}" stroke-width="${width}"/>` : `<path d="${area}" fill="${paint}"/>`;
  });
  const grid = big ? `<rect width="${size[0]}" height="${size[1]}" fill="#ecf6f0"/>` : '';
  return `<g transform="translate(${x} ${y}) scale(${scale})" stroke-linecap="round" stroke-linejoin="round">${grid}${paths.join('')}</g>`;
}

const all = await loadIcons();
const icons = [];
// An icon's name goes before a family's: only a word that isn't in `all` is passed to `loadIcons`
// as a family.
for (const word of wanted) icons.push(...(all[word] ? [[word, all[word]]] : Object.entries(await loadIcons(word))));
if (!wanted.length) icons.push(...Object.entries(all));
const band = Math.ceil(icons.length / COLUMNS) * CELL[1] + 12;
const width = COLUMNS * CELL[0];
const bands = GROUNDS.map(([ground, ink], row) => {
  const cells = icons.map(([name, icon], i) => {
    const [x, y] = [(i % COLUMNS) * CELL[0] + 8, Math.floor(i / COLUMNS) * CELL[1] + 10];
    let left = x;
    const drawn = SIZES.map((size) => {
      // Centres the smaller sizes on the largest: 16 beside 48 starts 16 lower.
      const one = draw(icon, ink, left, y + (SIZES.at(-1) - size) / 2, size);
      left += size + 8;
      return one;
    });
    return `${drawn.join('')}<text x="${x}" y="${y + SIZES.at(-1) + 12}" font-size="8.5" font-family="sans-serif" fill="${ink}">${name}</text>`;
  });
  return `<g transform="translate(0 ${row * band})"><rect width="${width}" height="${band}" fill="${ground}"/>${cells.join('')}</g>`;
});
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${band * GROUNDS.length}">${bands.join('')}</svg>`;
// SVG counts as 72 dpi, so 144 doubles the pixels: a sheet 1200 wide becomes 2400.
await sharp(Buffer.from(svg), { density: 144 }).png().toFile(out);
console.log(`${icons.length} icons in ${out}`);
