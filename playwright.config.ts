import { defineConfig } from '@playwright/test';

// tools/checks.mjs sets these variables: the folder of the run, the folder with the journeys (trial journeys are
// outside the project), the browser, and the features to switch off in it.
const { RUN_FOLDER = 'test-results/by-hand', JOURNEYS = 'e2e', CHROMIUM, DISABLED_FEATURES } = process.env;

export default defineConfig({
  testDir: JOURNEYS,
  outputDir: `${RUN_FOLDER}/journeys`,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // Journeys mostly wait, as customers do, so there can be one for each processor.
  workers: '100%',
  // The time limits only end a journey that hangs. They are long, because all checks run in parallel, on slow machines
  // too.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: [['list'], ['json', { outputFile: `${RUN_FOLDER}/journeys.json` }], ['./tools/progress.mjs']],
  use: {
    // Set in partial runs, for whose result somebody waits. Otherwise only the journey's own limit ends an action.
    actionTimeout: Number(process.env.ACTION_MS ?? 0),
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
        // The packaged Chromium crashes in about one start of a hundred, and hardly ever without its zygote process.
        '--no-zygote',
        ...(DISABLED_FEATURES ? [DISABLED_FEATURES] : []),
      ],
    },
  },
});
