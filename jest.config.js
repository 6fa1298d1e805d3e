const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  // Only ends a test that hangs. With a cold cache a file's first test also waits for Babel, beside all other checks.
  testTimeout: 120_000,
  roots: ['<rootDir>/src', '<rootDir>/bank', '<rootDir>/tools', '<rootDir>/plugins'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^build-settings$': '<rootDir>/tools/test-settings.json',
  },
  // Published as modules only, which Jest reads after a translation.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@eabdullazyanov|@noble|dom|entities|htmlparser2|react-redux|yoga-layout|'),
  ),
};
