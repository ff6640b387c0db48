import type { DefaultOptions } from '@tanstack/react-query';

import { isRefusal, isRetired } from '../client/ApiError';

const MOST_RETRIES = 2;

/** A refusal stays one, whoever asks again; only what may have been lost on the way is tried again. */
const shouldRetry = (failures: number, error: Error) =>
  failures < MOST_RETRIES && !isRefusal(error) && !isRetired(error);

/**
 * Requests are sent whatever the device says of its network: a failure can be told and tried again,
 * while a request that waits for the network says nothing.
 */
export const queryDefaults: DefaultOptions = {
  queries: { retry: shouldRetry, networkMode: 'always', refetchOnReconnect: true },
  mutations: { networkMode: 'always' },
};
