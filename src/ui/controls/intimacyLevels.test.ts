import { toIntimacyLevel } from './intimacyLevels';

test.each([
  [undefined, 1],
  [3, 3],
  [9, 5],
])('level %s counts as %i', (told, level) => {
  expect(toIntimacyLevel(told)).toBe(level);
});
