import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const runnable = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => ['chromium', 'chromium-browser', 'google-chrome'].map((name) => join(folder, name)))
    .find(runnable);

const starts = (file) => {
  try {
    execFileSync(file, ['--version'], { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
};

async function fromPackage() {
  if (process.platform !== 'linux' || process.arch !== 'x64') return;
  const { default: packed } = await import('@sparticuz/chromium');
  const file = await packed.executablePath();
  return existsSync(file) && starts(file) ? file : undefined;
}

function fromDebian(say) {
  if (process.platform !== 'linux' || process.getuid?.() !== 0 || !runnable('/usr/bin/apt-get')) return;
  say('Installing Chromium with apt-get …');
  const run = (...args) => execFileSync('apt-get', ['-o', 'DPkg::Lock::Timeout=300', ...args], { stdio: 'ignore' });
  run('update');
  run('install', '-y', 'chromium');
  return onPath();
}

async function fromPlaywright(say) {
  const { chromium } = await import('@playwright/test');
  if (!existsSync(chromium.executablePath())) {
    say('Downloading Chromium …');
    execFileSync(process.execPath, ['node_modules/@playwright/test/cli.js', 'install', 'chromium'], {
      stdio: 'inherit',
    });
  }
  return chromium.executablePath();
}

/** The path of a Chromium that runs on this machine, installed on the way if there is none. */
export async function findChromium(say = console.log) {
  const wanted = process.env.CHROMIUM;
  if (wanted) {
    if (!runnable(wanted)) throw new Error(`CHROMIUM names "${wanted}", which is no program that can be run.`);
    return wanted;
  }
  for (const way of [onPath, fromPackage, fromDebian, fromPlaywright]) {
    try {
      const file = await way(say);
      if (file) return file;
    } catch (error) {
      say(`  (${error.message.split('\n')[0]})`);
    }
  }
  throw new Error('No Chromium could be found or installed. Install one and name it in CHROMIUM.');
}
