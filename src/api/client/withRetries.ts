import { after } from '@/platform/after';

import { isRefusal, SessionEnded } from './ApiError';

const MOST_RETRIES = 5;
const FIRST_PAUSE = 1_000;

/**
 * For what nobody waits for: repeats a request without an answer, each time after a pause that is twice
 * as long as the one before.
 */
export async function withRetries<Answer>(request: () => Promise<Answer>): Promise<Answer> {
  for (let failures = 0; ; failures += 1) {
    try {
      return await request();
    } catch (error) {
      const isOver = isRefusal(error) || error instanceof SessionEnded;
      if (isOver || failures === MOST_RETRIES) throw error;
      await new Promise<void>((goOn) => after(FIRST_PAUSE * 2 ** failures, goOn));
    }
  }
}
