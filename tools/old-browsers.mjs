// In a browser that can't parse a script, the app never gets beyond its logo. Lint checks only the project's own code.
// This reads the finished page and its scripts, including libraries, as the oldest browsers in package.json would.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'acorn';

/**
 * The version of JavaScript that those browsers support. Of that version, Safari lacks the two features checked below.
 */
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

export async function checkForOldBrowsers(site) {
  const paths = readdirSync(site, { recursive: true });
  for (const path of paths.filter((name) => name.endsWith('.js'))) check(path, readFileSync(join(site, path), 'utf8'));
  const page = readFileSync(join(site, 'index.html'), 'utf8');
  for (const [, script] of page.matchAll(/<script>(.*?)<\/script>/gs)) check("The page's own script", script);
  const { lackingInCss } = await import('./browser-support.mjs'); // takes a second
  const lacks = [...page.matchAll(/<style>(.*?)<\/style>/gs)].flatMap(([, css]) => lackingInCss(css));
  for (const [what, where] of lacks) throw new Error(`The page's own styles have "${what}", missing in ${where}.`);
}
