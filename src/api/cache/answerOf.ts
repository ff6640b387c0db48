import type { UseQueryResult } from '@tanstack/react-query';

/**
 * For a press that comes before the answer: waits for it, so that nothing is sold that the person
 * has. Without an answer the service decides.
 */
export const answerOf = async <Data>({ data, refetch }: UseQueryResult<Data>) =>
  data ?? (await refetch({ cancelRefetch: false })).data;
