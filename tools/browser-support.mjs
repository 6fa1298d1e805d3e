// What the oldest browsers in package.json lack.
import data from '@mdn/browser-compat-data' with { type: 'json' };
import browserslist from 'browserslist';

const NAMES = { chrome: 'chrome', firefox: 'firefox', ios_saf: 'safari_ios', safari: 'safari' };

const oldest = {};
for (const [name, version] of browserslist().map((browser) => browser.split(' ')))
  oldest[name] = Math.min(oldest[name] ?? Infinity, parseFloat(version));

const hasIt = (support, version) =>
  [support]
    .flat()
    .some(
      ({ version_added: since, flags, prefix }) =>
        since && !flags && !prefix && parseFloat(since.replace('≤', '')) <= version,
    );

/** The oldest browsers that don't support this entry of the compatibility data. */
export const lacking = (entry) =>
  Object.entries(oldest)
    .filter(([name, version]) => entry?.__compat && !hasIt(entry.__compat.support[NAMES[name]], version))
    .map((browser) => browser.join(' '));

const { 'at-rules': atRules, properties, selectors, types } = data.css;
const { length } = types;
const UNITS = {
  cq: length.container_query_length_units,
  dv: length.viewport_percentage_units_dynamic,
  lv: length.viewport_percentage_units_large,
  sv: length.viewport_percentage_units_small,
};

const inPrelude = (prelude) => {
  const rule = /^@([\w-]+)/.exec(prelude)?.[1];
  if (rule) return [[`@${rule}`, atRules[rule]]];
  return [...prelude.matchAll(/::?([\w-]+)/g)].map(([written, name]) => [written, selectors[name]]);
};

const inDeclaration = (declaration) => {
  const [, name, value] = /^([\w-]+)\s*:(.*)$/s.exec(declaration) ?? [];
  if (!name || name === 'cursor') return []; // iPhones have no cursor
  return [
    [name, properties[name]],
    ...[...value.matchAll(/[a-z][\w-]*/gi)].map(([word]) => [`${name}: ${word}`, properties[name]?.[word]]),
    ...[...value.matchAll(/([\w-]+)\(/g)].map(([, called]) => [`${called}()`, types[called]]),
    ...[...value.matchAll(/\d([a-z]+)/g)].map(([, unit]) => [unit, length[unit] ?? UNITS[unit.slice(0, 2)]]),
  ];
};

/**
 * What the oldest browsers lack in a style sheet, as pairs of the CSS and the browsers. What stands in an `@supports`
 * may be missing, and so may a property that also stands there with a browser's prefix.
 */
export function lackingInCss(css) {
  const found = new Map();
  const blocks = [];
  for (const [, text, end] of css.replace(/\/\*.*?\*\//gs, '').matchAll(/([^{};]*)([{};])/g)) {
    const part = text.trim();
    const isOptional = blocks.some((prelude) => prelude.startsWith('@supports'));
    for (const [what, entry] of isOptional ? [] : end === '{' ? inPrelude(part) : inDeclaration(part)) {
      const where = lacking(entry);
      if (where.length > 0 && !css.includes(`-webkit-${what}`)) found.set(what, where.join(', '));
    }
    if (end === '{') blocks.push(part);
    if (end === '}') blocks.pop();
  }
  return [...found];
}
