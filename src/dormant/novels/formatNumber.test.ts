/*
 * Checks rounding, the change of units and the limit where 만 stays.
 */
import { formatNumber } from './formatNumber';

test.each([
  [0, '0'],
  [999, '999'],
  [1_250, '1.3천'],
  [9_999, '10.0천'],
  [12_345, '1.2만'],
  [100_000_000, '10000.0만'],
])('%d is written as %s', (count, text) => expect(formatNumber(count)).toBe(text));
