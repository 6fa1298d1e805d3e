// The app learns only step by step what it needs: the encryption code for its token, the password step, the fonts. On a
// slow connection each step is a round trip, so the page requests all of them while the app is loading.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join, sep } from 'node:path';

const FILES = [
  /^cipher-\w+\.js$/,
  /^shared-signin-\w+\.js$/,
  /^PasswordStep-\w+\.js$/,
  /^Vazir-Medium-FD\.\w+\.woff2$/,
  /^Vazir-Light-FD\.\w+\.woff2$/,
  /^text-security-disc\.\w+\.woff2$/,
];

const linkTo = (path) =>
  `<link rel="preload" href="/${path}" fetchpriority="low" ${path.endsWith('.js') ? 'as="script"' : 'as="font" crossorigin'} />`;

export function preloadSignIn(site) {
  const paths = readdirSync(site, { recursive: true });
  const links = FILES.map((name) => {
    const path = paths.find((found) => name.test(basename(found)));
    if (!path) throw new Error(`tools/preload.mjs finds no file like ${name}.`);
    return linkTo(path.replaceAll(sep, '/'));
  });
  const page = join(site, 'index.html');
  // These links come after the app's own scripts, which get the first connections.
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${links.join('')}</body>`));
}
