import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { checkForPhones, readSettings } from './settings.js';

export const ROOT = dirname(dirname(fileURLToPath(import.meta.url)));
process.chdir(ROOT);

const EXPO = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

const children = new Set();
let isStopping = false;
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, () => {
    isStopping = true;
    for (const child of children) child.kill('SIGTERM');
    process.exitCode = 130;
    setTimeout(() => process.exit(), 3000).unref();
  });
}

/**
 * Runs a Node.js program of this project. Resolves with its exit code and its output, which is empty if `show` is set.
 * `onMessage` is called with what the program sends with `process.send`.
 */
export const run = (args, { env = {}, show = false, signal, onMessage } = {}) =>
  new Promise((resolve, reject) => {
    // A program that is started now would keep running after this process has ended.
    if (isStopping) return resolve({ code: 130, output: 'Stopped.' });
    const child = spawn(process.execPath, args, {
      env: { ...process.env, ...env },
      signal,
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe', ...(onMessage ? ['ipc'] : [])],
    });
    children.add(child);
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    if (onMessage) child.on('message', onMessage);
    child.on('error', reject);
    child.on('close', (code, endedBy) => {
      children.delete(child);
      resolve({ code: code ?? (endedBy ? 1 : 0), output });
    });
  });

export const expo = (args, env = {}) => run(['node_modules/expo/bin/cli', ...args], { env: { ...EXPO, ...env } });

/** The file itself, or every file below the folder. */
export function filesIn(path) {
  const found = statSync(path, { throwIfNoEntry: false });
  if (!found?.isDirectory()) return found ? [path] : [];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)));
}

/** The file's content; an empty text if another process has just deleted it. */
function contentOf(file) {
  try {
    return readFileSync(file);
  } catch (error) {
    if (error.code !== 'ENOENT') throw error;
    return '';
  }
}

/** A hash of the content of all these files and folders. */
export function fingerprint(paths, ...others) {
  const hash = createHash('sha256').update(JSON.stringify(others));
  for (const file of paths.flatMap(filesIn)) hash.update(file).update(contentOf(file));
  return hash.digest('hex');
}

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

const createdAt = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? Date.now();

/**
 * Runs `work` when no other process in this checkout is doing work of the same name. The lock of a process that has
 * died is ignored.
 */
export async function inTurn(name, work, onWait = () => {}) {
  const lock = join(tmpdir(), `tavoro-${fingerprint([], ROOT, name).slice(0, 16)}.lock`);
  for (let tries = 0; ; tries += 1) {
    try {
      writeFileSync(lock, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    const holder = Number(contentOf(lock));
    // A process that was killed while it took the lock may have left the file empty.
    const isLeft = holder ? !isRunning(holder) : Date.now() - createdAt(lock) > 5000;
    if (isLeft) rmSync(lock, { force: true });
    else if (tries === 0) onWait();
    await sleep(200);
  }
  try {
    return await work();
  } finally {
    rmSync(lock, { force: true });
  }
}

/** Runs `work` unless it has already been done for the same input. `target` is the file or folder that it makes. */
export const once = ({ target, input, title, work }) =>
  inTurn(target, async () => {
    const stamp = join('node_modules', '.cache', 'tavoro', target.replaceAll(/[\\/]/g, '-'));
    if (existsSync(target) && String(contentOf(stamp)) === input) return;
    console.log(title);
    rmSync(stamp, { force: true }); // without a stamp, work that is interrupted now will be done again
    await work();
    mkdirSync(dirname(stamp), { recursive: true });
    writeFileSync(stamp, input);
  });

const KEPT_MS = 60 * 60 * 1000;

/** Removes everything in the folder that is an hour old or older. */
export function removeOld(folder) {
  mkdirSync(folder, { recursive: true });
  for (const path of readdirSync(folder).map((name) => join(folder, name)))
    if (Date.now() - createdAt(path) > KEPT_MS) rmSync(path, { recursive: true, force: true });
}

/** Prints an error without a stack and exits. */
export function giveUp(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

/**
 * Exits at once if the settings are invalid for phones. Otherwise the bundler would report that only after minutes of
 * building.
 */
export function checkPhoneSettings() {
  try {
    checkForPhones(readSettings());
  } catch (error) {
    giveUp(error.message);
  }
}
