import { humanize } from './humanize';

test.each([
  [999, undefined, '999'],
  [1_000, undefined, '1.0k'],
  [1_150, undefined, '1.2k'],
  [1_250, undefined, '1.3k'],
  [999_999, undefined, '1000.0k'],
  [15_300, undefined, '15.3k'],
  [15_300, 'ko', '1.5만'],
  [250_000_000, 'ko', '2.5억'],
])('%i in %s is %s', (count, language, expected) => {
  expect(humanize(count, language)).toBe(expected);
});
