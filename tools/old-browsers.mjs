// A browser that can't read a script shows the logo for ever. Lint sees only our own files, so the finished scripts are
// read here as the oldest browsers in package.json would: libraries' and the page's own too.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'acorn';

/** What those browsers read; of that year's language Safari lacks the two things below. */
const LANGUAGE = 2022;
const LOOK_BEHIND = /\(\?<[=!]/;

function check(name, script) {
  const refuse = (what) => {
    throw new Error(`${name} has ${what}, which an older browser can't read (tools/old-browsers.mjs).`);
  };
  let before;
  const onToken = (token) => {
    const { type, value } = token;
    if (type.label === 'regexp' && LOOK_BEHIND.test(value.pattern)) refuse(`the look-behind /${value.pattern}/`);
    if (type.label === '{' && before?.value === 'static') refuse('a static block in a class');
    before = token;
  };
  try {
    parse(script, { ecmaVersion: LANGUAGE, onToken });
  } catch (error) {
    if (!(error instanceof SyntaxError)) throw error;
    refuse(`"${script.slice(error.pos, error.pos + 40)}" (${error.message})`);
  }
}

export function checkScripts(site) {
  const paths = readdirSync(site, { recursive: true });
  for (const path of paths.filter((name) => name.endsWith('.js'))) check(path, readFileSync(join(site, path), 'utf8'));
  const page = readFileSync(join(site, 'index.html'), 'utf8');
  for (const [, script] of page.matchAll(/<script>(.*?)<\/script>/gs)) check("The page's own script", script);
}
