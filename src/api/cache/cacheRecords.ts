import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { changedAt } from './patchRecord';

type Fetched<Item> = {
  items: readonly Item[];
  /** When the request for the list was sent. Records that changed since then are kept. */
  askedAt: number;
  /** The key under which a record is cached by itself. */
  recordKey: (item: Item) => QueryKey;
};

/** Also caches each record of a list by itself, for rows that get only an id. */
export function cacheRecords<Item>(
  client: QueryClient,
  { items, askedAt, recordKey }: Fetched<Item>,
) {
  for (const item of items) {
    const queryKey = recordKey(item);
    if (changedAt(client, queryKey) < askedAt) client.setQueryData(queryKey, item);
  }
}
