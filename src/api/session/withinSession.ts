import { SessionEnded } from '../client/ApiError';
import { atSessionEnd } from './endSession';

/**
 * For what may end much later than the person's session, such as calls of the publisher's SDK. Fails as
 * soon as the session ends: whoever is there then neither waits for it nor reads of it.
 */
export const withinSession = <Answer>(call: Promise<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    call.then(resolve, reject);
    atSessionEnd(() => reject(new SessionEnded('The session has ended')));
  });
