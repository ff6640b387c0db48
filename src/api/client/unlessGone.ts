import { after } from '@/platform/after';

import { getAuthUserId } from '../session/authState';
import { getUser } from '../users/requests';
import { ApiError, EmptyAnswer } from './ApiError';
import { withId } from './withId';

const QUESTIONS = 3;
const PAUSE = 1_500;

/**
 * Asks for a record that may be gone. The service may say so by an empty answer, but a gateway gives
 * such answers as well. So it counts only if nothing else comes for three seconds, while the service
 * does tell the person's own record. Then this fails as if it had said that the record does not exist.
 *
 * Not for the person's own record: whose is gone is signed out.
 */
export async function unlessGone<Item extends { id: string }>(
  ask: () => Promise<Item>,
): Promise<Item> {
  for (let question = 1; ; question += 1) {
    try {
      return withId(await ask());
    } catch (error) {
      if (!(error instanceof EmptyAnswer)) throw error;
      await getUser({ id: getAuthUserId() }).catch(() => {
        throw error;
      });
      if (question === QUESTIONS) throw new ApiError('NOT_FOUND', 404);
    }
    await new Promise<void>((goOn) => after(PAUSE, goOn));
  }
}
