import {
  matchQuery,
  type Query,
  type QueryClient,
  type QueryKey,
  useMutation,
} from '@tanstack/react-query';

import type { MutationMeta } from '@/api/cache/mutationMeta';
import type { Undo } from '@/api/cache/patchRecord';

type Options<Variables, Answer> = {
  mutationFn: (variables: Variables) => Promise<Answer>;
  /** The change touches all entries whose keys begin with one of these. */
  queryKeys: readonly QueryKey[] | ((variables: Variables) => readonly QueryKey[]);
  /** Changes the cache, and returns a function that undoes this, as `patchRecord` does. */
  change: (client: QueryClient, variables: Variables) => Undo;
  /** Other data that the service changes with it. It is fetched again. */
  staleKeys?: (variables: Variables) => readonly QueryKey[];
  /** The mutation waits for the returned promise. */
  onSuccess?: (answer: Answer, variables: Variables) => unknown;
  meta?: MutationMeta;
};

type Shown = { change: () => Undo; undo: Undo };

/** The changes in the cache that the service has not confirmed yet, oldest first. */
const shown = new Set<Shown>();

/** Undoes all changes, newest first, and makes them again, except for a refused one. */
function showAnew(refused?: Shown) {
  [...shown].reverse().forEach(({ undo }) => undo());
  if (refused) shown.delete(refused);
  for (const each of shown) each.undo = each.change();
}

/**
 * Puts a change into the cache, and does so again after each fetch of a touched entry: until the
 * service has made the change, its answers have the old state.
 */
function keepInSight(
  client: QueryClient,
  change: () => Undo,
  isTouched: (query: Query) => boolean,
) {
  const own = { change, undo: change() };
  shown.add(own);
  const stopListening = client.getQueryCache().subscribe((event) => {
    const isAnswer =
      event.type === 'updated' && event.action.type === 'success' && !event.action.manual;
    if (isAnswer && isTouched(event.query)) showAnew();
  });
  return {
    confirm() {
      stopListening();
      shown.delete(own);
    },
    takeBack() {
      stopListening();
      showAnew(own);
    },
  };
}

/**
 * Shows a change at once, and sends it. After a failure, the change is undone, and the caller gets
 * the error. Everything that was fetched meanwhile is fetched again, since nobody knows whether it
 * already contains the change. To change fields of a record, use `changedRecords` instead.
 */
export function useOptimisticMutation<Variables, Answer = unknown>({
  mutationFn,
  queryKeys,
  change,
  staleKeys,
  onSuccess,
  meta,
}: Options<Variables, Answer>) {
  const keysOf = (variables: Variables) =>
    typeof queryKeys === 'function' ? queryKeys(variables) : queryKeys;
  const touched = (client: QueryClient, variables: Variables) =>
    keysOf(variables).flatMap((queryKey) => client.getQueryCache().findAll({ queryKey }));

  return useMutation({
    mutationFn,
    meta,
    onMutate(variables: Variables, { client }) {
      const inSight = keepInSight(
        client,
        () => change(client, variables),
        (query) => keysOf(variables).some((queryKey) => matchQuery({ queryKey }, query)),
      );
      return { ...inSight, startedAt: Date.now() };
    },
    async onSuccess(answer, variables, { confirm }, { client }) {
      confirm();
      for (const queryKey of staleKeys?.(variables) ?? []) {
        void client.invalidateQueries({ queryKey, refetchType: 'none' });
      }
      await onSuccess?.(answer, variables);
    },
    onError(_error, variables, started, { client }) {
      started?.takeBack();
      touched(client, variables).forEach((query) => query.invalidate());
    },
    onSettled(_answer, _error, variables, started, { client }) {
      const startedAt = started?.startedAt ?? 0;
      touched(client, variables)
        .filter(({ state }) => state.dataUpdatedAt >= startedAt || state.fetchStatus === 'fetching')
        .forEach((query) => query.invalidate());
      void client.refetchQueries({
        type: 'active',
        // Failed queries are invalid, too, but they have no data that the change could have made
        // wrong.
        predicate: ({ state }) => state.isInvalidated && state.data !== undefined,
      });
    },
  });
}
