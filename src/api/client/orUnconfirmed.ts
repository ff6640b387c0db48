import { onlineManager } from '@tanstack/react-query';

import { isRefusal, SessionEnded, Unconfirmed } from './ApiError';

/**
 * Asks once for a change that the caller looks for later. Without an answer nobody knows yet whether it
 * was made, unless there was no connection to begin with.
 */
export async function orUnconfirmed<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const isOffline = !onlineManager.isOnline();
  try {
    return await ask();
  } catch (error) {
    const isKnown = isOffline || isRefusal(error) || error instanceof SessionEnded;
    throw isKnown ? error : new Unconfirmed(error);
  }
}
