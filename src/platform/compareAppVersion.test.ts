import { compareAppVersion } from './compareAppVersion';

test.each([
  ['1.10.0', '1.9.9', 1],
  ['1.4.2', '2.0.0', -1],
  ['1.2', '1.2.1', 0],
  ['1.2.3.9', '1.2.3.1', 0],
])('%s against %s is %i', (one, other, expected) => {
  expect(compareAppVersion(one, other)).toBe(expected);
});
