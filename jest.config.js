const preset = require('jest-expo/jest-preset');

const [transformed, ...others] = preset.transformIgnorePatterns;

const client = {
  displayName: 'client',
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['./jest.setup.js'],
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  restoreMocks: true,
  transformIgnorePatterns: [transformed.replace('(?!', '(?!marked|'), ...others],
};

const service = {
  displayName: 'service',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/service/**/*.test.ts'],
  transform: { '\\.ts$': './scripts/transformService.js' },
};

module.exports = { projects: [client, service] };
