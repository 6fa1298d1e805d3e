// Writes src/theme/icons/drawings.ts from the drawings in families/.
import { readdirSync, writeFileSync } from 'node:fs';
import { parse, write } from './geometry.mjs';

/**
 * Paths count from this module, whatever directory the program is started in.
 */
const here = (file) => new URL(file, import.meta.url);
const THEME = '../../src/theme/icons/';
// Needed for the splash screen, its button to try again, and toasts. In browsers, only these belong to the first load.
const FIRST = ['SelvaneVertical', 'Refresh', 'Danger', 'Tick', 'Close'];

/** Joins neighbouring shapes of the same style into one path. */
function merged(shapes) {
  // Only neighbours are joined, because the order decides what covers what: a white mark must not
  // slip under its coloured disc.
  const out = [];
  for (const shape of shapes.flat(9)) {
    const { line, area, colour, width } = typeof shape === 'string' ? { line: shape } : shape;
    const last = out.at(-1);
    // Lines are parsed and written anew, which shortens them and reports mistakes; areas are taken
    // as they are. Widths are rounded before they are compared.
    const next = { ...(line ? { line: write(parse(line)) } : { area }), ...(colour && { colour }), ...(width && { width: Math.round(width * 100) / 100 }) };
    const kind = line ? 'line' : 'area';
    if (last?.[kind] && last.colour === next.colour && last.width === next.width) last[kind] += next[kind];
    else out.push(next);
  }
  return out;
}

/** Loads all icons, or those of one family. */
export async function loadIcons(only) {
  const icons = {};
  // Sorted, so that the order doesn't depend on the file system.
  for (const file of readdirSync(here('families')).sort()) {
    if (only && file !== `${only}.mjs`) continue;
    const { default: family } = await import(here(`families/${file}`).href);
    for (const [name, drawing] of Object.entries(family)) {
      if (icons[name]) throw new Error(`${name} is drawn twice, the second time in ${file}.`);
      // A drawing with shapes brings its own size and loose flag. Strings and lists have no such
      // property and count as the shapes themselves.
      const { size, loose, shapes } = drawing.shapes ? drawing : { shapes: [drawing] };
      icons[name] = { ...(size && { size }), ...(loose && { loose }), shapes: merged(shapes) };
    }
  }
  return icons;
}

/**
 * Writes a value as source code. Strings are not escaped, so they must not contain quotes or
 * backslashes.
 */
const text = (value) => {
  if (Array.isArray(value)) return `[${value.map(text).join(', ')}]`;
  if (typeof value !== 'object') return typeof value === 'string' ? `'${value}'` : String(value);
  return `{ ${Object.entries(value).map(([key, entry]) => `${key}: ${text(entry)}`).join(', ')} }`;
};

// Files are written only when this module is the program that was started, so loadIcons can be
// imported without side effects.
if (process.argv[1] === here('make.mjs').pathname) {
  // Logo is exported by itself and must not appear among the icons.
  const { Logo, ...icons } = await loadIcons();
  const rowsOf = (chosen) =>
    chosen.map((name) => {
      // Names that are not plain words need quotes, and the invisible character U+200C is written
      // as an escape so that it can be seen.
      const key = /^\w+$/.test(name) ? name : `'${name.replace('\u200c', '\\u200c')}'`;
      return `  ${key}: ${text(icons[name])},`;
    });
  const names = Object.keys(icons).sort((a, b) => a.localeCompare(b, 'en'));
  // The first icons are left out here, since drawings takes them in from firstDrawings.
  const rows = rowsOf(names.filter((name) => !FIRST.includes(name)));
  const head = `// Made by tools/icons/make.mjs: change the drawings there.\nimport type { Drawing } from './Drawing';\n`;
  writeFileSync(
    here(`${THEME}firstDrawings.ts`),
    `${head}\nexport const firstDrawings = {\n${rowsOf(FIRST).join('\n')}\n} satisfies Record<string, Drawing>;\n\nexport const logo: Drawing = ${text(Logo)};\n`,
  );
  writeFileSync(
    here(`${THEME}drawings.ts`),
    `${head}import { firstDrawings } from './firstDrawings';\n\nexport const drawings = {\n  ...firstDrawings,\n${rows.join('\n')}\n} satisfies Record<string, Drawing>;\n`,
  );
  console.log(`${names.length} icons written.`);
}
