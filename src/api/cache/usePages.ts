import {
  type InfiniteData,
  keepPreviousData,
  type QueryKey,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';

export type ListPage<Item, Cursor> = { items: Item[]; next?: Cursor };

/** How a paged list lies in the cache; `patchRecord` and `removeRecord` find their way in it. */
export type PagedList<Item, Cursor> = InfiniteData<ListPage<Item, Cursor>, Cursor>;

export type PageOptions = {
  queryKey: QueryKey;
  enabled?: boolean;
  staleTime?: number;
  /** While a new key loads, the list of the key before it stays on show. */
  keepsPrevious?: boolean;
};

type Options<Item, Cursor> = PageOptions & {
  first: Cursor;
  fetchPage: (cursor: Cursor) => Promise<ListPage<Item, Cursor>>;
};

/** Records move between pages while a person scrolls; each is listed once, where it came first. */
function listed<Item extends { id: string }, Cursor>({ pages }: PagedList<Item, Cursor>): Item[] {
  const byId = new Map<string, Item>();
  for (const item of pages.flatMap(({ items }) => items)) {
    if (!byId.has(item.id)) byId.set(item.id, item);
  }
  return [...byId.values()];
}

/** A list that loads as it is scrolled. An empty page is its end. */
export function usePages<Item extends { id: string }, Cursor>({
  queryKey,
  first,
  fetchPage,
  keepsPrevious,
  ...options
}: Options<Item, Cursor>) {
  const queryClient = useQueryClient();
  const query = useInfiniteQuery({
    ...options,
    queryKey,
    queryFn: ({ pageParam }) => fetchPage(pageParam as Cursor),
    initialPageParam: first,
    getNextPageParam: ({ items, next }: ListPage<Item, Cursor>) =>
      items.length > 0 ? next : undefined,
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
    queryClient.setQueryData<PagedList<Item, Cursor>>(
      queryKey,
      (list) => list && { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) },
    );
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
