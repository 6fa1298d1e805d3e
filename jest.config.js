const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  // This long time limit only ends tests that hang. With an empty cache, a file's first test also waits for Babel,
  // while all other checks are running.
  testTimeout: 120_000,
  roots: ['<rootDir>/src', '<rootDir>/bank', '<rootDir>/tools', '<rootDir>/plugins'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^build-settings$': '<rootDir>/tools/test-settings.js',
  },
  // These packages are published as ES modules only, so Babel must compile them for Jest.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@eabdullazyanov|@noble|dom|entities|htmlparser2|react-redux|yoga-layout|'),
  ),
};
