// A browser compiles a function when it is first called, on the main thread. If a file begins with the comment in
// `HINT`, Chromium compiles the whole file on another thread as it arrives. That is used for Home, which arrives while
// the customer types the password. It would slow down a file that the customer is waiting for, because compiling
// everything takes longer than compiling only what is called (docs/SPEED.md).
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const HINT = '//# allFunctionsCalledOnLoad\n';
const FILES = [/^shared-home-\w+\.js$/, /^AllScreenTabNavigator-\w+\.js$/];

export function compileAhead(site) {
  const paths = readdirSync(site, { recursive: true });
  for (const name of FILES) {
    const path = paths.find((found) => name.test(basename(found)));
    if (!path) throw new Error(`tools/compile-ahead.mjs finds no file like ${name}.`);
    writeFileSync(join(site, path), HINT + readFileSync(join(site, path), 'utf8'));
  }
}
