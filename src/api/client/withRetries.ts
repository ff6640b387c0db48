import { onlineManager } from '@tanstack/react-query';

import { after } from '@/platform/after';

import { isFinal } from './ApiError';
import { atEachReturn } from './atEachReturn';
import { RetryTimer } from './RetryTimer';

const MOST_RETRIES = 5;
/** Even with the shortest random pauses, all attempts together take at least half a minute. */
const LONGEST_PAUSE = 32_000;

/**
 * For requests that nobody waits for. Repeats the request until an answer comes, with growing
 * pauses. It only gives up while the phone has a network. Without one it still goes on, since
 * phones may be wrong about this.
 */
export async function withRetries<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  const retryTimer = new RetryTimer(after, LONGEST_PAUSE);
  let failures = 0;
  const stopListening = atEachReturn(() => {
    failures = 0;
    retryTimer.retryNow();
  });
  try {
    for (;;) {
      try {
        return await request();
      } catch (error) {
        const isHopeless = failures >= MOST_RETRIES && onlineManager.isOnline();
        if (isFinal(error) || isHopeless) throw error;
        const pause = retryTimer.waitForRetry(failures);
        failures += 1;
        await pause;
      }
    }
  } finally {
    stopListening();
  }
}
