const { transformIgnorePatterns } = require('jest-expo/ios/jest-preset');

/** Screens are rendered as on a phone, but use the browser versions of the phone services in app/platform. */
module.exports = {
  preset: 'jest-expo/ios',
  testEnvironment: '<rootDir>/scripts/jest/environment.js',
  setupFiles: ['<rootDir>/scripts/jest/setup.ts'],
  // setup.ts replaces this clock by one that tests can advance, too.
  fakeTimers: { doNotFake: ['performance'] },
  // Long enough for a busy machine. No test waits for real time to pass.
  testTimeout: 90_000,
  roots: ['<rootDir>/app', '<rootDir>/gateway', '<rootDir>/scripts'],
  // Packages that contain only ES modules for phones have to be transformed as well.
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
