// A browser compiles a function at its first call, on the main thread: a quarter of the start, and of the way to Home.
// With this comment Chromium compiles the whole file on another thread, while it arrives. Other browsers pass over it.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const HINT = '//# allFunctionsCalledOnLoad\n';

/** What every start runs. Of other files too little is called to pay for compiling all. */
const FILES = ['index', 'cipher', 'shared-signin', 'PasswordStep', 'shared-home', 'AllScreenTabNavigator'];

export function compileAhead(site) {
  const paths = readdirSync(site, { recursive: true }).filter((path) => path.endsWith('.js'));
  for (const name of FILES) {
    const found = paths.filter((path) => basename(path).startsWith(`${name}-`));
    if (found.length === 0) throw new Error(`tools/compile-ahead.mjs finds no file named ${name}.`);
    for (const file of found.map((path) => join(site, path))) writeFileSync(file, HINT + readFileSync(file, 'utf8'));
  }
}
