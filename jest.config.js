const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  // All checks run side by side, on slow machines too.
  testTimeout: 20_000,
  roots: ['<rootDir>/src', '<rootDir>/bank', '<rootDir>/tools', '<rootDir>/plugins'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^build-settings$': '<rootDir>/tools/test-settings.json',
  },
  // Published as modules only, which Jest reads after a translation.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@eabdullazyanov|@noble|dom|entities|htmlparser2|react-redux|'),
  ),
};
