import {
  hashKey,
  type Query,
  type QueryClient,
  type QueryKey,
  replaceEqualDeep,
} from '@tanstack/react-query';

export type Undo = () => void;

type Cached = Record<string, unknown>;
type Change = (record: Cached) => Cached | undefined;

const isObject = (data: unknown): data is Cached => typeof data === 'object' && data !== null;

const patchedAt = new WeakMap<Query, number>();

/** When the data under this key last changed, by an answer, a failure or a patch. */
export function changedAt(client: QueryClient, queryKey: QueryKey): number {
  // The cache's own `find` would hash the key of each query anew.
  const query = client.getQueryCache().get(hashKey(queryKey));
  if (!query) return 0;
  // An invalidated query is fetched again anyway, and that answer will be the newest.
  if (query.state.isInvalidated && query.state.data !== undefined) return Infinity;
  const { dataUpdatedAt, errorUpdatedAt } = query.state;
  const latest = Math.max(dataUpdatedAt, errorUpdatedAt, patchedAt.get(query) ?? 0);
  // The phone's clock was put back since, nobody knows how long ago.
  return latest > Date.now() ? 0 : latest;
}

/** Returns the same array when nothing in it changed, so that its rows are not rendered again. */
function changeList(list: readonly unknown[], id: string, change: Change): readonly unknown[] {
  const changed = list
    .map((each) => (isObject(each) && each.id === id ? change(each) : changeIn(each, id, change)))
    .filter((each) => each !== undefined);
  const isSame = changed.length === list.length && changed.every((each, at) => each === list[at]);
  return isSame ? list : changed;
}

/** Looks in a list, in an answer with `items`, and in the pages of a paged list. */
function changeIn(data: unknown, id: string, change: Change): unknown {
  if (Array.isArray(data)) return changeList(data, id, change);
  if (!isObject(data)) return data;
  for (const field of ['pages', 'items']) {
    const list = data[field];
    if (!Array.isArray(list)) continue;
    const changed = changeList(list, id, change);
    if (changed !== list) return { ...data, [field]: changed };
  }
  return data;
}

/**
 * Changes what is cached under all keys that begin with this one, without resetting its age: data
 * that was stale is still fetched again.
 */
function changeEntries(
  client: QueryClient,
  queryKey: QueryKey,
  change: (data: unknown) => unknown,
): Undo {
  const undos = client
    .getQueryCache()
    .findAll({ queryKey })
    .flatMap((query) => {
      const before = query.state.data;
      const after = change(before);
      if (after === before) return [];
      query.setState({ data: after });
      patchedAt.set(query, Date.now());
      // Undo only if nothing else has changed the entry since.
      return () => {
        if (query.state.data === after) query.setState({ data: before });
      };
    });
  return () => undos.forEach((undo) => undo());
}

const changeRecord = (data: unknown, id: string, change: Change) =>
  isObject(data) && data.id === id ? change(data) : changeIn(data, id, change);

/** Looks for a record under these keys: alone and in lists. */
export function findRecord<Item extends { id: string }>(
  client: QueryClient,
  queryKeys: readonly QueryKey[],
  id: string,
): Item | undefined {
  let found: Cached | undefined;
  const look: Change = (record) => (found = record);
  queryKeys.forEach((queryKey) =>
    client.getQueriesData({ queryKey }).forEach(([, data]) => changeRecord(data, id, look)),
  );
  return found as Item | undefined;
}

/** Puts changed fields into a record wherever it is cached under these keys: alone and in lists. */
export function patchRecord<Item extends { id: string }>(
  client: QueryClient,
  queryKey: QueryKey,
  id: string,
  fields: Partial<Item>,
): Undo {
  const change: Change = (record) => ({ ...record, ...fields });
  return changeEntries(client, queryKey, (data) => changeRecord(data, id, change));
}

/** Puts a record, as the service has told it, in the place of the one that is cached under these keys. */
export const replaceRecord = <Item extends { id: string }>(
  client: QueryClient,
  queryKey: QueryKey,
  told: Item,
): Undo =>
  changeEntries(client, queryKey, (data) =>
    changeRecord(data, told.id, (known) => replaceEqualDeep(known, told)),
  );

/**
 * Removes a record from all lists under these keys. Its own entry stays, for screens that still
 * show it.
 */
export function removeRecord(client: QueryClient, queryKey: QueryKey, id: string): Undo {
  return changeEntries(client, queryKey, (data) => changeIn(data, id, () => undefined));
}
