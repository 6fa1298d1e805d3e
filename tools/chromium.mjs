import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';
import { once, run } from './steps.mjs';

const starts = (file) => spawnSync(file, ['--version']).status === 0;

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => ['chromium', 'chromium-browser', 'google-chrome'].map((name) => join(folder, name)))
    .find(starts);

const PACKAGE = 'node_modules/@sparticuz/chromium';
const UNPACK = "import('@sparticuz/chromium').then(({ default: packed }) => packed.executablePath())";

async function fromPackage() {
  if (process.platform !== 'linux' || process.arch !== 'x64') return;
  const folder = resolve('node_modules/.cache/chromium');
  await once({
    target: folder,
    input: JSON.parse(readFileSync(join(PACKAGE, 'package.json'), 'utf8')).version,
    title: 'Unpacking Chromium …',
    // The package unpacks itself into the system's temporary folder, and uses any files that are already there: another
    // version, or those that a parallel run has only half written. So it gets a separate folder.
    work: async () => {
      rmSync(folder, { recursive: true, force: true });
      mkdirSync(folder, { recursive: true });
      const { code, output } = await run(['-e', UNPACK], { env: { TMPDIR: folder } });
      if (code !== 0) throw new Error(output);
    },
  });
  const file = join(folder, 'chromium');
  return starts(file) ? file : undefined;
}

function fromDebian() {
  if (process.platform !== 'linux' || process.getuid?.() !== 0 || !starts('apt-get')) return;
  console.log('Installing Chromium with apt-get …');
  const run = (...args) => execFileSync('apt-get', ['-o', 'DPkg::Lock::Timeout=300', ...args], { stdio: 'ignore' });
  run('update');
  run('install', '-y', 'chromium');
  return onPath();
}

async function fromPlaywright() {
  const { chromium } = await import('@playwright/test');
  if (!existsSync(chromium.executablePath())) {
    console.log('Downloading Chromium …');
    execFileSync(process.execPath, ['node_modules/@playwright/test/cli.js', 'install', 'chromium'], {
      stdio: 'inherit',
    });
  }
  return chromium.executablePath();
}

/**
 * The path of a Chromium that runs on this machine; installs one if there is none. The packaged one is preferred,
 * because the project sets its version: the results of the journeys must not depend on the machine. It can't open
 * windows; Playwright's own can.
 */
export async function findChromium(inWindow = false) {
  const wanted = process.env.CHROMIUM;
  if (wanted) {
    if (!statSync(wanted, { throwIfNoEntry: false })?.isFile())
      throw new Error(`CHROMIUM names "${wanted}", which is no program that can be run.`);
    return wanted;
  }
  for (const way of inWindow ? [fromPlaywright] : [fromPackage, onPath, fromDebian, fromPlaywright]) {
    try {
      const file = await way();
      if (file) return file;
    } catch (error) {
      console.log(`  (${error.message.split('\n')[0]})`);
    }
  }
  throw new Error('No Chromium could be found or installed. Install one and name it in CHROMIUM.');
}

// Parts of the address bar that a full browser renders for every window, although no journey ever sees them.
const ADDRESS_BAR = ['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup', 'PreloadTopChromeWebUI'];

/**
 * The value of the browser switch that turns these parts off. Only the last such switch has any effect, so this one
 * includes what Playwright turns off. Playwright has no public API for that list, so it is read from an internal
 * method.
 */
export async function disabledFeatures() {
  const { chromium } = await import('@playwright/test');
  const switches = await chromium._connection.toImpl(chromium).defaultArgs({}, false, '');
  return [switches.find((name) => name.startsWith('--disable-features=')), ...ADDRESS_BAR].join();
}
