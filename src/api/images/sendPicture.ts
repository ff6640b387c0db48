import { afterInFront } from '@/platform/frontTime';

import { longWait } from '../client/longWaits';

/** What every picture gets, in milliseconds. */
const SHORTEST_LIMIT = 180_000;

/** In bytes a millisecond. */
const SLOWEST_LINE = 12;

/**
 * Gives a picture the time that it needs on a slow line. When that is over, or the person stops it, it fails
 * as `Unconfirmed`, and is not sent again: it may have been on its way all the time.
 */
export async function sendPicture<Answer>(
  picture: Blob,
  send: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  const limit = Math.max(SHORTEST_LIMIT, picture.size / SLOWEST_LINE);
  const waiting = longWait('picture');
  const request = new AbortController();
  waiting.stopped.catch(() => request.abort());
  const callOff = afterInFront(limit, waiting.stop);
  waiting.begin();
  try {
    return await Promise.race([waiting.stopped, send(request.signal)]);
  } finally {
    callOff();
    waiting.end();
  }
}
