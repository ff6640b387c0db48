import type { DefaultOptions } from '@tanstack/react-query';

import { isRefusal, isRetired, pauseToldBy } from '../client/ApiError';
import { growingPause } from '../client/growingPause';

const MOST_RETRIES = 2;
/** A phone that changes its network has no line for two seconds or so, and nobody should read of it. */
const PAUSES = { first: 1_500, longest: 3_000 };

/** Where the service wants to be left alone for longer, the person rather reads of the failure. */
const LONGEST_WAIT = 3_000;

/**
 * Repeating a refused request would be refused again. Only requests that got no answer are
 * repeated.
 */
export const shouldRetry = (failures: number, error: Error) =>
  failures < MOST_RETRIES &&
  !isRefusal(error) &&
  !isRetired(error) &&
  pauseToldBy(error) <= LONGEST_WAIT;

/**
 * Sends requests even when the device reports no network: then they fail, and the person is told
 * and can try again. TanStack Query would silently wait for the network instead.
 */
export const queryDefaults: DefaultOptions = {
  queries: {
    retry: shouldRetry,
    retryDelay: (failures, error) =>
      Math.max(growingPause(failures, PAUSES.first, PAUSES.longest), pauseToldBy(error)),
    // What a screen still lacks is asked for again when the service has said.
    refetchInterval: ({ state: { data, error, errorUpdateCount } }) =>
      data === undefined && errorUpdateCount <= MOST_RETRIES && pauseToldBy(error),
    networkMode: 'always',
    refetchOnReconnect: true,
  },
  mutations: { networkMode: 'always' },
};
