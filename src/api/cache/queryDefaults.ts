import type { DefaultOptions } from '@tanstack/react-query';

import { isRefusal, isRetired } from '../client/ApiError';

const MOST_RETRIES = 2;

/**
 * Repeating a refused request would be refused again. Only requests that got no answer are
 * repeated.
 */
const shouldRetry = (failures: number, error: Error) =>
  failures < MOST_RETRIES && !isRefusal(error) && !isRetired(error);

/**
 * Sends requests even when the device reports no network: then they fail, and the person is told
 * and can try again. TanStack Query would silently wait for the network instead.
 */
export const queryDefaults: DefaultOptions = {
  queries: { retry: shouldRetry, networkMode: 'always', refetchOnReconnect: true },
  mutations: { networkMode: 'always' },
};
