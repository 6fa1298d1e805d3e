import { defineConfig } from '@playwright/test';

// tools/checks.mjs gives every run a folder of its own, names the browser and what it is to leave out, and where trial
// journeys outside the project lie.
const { RUN_FOLDER = 'test-results/by-hand', JOURNEYS = 'e2e', CHROMIUM, DISABLED_FEATURES } = process.env;

export default defineConfig({
  testDir: JOURNEYS,
  outputDir: `${RUN_FOLDER}/journeys`,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // Customers mostly wait, and so do journeys.
  workers: '100%',
  // These only end a journey that hangs: all checks run side by side, on slow machines too.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: [['list'], ['json', { outputFile: `${RUN_FOLDER}/journeys.json` }], ['./tools/progress.mjs']],
  use: {
    viewport: { width: 360, height: 740 },
    isMobile: true,
    hasTouch: true,
    locale: 'fa-IR',
    timezoneId: 'Asia/Tehran',
    launchOptions: {
      executablePath: CHROMIUM,
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1',
        ...(DISABLED_FEATURES ? [DISABLED_FEATURES] : []),
      ],
    },
  },
});
