import { onlineManager } from '@tanstack/react-query';

import { after } from '@/platform/after';
import { frontTime } from '@/platform/frontTime';

import { ApiError, isRefusal, isRetired, SessionEnded, Unconfirmed } from './ApiError';
import { growingPause } from './growingPause';
import { longWait } from './longWaits';

/** `limit`: the milliseconds it may take. */
export type Attempt = { limit: number };

/** How long a change is sent again before the person hears that it is not confirmed. */
export const PATIENCE = 30_000;

/** A service with an error answers, so waiting for a better line is of no use. */
const PATIENCE_WITH_ERRORS = 4_000;

/** How long an attempt may take: a line that died takes new attempts, a slow one needs the time. */
const FIRST_LIMIT = 10_000;
const LATER_LIMIT = 20_000;

const FIRST_PAUSE = 500;
const LONGEST_PAUSE = 3_000;

const isServerError = (error: unknown) => error instanceof ApiError && error.status >= 500;

/** Whatever else happens, another attempt may end well. */
const isFinal = (error: unknown) =>
  isRefusal(error) || isRetired(error) || error instanceof SessionEnded;

/**
 * Asks again and again until an answer comes, and fails as `Unconfirmed` if that takes too long or the
 * person stops waiting. Without a connection from the start nothing has left the phone: then it fails
 * at once, with the platform's error.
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
