import type { DefaultOptions } from '@tanstack/react-query';

import { isFinal, pauseToldBy } from '../client/ApiError';
import { growingPause } from '../client/growingPause';

const MOST_RETRIES = 2;
/**
 * In milliseconds. When a phone changes its network, it has no connection for about two seconds,
 * and these pauses bridge that time.
 */
const PAUSES = { first: 1_500, longest: 3_000 };

/** If the service wants a longer pause than this, the person reads about the failure instead. */
const LONGEST_WAIT = 3_000;

/**
 * Repeats a request only if it got no answer, since the service would refuse a refused one again.
 */
export const shouldRetry = (failures: number, error: Error) =>
  failures < MOST_RETRIES && !isFinal(error) && pauseToldBy(error) <= LONGEST_WAIT;

/**
 * Sends requests even if the device reports no network. Then they fail, and the person reads about
 * it and can try again. TanStack Query would wait for the network without a word.
 */
export const queryDefaults: DefaultOptions = {
  queries: {
    retry: shouldRetry,
    retryDelay: (failures, error) =>
      Math.max(growingPause(failures, PAUSES.first, PAUSES.longest), pauseToldBy(error)),
    // If a screen has no data yet, the app asks again at the time that the service has named.
    refetchInterval: ({ state: { data, error, errorUpdateCount } }) =>
      data === undefined && errorUpdateCount <= MOST_RETRIES && pauseToldBy(error),
    networkMode: 'always',
    refetchOnReconnect: true,
  },
  mutations: { networkMode: 'always' },
};
