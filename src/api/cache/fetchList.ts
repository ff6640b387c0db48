import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { cacheRecords } from './cacheRecords';

/** For a list that comes as a whole: also caches each record by itself, for rows that get ids. */
export async function fetchList<Item>(
  client: QueryClient,
  request: Promise<Item[]>,
  /** The key under which a record is cached by itself. */
  recordKey: (item: Item) => QueryKey,
) {
  const askedAt = Date.now();
  const items = await request;
  cacheRecords(client, { items, askedAt, recordKey });
  return items;
}
