import { onlineManager } from '@tanstack/react-query';

import { after } from '@/platform/after';

import { isFinal } from './ApiError';
import { atEachReturn } from './atEachReturn';
import { growingPause } from './growingPause';

const MOST_RETRIES = 5;
/** Even with the shortest random pauses, all attempts together take at least half a minute. */
const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 32_000;

/**
 * For requests that nobody waits for. Repeats the request until an answer comes, with growing
 * pauses. It only gives up while the phone has a network. Without one it still goes on, since
 * phones may be wrong about this.
 */
export async function withRetries<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  let failures = 0;
  let endPause = () => {};
  const stopListening = atEachReturn(() => {
    failures = 0;
    endPause();
  });
  try {
    for (;;) {
      try {
        return await request();
      } catch (error) {
        const isHopeless = failures >= MOST_RETRIES && onlineManager.isOnline();
        if (isFinal(error) || isHopeless) throw error;
        const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
        failures += 1;
        await new Promise<void>((goOn) => {
          const callOff = after(pause, goOn);
          endPause = () => {
            callOff();
            goOn();
          };
        });
      }
    }
  } finally {
    stopListening();
  }
}
