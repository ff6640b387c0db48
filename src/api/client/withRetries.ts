import { after } from '@/platform/after';

import { isFinal } from './ApiError';
import { growingPause } from './growingPause';

const MOST_RETRIES = 5;
/** Even with the shortest random pauses, all attempts together take at least half a minute. */
const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 32_000;

/**
 * For requests that nobody waits for. Repeats the request until an answer comes, with growing
 * pauses.
 */
export async function withRetries<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  for (let failures = 0; ; failures += 1) {
    try {
      return await request();
    } catch (error) {
      if (isFinal(error) || failures === MOST_RETRIES) throw error;
      const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
      await new Promise<void>((goOn) => after(pause, goOn));
    }
  }
}
