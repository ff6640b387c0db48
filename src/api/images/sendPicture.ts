import { afterInFront } from '@/platform/frontTime';
import { isTimeout, withinLimit } from '@/platform/withinLimit';

import { Unconfirmed } from '../client/ApiError';
import { longWait } from '../client/longWaits';

/** What every picture gets, in milliseconds. */
const SHORTEST_LIMIT = 180_000;

/** In bytes a millisecond. */
const SLOWEST_LINE = 12;

/**
 * Gives a picture the time that it needs on a slow line. The person can stop it. Either way it fails as
 * `Unconfirmed`, since it may have been on its way all the time, and is not sent again.
 */
export async function sendPicture<Answer>(
  picture: Blob,
  send: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const limit = Math.max(SHORTEST_LIMIT, picture.size / SLOWEST_LINE);
  const waiting = longWait('picture');
  const afterLimitOrStop: typeof afterInFront = (milliseconds, run) => {
    waiting.stopped.catch(run);
    return afterInFront(milliseconds, run);
  };
  waiting.begin();
  try {
    return await withinLimit(send, limit, afterLimitOrStop);
  } catch (error) {
    if (!isTimeout(error)) throw error;
    throw new Unconfirmed(new Error('The picture was given up on its way'));
  } finally {
    waiting.end();
  }
}
