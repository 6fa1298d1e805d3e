module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/bank'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^build-settings$': '<rootDir>/tools/test-settings.json',
  },
};
