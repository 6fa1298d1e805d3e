// A browser compiles a function at its first call, on the main thread. With this comment Chromium compiles a whole file
// on another thread as it arrives: Home's, while the password is typed. A file that somebody waits for must not have
// it, since compiling everything takes longer than compiling what is called (docs/SPEED.md).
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
