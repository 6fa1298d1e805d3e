import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = dirname(dirname(fileURLToPath(import.meta.url)));
process.chdir(ROOT);

const EXPO = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

const children = new Set();
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, () => {
    for (const child of children) child.kill('SIGTERM');
    process.exitCode = 130;
    setTimeout(() => process.exit(), 3000).unref();
  });
}

/** Runs a program of this project; resolves with its exit code and what it printed (nothing when `show` is set). */
export const run = (args, { env = {}, show = false } = {}) =>
  new Promise((resolve, reject) => {
    const child = spawn(process.execPath, args, {
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    children.add(child);
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code, signal) => {
      children.delete(child);
      resolve({ code: code ?? (signal ? 1 : 0), output });
    });
  });

export const expo = (args, env = {}) => run(['node_modules/expo/bin/cli', ...args], { env: { ...EXPO, ...env } });

const files = (path) =>
  !existsSync(path)
    ? []
    : statSync(path).isDirectory()
      ? readdirSync(path)
          .sort()
          .flatMap((name) => files(join(path, name)))
      : [path];

/** One text for the content of all these files and folders. */
export function fingerprint(paths, ...others) {
  const hash = createHash('sha256').update(JSON.stringify(others));
  for (const file of paths.flatMap(files)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** Does the work unless it was done for the same input; `target` is what the work makes. */
export async function once({ target, input, title, work }) {
  const stamp = join('node_modules', '.cache', 'tavoro', target.replaceAll(/[\\/]/g, '-'));
  if (existsSync(target) && existsSync(stamp) && readFileSync(stamp, 'utf8') === input) return;
  console.log(title);
  rmSync(stamp, { force: true }); // work that was cut off is done again
  await work();
  mkdirSync(dirname(stamp), { recursive: true });
  writeFileSync(stamp, input);
}

/** Says what went wrong and what helps, without a stack, and ends. */
export function giveUp(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
