import { type DefaultOptions, type Query, QueryCache } from '@tanstack/react-query';

import { after } from '@/platform/after';

import { isRefusal, isRetired, pauseToldBy } from '../client/ApiError';
import { growingPause } from '../client/growingPause';

const MOST_RETRIES = 2;
const PAUSES = { first: 1_000, longest: 2_000 };

/**
 * Repeating a refused request would be refused again. Only requests that got no answer are
 * repeated, and not at once if the service has said when.
 */
export const shouldRetry = (failures: number, error: Error) =>
  failures < MOST_RETRIES && !isRefusal(error) && !isRetired(error) && !pauseToldBy(error);

/**
 * Sends requests even when the device reports no network: then they fail, and the person is told
 * and can try again. TanStack Query would silently wait for the network instead.
 */
export const queryDefaults: DefaultOptions = {
  queries: {
    retry: shouldRetry,
    retryDelay: (failures) => growingPause(failures, PAUSES.first, PAUSES.longest),
    networkMode: 'always',
    refetchOnReconnect: true,
  },
  mutations: { networkMode: 'always' },
};

/**
 * Where the service has said when it wants to be asked again, the person reads of the failure at once,
 * and what is still on show then is repeated.
 */
export function newQueryCache() {
  const repeats = new WeakMap<Query<unknown, unknown>, number>();
  return new QueryCache({
    onSuccess: (_data, query) => void repeats.delete(query),
    onError(error, query) {
      const pause = pauseToldBy(error);
      const count = repeats.get(query) ?? 0;
      if (!pause || query.options.retry === false || count === MOST_RETRIES) {
        repeats.delete(query);
        return;
      }
      repeats.set(query, count + 1);
      after(pause, () => {
        if (query.isActive() && query.state.error === error) query.fetch().catch(() => {});
      });
    },
  });
}
