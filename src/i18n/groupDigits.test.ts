import { groupDigits } from './groupDigits';

test.each([
  ['zh_Hant_TW', '12,345'],
  ['de', '12.345'],
] as const)('the phone’s own language does not matter: %s writes %s', (language, text) =>
  expect(groupDigits(12_345, language)).toBe(text),
);
