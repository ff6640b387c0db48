import { type QueryKey, useMutation } from '@tanstack/react-query';

import type { MutationMeta } from './mutationMeta';

/**
 * Makes the hook of a plain mutation: it sends, tells the person of a failure, and has everything
 * fetched again whose key begins with one of `staleKeys`. After a failure too, since a request
 * without an answer may have been carried out.
 */
export function mutationHook<Variables = void, Answer = unknown>(
  operation: (variables: Variables) => Promise<Answer>,
  staleKeys: (variables: Variables) => readonly QueryKey[] = () => [],
  meta?: MutationMeta,
) {
  return function usePlainMutation() {
    return useMutation({
      mutationFn: operation,
      meta,
      onSettled(_answer, _error, variables, _started, { client }) {
        for (const queryKey of staleKeys(variables)) void client.invalidateQueries({ queryKey });
      },
    });
  };
}
