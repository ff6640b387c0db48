import {
  hashKey,
  type InfiniteData,
  keepPreviousData,
  type Query,
  type QueryKey,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { cacheRecords } from './cacheRecords';

/** The last page has no `next`; of a page that ends the list, `items` may be empty. */
export type ListPage<Item, Cursor> = { items: Item[]; next?: Cursor };

/** How a paged list lies in the cache; `patchRecord` and `removeRecord` find their way in it. */
export type PagedList<Item, Cursor> = InfiniteData<ListPage<Item, Cursor>, Cursor>;

export type PageOptions<Item> = {
  queryKey: QueryKey;
  enabled?: boolean;
  staleTime?: number;
  /** While a new key loads, the list of the key before it stays on show. */
  keepsPrevious?: boolean;
  /** The key under which a record is cached by itself: each page puts its records there too. */
  recordKey?: (item: Item) => QueryKey;
};

type Options<Item, Cursor> = PageOptions<Item> & {
  first: Cursor;
  fetchPage: (cursor: Cursor) => Promise<ListPage<Item, Cursor>>;
  /** Where the next page begins, if that follows from what is still listed. */
  resume?: (pages: ListPage<Item, Cursor>[]) => Cursor;
};

/** Records move between pages while a person scrolls; each is listed once, where it came first. */
function listed<Item extends { id: string }, Cursor>({ pages }: PagedList<Item, Cursor>): Item[] {
  const byId = new Map<string, Item>();
  for (const item of pages.flatMap(({ items }) => items)) {
    if (!byId.has(item.id)) byId.set(item.id, item);
  }
  return [...byId.values()];
}

/**
 * Fetching a paged list again asks for each of its loaded pages. Whoever opens it anew looks at its
 * beginning, so only that is kept.
 */
function dropLaterPages(query: Query<PagedList<unknown, unknown>> | undefined) {
  const list = query?.state.data;
  if (!list || list.pages.length < 2) return;
  query.setState({
    data: { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) },
  });
}

/** A list that loads as it is scrolled. */
export function usePages<Item extends { id: string }, Cursor>({
  queryKey,
  first,
  fetchPage,
  resume,
  recordKey,
  keepsPrevious,
  ...options
}: Options<Item, Cursor>) {
  const queryClient = useQueryClient();
  const findQuery = () =>
    queryClient.getQueryCache().find<PagedList<unknown, unknown>>({ queryKey });

  const open = useEffectEvent(() => {
    const query = findQuery();
    const isOpenElsewhere = (query?.getObserversCount() ?? 0) > 0;
    if (!isOpenElsewhere && query?.isStaleByTime(options.staleTime)) dropLaterPages(query);
  });
  // Effects run in their order: this one comes before the query asks anew for what is stale.
  const list = hashKey(queryKey);
  useEffect(() => open(), [list]);

  async function fetchAndCache(cursor: Cursor) {
    const askedAt = Date.now();
    const page = await fetchPage(cursor);
    if (recordKey) cacheRecords(queryClient, { items: page.items, askedAt, recordKey });
    return page;
  }

  const query = useInfiniteQuery({
    ...options,
    queryKey,
    queryFn: ({ pageParam }) => fetchAndCache(pageParam as Cursor),
    initialPageParam: first,
    getNextPageParam: ({ next }: ListPage<Item, Cursor>, pages) =>
      next === undefined ? undefined : (resume?.(pages) ?? next),
    select: listed<Item, Cursor>,
    placeholderData: keepsPrevious ? keepPreviousData : undefined,
  });

  async function loadMore() {
    if (!query.hasNextPage) return;
    // A refresh under way asks for the same pages: it comes first, and only then the next page.
    if (query.isRefetching) await query.refetch({ cancelRefetch: false });
    await query.fetchNextPage({ cancelRefetch: false });
  }

  /** Starts anew with the first page, however many were loaded. */
  async function refresh() {
    dropLaterPages(findQuery());
    return query.refetch();
  }

  return {
    items: query.data,
    error: query.error,
    isPending: query.isPending,
    hasNextPage: query.hasNextPage,
    isFetchingNextPage: query.isFetchingNextPage,
    loadMore,
    refresh,
  };
}
