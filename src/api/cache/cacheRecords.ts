import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { changedAt } from './patchRecord';

type Fetched<Item> = {
  items: readonly Item[];
  /** When the list was asked for. What changed since then is newer than the list. */
  askedAt: number;
  /** The key under which a record is cached by itself. */
  recordKey: (item: Item) => QueryKey;
};

/** Puts the records of a list under their own keys too, where rows that take ids find them. */
export function cacheRecords<Item>(
  client: QueryClient,
  { items, askedAt, recordKey }: Fetched<Item>,
) {
  for (const item of items) {
    const queryKey = recordKey(item);
    if (changedAt(client, queryKey) < askedAt) client.setQueryData(queryKey, item);
  }
}
