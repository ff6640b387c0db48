import type { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { isRefusal } from '../client/ApiError';
import type { UserPoint } from './contract';

type Listen = (listener: {
  uid: string;
  callback: (point: UserPoint) => void;
  started: () => void;
}) => { unsubscribe: () => void };

type Needs = {
  cache: QueryClient;
  uid: string;
  listen: Listen;
  after: (milliseconds: number, run: () => void) => () => void;
};

const QUIET = 1_000;
const NEXT_ATTEMPT = 10_000;

/** One subscription is enough for all who show the balance. */
const followed = new WeakMap<QueryClient, { uid: string; followers: number; end: () => void }>();

/**
 * Shows each balance as soon as it is told. Events may overtake one another, so once they have ended
 * the service is asked what is left.
 */
export function followUserPoint(needs: Needs): () => void {
  const { cache, uid } = needs;
  const known = followed.get(cache);
  const following = known?.uid === uid ? known : { uid, followers: 0, end: listenAndAsk(needs) };
  followed.set(cache, following);
  following.followers += 1;
  return () => {
    following.followers -= 1;
    if (following.followers > 0) return;
    following.end();
    if (followed.get(cache) === following) followed.delete(cache);
  };
}

function listenAndAsk({ cache, uid, listen, after }: Needs): () => void {
  const queryKey = queryKeys.listenedUserPoint(uid);
  let isOver = false;
  let callOff = () => {};
  const askAfter = (pause: number) => {
    callOff();
    callOff = after(pause, () => void ask());
  };
  const ask = async () => {
    // A first request under way would be joined, and may have been answered before the event.
    await cache.cancelQueries({ queryKey });
    try {
      await cache.refetchQueries({ queryKey }, { throwOnError: true });
    } catch (error) {
      if (!isOver && !isRefusal(error)) askAfter(NEXT_ATTEMPT);
    }
  };
  const listener = listen({
    uid,
    callback(point) {
      // An answer that is still on its way is older than this event.
      void cache.cancelQueries({ queryKey });
      cache.setQueryData(queryKey, point);
      cache.setQueryData(queryKeys.userPoint(uid), point);
      askAfter(QUIET);
    },
    started: () => void ask(),
  });
  return () => {
    isOver = true;
    callOff();
    listener.unsubscribe();
  };
}
