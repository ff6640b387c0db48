import { onlineManager } from '@tanstack/react-query';

import { after } from '@/platform/after';
import { frontTime } from '@/platform/frontTime';

import { ApiError, isFinal, Unconfirmed } from './ApiError';
import { growingPause } from './growingPause';
import { longWait } from './longWaits';

/** `limit` is the number of milliseconds that the attempt may take. */
export type Attempt = { limit: number };

/**
 * How long a change is sent again before the person reads that it is not confirmed, in
 * milliseconds.
 */
export const PATIENCE = 30_000;

/**
 * The same while the service answers with errors. It is shorter, since a better connection would
 * not help.
 */
const PATIENCE_WITH_ERRORS = 4_000;

/**
 * How long an attempt may take, in milliseconds. On a dead connection, a new attempt helps. A slow
 * one needs more time.
 */
const FIRST_LIMIT = 10_000;
const LATER_LIMIT = 20_000;

const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 3_000;

const isServerError = (error: unknown) => error instanceof ApiError && error.status >= 500;

/**
 * Repeats a request until an answer comes. If this takes too long, or the person stops waiting, it
 * fails as `Unconfirmed`. If there is no connection from the start, nothing has left the phone.
 * Then it fails at once, with the platform's error.
 */
export async function untilAnswered<Answer>(
  ask: (attempt: Attempt) => Promise<Answer>,
  patience = PATIENCE,
  isOffline = !onlineManager.isOnline(),
): Promise<Answer> {
  let end = frontTime() + patience;
  let hasServerError = false;
  const waiting = longWait('repetition');
  try {
    for (let failures = 0; ; failures += 1) {
      try {
        const limit = Math.min(failures === 0 ? FIRST_LIMIT : LATER_LIMIT, end - frontTime());
        return await Promise.race([ask({ limit }), waiting.stopped]);
      } catch (error) {
        if (isFinal(error) || error instanceof Unconfirmed) throw error;
        if (isOffline && failures === 0) throw error;
        if (isServerError(error) && !hasServerError) {
          hasServerError = true;
          end = Math.min(end, frontTime() + PATIENCE_WITH_ERRORS);
        }
        const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
        if (frontTime() + pause >= end) throw new Unconfirmed(error);
        waiting.begin();
        await Promise.race([new Promise<void>((go) => after(pause, go)), waiting.stopped]);
      }
    }
  } finally {
    waiting.end();
  }
}
