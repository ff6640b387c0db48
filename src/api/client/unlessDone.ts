import { onlineManager } from '@tanstack/react-query';

import { frontTime } from '@/platform/frontTime';
import { isTimeout, withinLimit } from '@/platform/withinLimit';

import { isRefusal, isRetired } from './ApiError';
import { PATIENCE, untilAnswered } from './untilAnswered';

const ANSWER_LIMIT = 10_000;

/**
 * Asks for a change that would be made twice if it were sent twice. Its answer may get lost although
 * the change was made, so after a failure `findDone` looks for it until the service answers: it gives
 * what was made, or true, and the failure counts only if it finds nothing. After a refusal it should
 * not look where it could take another phone's change for this one.
 */
export async function unlessDone<Answer>(
  ask: () => Promise<Answer>,
  findDone: (error: unknown) => Promise<Answer | false | undefined>,
): Promise<Answer> {
  const isOffline = !onlineManager.isOnline();
  const startedAt = frontTime();
  try {
    return await withinLimit(ask, ANSWER_LIMIT);
  } catch (error) {
    if (isOffline || isRetired(error)) throw error;

    async function look() {
      const done = await findDone(error).catch((silence: unknown) => {
        if (isRefusal(silence) || isRetired(silence)) return false as const;
        throw silence;
      });
      // What was given up may still arrive.
      if (!done && isTimeout(error)) throw error;
      return done;
    }

    // The request has left the phone, whether or not there is a connection by now.
    const done = await untilAnswered(look, PATIENCE - (frontTime() - startedAt), false);
    if (!done) throw error;
    return done;
  }
}
