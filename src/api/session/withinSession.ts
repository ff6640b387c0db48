import { SessionEnded } from '../client/ApiError';
import { atSessionEnd } from './endSession';

/**
 * For what the publisher does for a person, which may end much later. Fails as soon as their session
 * does: whoever is there then neither waits for it nor reads of it.
 */
export const withinSession = <Answer>(call: Promise<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    call.then(resolve, reject);
    atSessionEnd(() => reject(new SessionEnded('The session has ended')));
  });
