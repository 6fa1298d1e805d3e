// The single checks of `npm test`. Each resolves with an exit code, its output, and the numbers of passed and failed
// cases.
import { copyFileSync, existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { disabledFeatures, findChromium } from './chromium.mjs';
import { expo, run } from './steps.mjs';
import { buildForTests, GALLERY, PRACTICE } from './web.mjs';

/**
 * Adds the numbers from a test runner's report. If there is no report, or the exit code isn't 0, the check has failed.
 */
function counted(result, report, read) {
  if (!existsSync(report)) return { ...result, code: 1 };
  const found = read(JSON.parse(readFileSync(report, 'utf8')));
  return { ...result, ...found, failed: found.failed || Number(result.code !== 0) };
}

async function jest(report, args, env) {
  const command = ['node_modules/jest/bin/jest.js', '--silent', '--json', `--outputFile=${report}`, ...args];
  const result = await run(command, { env });
  return counted(result, report, ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
  }));
}

export const unitTests = (folder, args = []) => jest(join(folder, 'units.json'), args);

/** The test suites in phones/ that render any of these files. */
export const phoneSuitesFor = (files) =>
  [
    files.some((file) => /^src\/(shell|features\/\w+)\/(routes|examples)\.ts$/.test(file)) && 'phones/screens.test',
    files.some((file) => file.endsWith('.gallery.tsx')) && 'phones/gallery.test',
  ].filter(Boolean);

/** With `files`, only the screens and gallery states that these define are rendered. */
export const phoneScreens = (folder, args = [], files) =>
  jest(join(folder, 'phones.json'), ['--config=phones/jest.config.js', ...args], { CHOSEN_FILES: files?.join('\n') });

export const lint = (args) => run(['node_modules/eslint/bin/eslint.js', '--max-warnings=0', ...args]);

export const formatting = (args) => run(['node_modules/prettier/bin/prettier.cjs', '--check', ...args]);

export const PROJECTS = {
  web: { title: 'types for the browser', config: 'tsconfig.json' },
  android: { title: 'types for Android', config: 'tsconfig.android.json' },
  ios: { title: 'types for iOS', config: 'tsconfig.ios.json' },
  node: { title: 'types for the practice bank and the journeys', config: 'tsconfig.node.json' },
  phones: { title: 'types for the run as a phone', config: 'phones/tsconfig.json' },
};

// The native TypeScript compiler is five times as fast. The older one is still needed, because lint and Expo use its
// API.
const TSC = 'node_modules/typescript-native/bin/tsc';
const TYPE_CACHE = 'node_modules/.cache/tsc';

/** With `files`, errors in other files don't make the check fail. They are returned as a `note`. */
export async function types(project, files) {
  // The compiler uses a copy of its cache, so that a parallel run never reads a half-written file.
  const shared = join(TYPE_CACHE, `${project}.tsbuildinfo`);
  const own = join(TYPE_CACHE, `${project}.${process.pid}.tsbuildinfo`);
  mkdirSync(TYPE_CACHE, { recursive: true });
  if (existsSync(shared)) copyFileSync(shared, own);
  const result = await run([TSC, '-p', PROJECTS[project].config, '--tsBuildInfoFile', own]);
  if (existsSync(own)) renameSync(own, shared);
  if (!files || result.code === 0) return result;

  const errors = result.output.trim().split(/\n(?=\S)/);
  const isElsewhere = (error) => /^.+?\(\d+,\d+\): /.test(error) && !files.some((file) => error.startsWith(`${file}(`));
  const ours = errors.filter((error) => !isElsewhere(error));
  const others = errors.filter(isElsewhere).map((error) => `    ${error.split('\n')[0].slice(0, 200)}`);
  // After a syntax error (TS1000 to TS1199) the compiler doesn't check any types.
  const stopped = others.some((error) => /error TS1[01]\d\d:/.test(error));
  return {
    code: Number(ours.length > 0 || stopped),
    output: stopped ? 'Not checked: another file has a syntax error.' : ours.join('\n'),
    note: others.length ? [`  ${others.length} in other files:`, ...others.slice(0, 10)].join('\n') : undefined,
  };
}

/**
 * Builds 'app' and 'gallery' in the folders where e2e/test.ts looks for them. They are built one after the other,
 * because the second reuses most of the first one's work.
 */
export async function sites(folder, names) {
  for (const name of names) {
    const built = await buildForTests(join(folder, `${name}.part`), name === 'gallery' ? GALLERY : PRACTICE);
    renameSync(built, join(folder, name));
  }
  return { code: 0 };
}

const specsIn = ({ specs = [], suites = [] }) => [...specs, ...suites.flatMap(specsIn)];

/** The journeys that have failed at first and then passed. */
const retriedIn = (report) =>
  specsIn(report)
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, line, title }) => `e2e/${file}:${line} ${title}`);

/**
 * The whole run tries a failed journey once more, since a browser hangs now and then. Its result names those that needed
 * it, because it may also have been a race.
 */
export async function journeys(folder, args = [], { testDir = 'e2e', signal } = {}) {
  const env = {
    CHROMIUM: await findChromium(args.some((arg) => /^--(headed|debug|ui)$/.test(arg))),
    DISABLED_FEATURES: await disabledFeatures(),
    RUN_FOLDER: resolve(folder),
    JOURNEYS: testDir,
    ACTION_MS: args.length ? 30_000 : 0,
  };
  const command = ['node_modules/@playwright/test/cli.js', 'test', ...(args.length ? args : ['--retries=1'])];
  const result = await run(command, { env, signal, onMessage: (progress) => console.log(progress) });
  if (args.includes('--ui')) return result; // writes no report
  return counted(result, join(folder, 'journeys.json'), (report) => ({
    passed: report.stats.expected + report.stats.flaky,
    failed: report.stats.unexpected,
    retried: retriedIn(report),
  }));
}

/**
 * Builds both phones' bundles as for a release, down to Hermes bytecode, because the Hermes compiler rejects some
 * syntax that browsers accept.
 */
export const phoneBundles = (folder) =>
  expo(['export', '-p', 'android', '-p', 'ios', '--output-dir', join(folder, 'phones')], {
    ENV: 'PRODUCTION',
    BASE_URL: 'https://bank.example/api',
  });
