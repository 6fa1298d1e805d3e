// Everything that must hold before a change is taken: types, lint, unit tests, the three builds, journeys in a browser.
import './install.mjs';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { expo, run } from './steps.mjs';

const { buildGallery, buildWeb } = await import('./web.mjs');
const { findChromium } = await import('./chromium.mjs');

const total = { passed: 0, failed: 0 };

/** One check; its output is shown only when it fails, since the checks run side by side. */
async function check(title, work, count = ({ code }) => ({ passed: Number(code === 0), failed: Number(code !== 0) })) {
  const start = Date.now();
  const result = await work().catch((error) => ({ code: 1, output: error.message }));
  const { passed, failed } = count(result);
  total.passed += passed;
  total.failed += failed;
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  const what = passed + failed > 1 ? `${title}: ${passed} passed, ${failed} failed` : title;
  console.log(`${failed ? '✗' : '✓'} ${what} (${seconds} s)${failed ? `\n${result.output}` : ''}`);
  return failed === 0;
}

const report = (file, read) => (result) => {
  try {
    const counted = read(JSON.parse(readFileSync(file, 'utf8')));
    return result.code !== 0 && counted.failed === 0 ? { ...counted, failed: 1 } : counted;
  } catch {
    return { passed: 0, failed: 1 };
  }
};

const types = (project) => () => run(['node_modules/typescript/bin/tsc', '-p', project]);

const unitTests = () =>
  run(['node_modules/jest/bin/jest.js', '--silent', '--json', '--outputFile=test-results/units.json']);
const units = ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
  passed: numPassedTests,
  failed: numFailedTests + numRuntimeErrorTestSuites,
});

const journey = async () =>
  run(['node_modules/@playwright/test/cli.js', 'test'], { env: { CHROMIUM: await findChromium() } });
const journeys = ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected });

rmSync('test-results', { recursive: true, force: true });
mkdirSync('test-results');
console.log('Checking …');

const browser = async () => {
  // One after the other: the second finds most of its work done.
  const build = async () => ({ code: 0, built: [await buildWeb(), await buildGallery()] });
  const built = await check('the browser build and the gallery', build);
  if (built) await check('journeys in the browser', journey, report('test-results/journeys.json', journeys));
};

const phones = ['export', '-p', 'android', '-p', 'ios', '--no-minify', '--no-bytecode', '--output-dir', 'dist/phones'];

const code = async () => {
  await check('unit tests', unitTests, report('test-results/units.json', units));
  await check('the Android and iOS bundles', () => expo(phones));
  await Promise.all([
    check('lint', () =>
      run(['node_modules/eslint/bin/eslint.js', 'src', 'gallery', 'index.ts', 'bank', 'e2e', '--max-warnings=0']),
    ),
    check('formatting', () => run(['node_modules/prettier/bin/prettier.cjs', '--check', '--cache', '.'])),
    check('types for the browser', types('tsconfig.json')),
    check('types for Android', types('tsconfig.android.json')),
    check('types for iOS', types('tsconfig.ios.json')),
    check('types for the practice bank and the journeys', types('tsconfig.node.json')),
  ]);
};

// Two lines, since most checks use every processor there is.
await Promise.all([browser(), code()]);

console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
