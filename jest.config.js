const preset = require('jest-expo/jest-preset');

/** These packages have only ES modules, which jest cannot load. So they are rewritten. */
const moduleOnly = ['marked', 'jotai', '@noble/hashes', 'fast-check', 'hono'];

const [transformed, ...others] = preset.transformIgnorePatterns;

const client = {
  displayName: 'client',
  preset: 'jest-expo/android',
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['./jest.setup.js'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  restoreMocks: true,
  transformIgnorePatterns: [transformed.replace('(?!', `(?!${moduleOnly.join('|')}|`), ...others],
};

const service = {
  displayName: 'service',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/service/**/*.test.ts'],
  transformIgnorePatterns: [`/node_modules/(?!(${moduleOnly.join('|')})/)`],
};

module.exports = {
  projects: [client, service],
  // For tests that never end. On a busy machine any other may take many times as long as usual.
  testTimeout: 60_000,
  // Some tests leave a timer behind, and jest would wait for it, sometimes for five minutes.
  forceExit: true,
};
