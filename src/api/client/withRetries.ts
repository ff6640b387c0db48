import { after } from '@/platform/after';

import { isRefusal, SessionEnded } from './ApiError';
import { growingPause } from './growingPause';

const MOST_RETRIES = 5;
/** All pauses together last half a minute at least, whatever chance takes of them. */
const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 32_000;

/** For what nobody waits for: repeats a request without an answer, each time after a longer pause. */
export async function withRetries<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  for (let failures = 0; ; failures += 1) {
    try {
      return await request();
    } catch (error) {
      const isOver = isRefusal(error) || error instanceof SessionEnded;
      if (isOver || failures === MOST_RETRIES) throw error;
      const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
      await new Promise<void>((goOn) => after(pause, goOn));
    }
  }
}
