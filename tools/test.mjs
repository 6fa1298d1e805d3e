// All checks that a change must pass: types, lint, unit tests, the three builds, journeys in a browser. With features
// or paths as arguments, only the checks that concern them (README.md).
import './install.mjs';
import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { cpus } from 'node:os';
import { dirname, isAbsolute, join, relative, resolve, sep } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { filesIn, giveUp, inTurn, removeOld, ROOT } from './steps.mjs';

const { formatting, journeys, lint, phoneBundles, phoneScreens, phoneSuitesFor, PROJECTS, sites, types, unitTests } =
  await import('./checks.mjs');

const total = { passed: 0, failed: 0, retried: [] };
const failure = (error) => ({ code: 1, output: error.message });

/** One check; its output is shown only when it fails, since the checks run side by side. */
async function check(title, work) {
  const start = Date.now();
  const result = await work().catch(failure);
  const { code, output, note, passed = Number(code === 0), failed = Number(code !== 0), retried = [] } = result;
  total.passed += passed;
  total.failed += failed;
  total.retried.push(...retried);
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  const what = passed + failed > 1 ? `${title}: ${passed} passed, ${failed} failed` : title;
  console.log([`${failed ? '✗' : '✓'} ${what} (${seconds} s)`, failed && output, note].filter(Boolean).join('\n'));
  return failed === 0;
}

const ON_PHONES = 'screens and gallery as Android and iOS';

function checkAll(folder) {
  const browser = async () => {
    const built = await check('the browser build and the gallery', () => sites(folder, ['app', 'gallery']));
    if (built) await check('journeys in the browser', () => journeys(folder));
  };
  const code = async () => {
    await check('unit tests', () => unitTests(folder));
    await check(ON_PHONES, () => phoneScreens(folder));
    await check('the Android and iOS bundles', () => phoneBundles(folder));
  };
  const sources = async () => {
    for (const [project, { title }] of Object.entries(PROJECTS)) await check(title, () => types(project));
    await check('formatting', () => formatting(['--cache', '.']));
  };
  // The builds and the tests use all processors. Lint takes long but uses only one, so it starts early: at the end it
  // would leave the others idle.
  return Promise.all([browser(), code(), sources(), check('lint', () => lint(['.']))]);
}

/** The files that a feature's name or a path stands for: relative to the project, or absolute if outside it. */
function filesOf(name) {
  const paths =
    /^\w+$/.test(name) && !existsSync(name)
      ? [
          `src/features/${name}`,
          `e2e/${name}`,
          `e2e/${name}.spec.ts`,
          ...filesIn('bank').filter((file) => RegExp(`^bank.(routes|seed).${name}`).test(file)),
        ]
      : [resolve(process.env.INIT_CWD ?? '.', name)];
  const files = paths.flatMap(filesIn).map((file) => relative(ROOT, file));
  // Git also counts a deleted file among the changed ones.
  const isDeleted = () => spawnSync('git', ['ls-files', '--error-unmatch', ...paths]).status === 0;
  if (!files.length && !isDeleted()) giveUp(`"${name}" is neither a feature nor a file nor a folder with files.`);
  return files.map((file) => (file.startsWith('..') ? resolve(file) : file.replaceAll(sep, '/')));
}

/** As many workers as there are idle processors, because several people may run their checks on one machine at once. */
async function countWorkers() {
  const WATCHED_MS = 100;
  const idleMs = () => cpus().reduce((sum, { times }) => sum + times.idle, 0);
  const before = idleMs();
  await sleep(WATCHED_MS);
  return Math.max(2, Math.min(cpus().length, Math.round((idleMs() - before) / WATCHED_MS)));
}

// Leaves out the search for import cycles, which reads the whole app, and uses a cache, which misses errors that a
// change in another file causes. The complete run finds both.
const QUICK_LINT = ['--rule=import-x/no-cycle:off', '--cache', '--cache-location=node_modules/.cache/eslint/'];

