/*
 * Tests the pause against a fixed time: 15.9 seconds count as 15, and a future reward gives at
 * most 60.
 */
import { videoPause } from './videoPause';

const now = Date.UTC(2026, 0, 1, 12);

test.each([
  [now - 400, 60],
  [now - 15_000, 45],
  [new Date(now - 15_900).toISOString(), 45],
  [now - 60_000, 0],
  [now + 30_000, 60],
  [undefined, 0],
  ['soon', 0],
])('after a reward at %s the pause is %i seconds', (lastRewardedAt, seconds) => {
  expect(videoPause(lastRewardedAt, now)).toBe(seconds);
});
