const { join } = require('node:path');
const units = require('../jest.config');

const projectFor = (system) => {
  const { watchPlugins, ...preset } = require(`jest-expo/${system}/jest-preset`);
  return {
    ...preset,
    rootDir: join(__dirname, '..'),
    roots: ['<rootDir>/phones'],
    testMatch: ['<rootDir>/phones/*.test.{ts,tsx}'],
    transformIgnorePatterns: units.transformIgnorePatterns,
    moduleNameMapper: {
      '\\.ttf$': '<rootDir>/phones/standins/font.ts',
      ...preset.moduleNameMapper,
      ...units.moduleNameMapper,
      '^build-settings$': '<rootDir>/phones/standins/settings.ts',
    },
    setupFilesAfterEnv: ['<rootDir>/phones/standins/index.ts'],
    // The app's clock moves only when a test advances it, so the result doesn't depend on the machine's speed.
    fakeTimers: { enableGlobally: true, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] },
  };
};

module.exports = {
  projects: ['android', 'ios'].map(projectFor),
  // This long time limit only ends tests that hang. The first test is slow, because Babel compiles most of the app for
  // it.
  testTimeout: 300_000,
};
