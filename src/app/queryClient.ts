import { QueryClient } from '@tanstack/react-query';

import { ApiError } from '@/api/client/ApiError';

const MOST_RETRIES = 2;

/** An answer is final, whatever it says; only a request without an answer is tried again. */
const shouldRetry = (failures: number, error: Error) =>
  failures < MOST_RETRIES &&
  !(error instanceof ApiError) &&
  !error.message.endsWith('Firebase API deprecated');

export const queryClient = new QueryClient({ defaultOptions: { queries: { retry: shouldRetry } } });
