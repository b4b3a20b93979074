const { transformIgnorePatterns } = require('jest-expo/ios/jest-preset');

/** Screens are drawn as on a phone; the services of the phone are those of the browser side. */
module.exports = {
  preset: 'jest-expo/ios',
  testEnvironment: '<rootDir>/scripts/jest/environment.js',
  setupFiles: ['<rootDir>/scripts/jest/setup.ts'],
  // What has passed is measured by a clock that tests can move as well; see setup.ts.
  fakeTimers: { doNotFake: ['performance'] },
  // Nothing here waits by the clock; only a busy machine is slow.
  testTimeout: 90_000,
  roots: ['<rootDir>/app', '<rootDir>/gateway', '<rootDir>/scripts'],
  // Packages that come to phones as ES modules only.
  transformIgnorePatterns: transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!(', '(?!(mobx|jcore-|jpush-|'),
  ),
  moduleNameMapper: {
    '^@/platform/(.*)$': ['<rootDir>/app/platform/$1.web', '<rootDir>/app/platform/$1'],
    '^@/(.*)$': '<rootDir>/app/$1',
    '^@gateway/(.*)$': '<rootDir>/gateway/$1',
    '^@tests/(.*)$': '<rootDir>/scripts/jest/$1',
  },
};
