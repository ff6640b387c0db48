const preset = require('jest-expo/jest-preset');

const [transformed, ...others] = preset.transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['./jest.setup.js'],
  testMatch: ['<rootDir>/{src,service,scripts}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [transformed.replace('(?!', '(?!marked|'), ...others],
};