function checkCode(folder, files, { named, phones, workers }) {
  const code = files.filter((file) => /\.tsx?$/.test(file));
  const inPhones = code.filter((file) => file.startsWith('phones/'));
  const tests = files.filter((file) => /\.test\.[jt]sx?$/.test(file) && !inPhones.includes(file));
  // A file that is named itself can also break tests elsewhere. Those of a whole feature would take too long.
  const changed = files.filter((file) => named.has(file) && /^(src|bank|tools|plugins)\/(?!.*\.test\.)/.test(file));
  const units = changed.length ? ['--findRelatedTests', '--passWithNoTests', ...changed] : ['--runTestsByPath'];
  const linted = files.filter((file) => /\.m?[jt]sx?$/.test(file));
  const inNode = code.filter((file) => /^(bank|e2e)\/|\.config\.ts$/.test(file));
  const hasVariants = code.some((file) => /\.(web|native|android|ios)\.tsx?$/.test(file));
  const wanted = {
    web: code.length > inNode.length + inPhones.length,
    phones: inPhones.length > 0,
    node: inNode.length > 0,
    android: hasVariants,
    ios: hasVariants,
  };

  const jestInTurn = async () => {
    // Jest's workers start slowly, and other checks run in parallel, so Jest gets only half of the workers.
    const share = `-w=${Math.max(2, Math.floor(workers / 2))}`;
    const suites = phones ? phoneSuitesFor(code) : [];
    if (changed.length || tests.length) await check('unit tests', () => unitTests(folder, [share, ...units, ...tests]));
    if (inPhones.length) await check(ON_PHONES, () => phoneScreens(folder, [share]));
    else if (suites.length) await check(ON_PHONES, () => phoneScreens(folder, [share, ...suites], code));
  };
  return Promise.all([
    jestInTurn(),
    linted.length && check('lint', () => lint([...QUICK_LINT, '--no-warn-ignored', ...linted])),
    files.length && check('formatting', () => formatting(['--cache', '--ignore-unknown', ...files])),
    ...Object.entries(PROJECTS).map(
      ([project, { title }]) => wanted[project] && check(title, () => types(project, code)),
    ),
  ]);
}

async function checkJourneys(folder, specs, { grep, trace, workers, ...options }) {
  const trials = specs.filter((file) => isAbsolute(file));
  if (trials.length && trials.length < specs.length) giveUp("Run trial journeys apart from the project's own.");

  const texts = specs.map((file) => readFileSync(file, 'utf8'));
  const needed = [
    texts.some((text) => !text.includes('galleryTest as test')) && 'app',
    texts.some((text) => text.includes('galleryTest')) && 'gallery',
  ].filter(Boolean);

  // Recording a trace makes every journey a third slower.
  const args = [`--workers=${workers}`, `--trace=${trace ? 'retain-on-failure' : 'off'}`, ...specs];
  if (grep) args.push(`--grep=${grep}`);
  args.push(...['headed', 'debug', 'ui'].filter((name) => options[name]).map((name) => `--${name}`));

  // The browsers start during the build and wait for it.
  const noBuild = new AbortController();
  const testDir = trials.length ? dirname(trials[0]) : undefined;
  const running = journeys(folder, args, { testDir, signal: noBuild.signal }).catch(failure);
  if (!(await check(`a fresh build of the ${needed.join(' and the ')}`, () => sites(folder, needed))))
    return noBuild.abort();

  await check('journeys in the browser', async () => {
    const result = await running;
    // The output of a trial journey is always shown, because it is run for that.
    return trials.length && result.code === 0 ? { ...result, note: result.output } : result;
  });
}

function checkSome(folder, files, options) {
  const specs = options['no-journeys'] ? [] : files.filter((file) => file.endsWith('.spec.ts'));
  const own = options.journeys ? [] : files.filter((file) => !isAbsolute(file));
  if (specs.length === 0 && !options['no-journeys']) console.log('There are no journeys among these files.');
  return Promise.all([checkCode(folder, own, options), specs.length && checkJourneys(folder, specs, options)]);
}

function readArguments() {
  const flag = { type: 'boolean' };
  const options = {
    journeys: flag,
    'no-journeys': flag,
    phones: flag,
    trace: flag,
    grep: { type: 'string', short: 'g' },
    headed: flag,
    debug: flag,
    ui: flag,
  };
  try {
    return parseArgs({ options, allowPositionals: true });
  } catch (error) {
    return giveUp(`${error.message}\nREADME.md tells what npm test takes.`);
  }
}

const { values: options, positionals: names } = readArguments();
if (names.length === 0 && Object.keys(options).length > 0) giveUp('Name a feature or a path for these options.');
const found = names.map(filesOf);
const files = [...new Set(found.flat())];
const named = new Set(found.filter(({ length }) => length === 1).flat());

removeOld('test-results');
const folder = mkdtempSync(join('test-results', 'run-'));
console.log('Checking …');
if (names.length > 0) await checkSome(folder, files, { ...options, named, workers: await countWorkers() });
else
  await inTurn(
    'whole run',
    () => checkAll(folder),
    () => console.log('Waiting for another whole run in this checkout …'),
  );

// Keeps the files of failed journeys only.
const worthKeeping = total.failed + total.retried.length > 0 && existsSync(join(folder, 'journeys'));
for (const path of worthKeeping ? ['app', 'gallery', 'phones'] : ['.'])
  rmSync(join(folder, path), { recursive: true, force: true });

console.log(`${total.passed} passed, ${total.failed} failed`);
if (total.retried.length)
  console.log(
    [`Passed only at the second try (${folder} shows what the first one saw):`, ...total.retried].join('\n  '),
  );
process.exitCode = total.failed || !total.passed ? 1 : 0;
