import { afterInFront } from '@/platform/frontTime';
import { isTimeout, withinLimit } from '@/platform/withinLimit';

import { longWait } from '../client/longWaits';

/** What every picture gets, in milliseconds. */
const SHORTEST_LIMIT = 180_000;

/** In bytes a millisecond. */
const SLOWEST_LINE = 12;

/**
 * Its time was up, or the person has stopped it. It may have been on its way all the time, so this is
 * no lack of a connection.
 */
export class GivenUp extends Error {}

/** Gives a picture the time that it needs on a slow line. The person can stop it. */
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
    throw isTimeout(error) ? new GivenUp('The picture was given up on its way') : error;
  } finally {
    waiting.end();
  }
}
