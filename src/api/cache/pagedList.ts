import type { InfiniteData, Query, QueryClient, QueryKey } from '@tanstack/react-query';

/** The last page has no `next`; of a page that ends the list, `items` may be empty. */
export type ListPage<Item, Cursor> = { items: Item[]; next?: Cursor };

/** The cached form of a paged list, which `patchRecord` and `removeRecord` understand. */
export type PagedList<Item, Cursor> = InfiniteData<ListPage<Item, Cursor>, Cursor>;

type Source<Item, Cursor> = {
  queryKey: QueryKey;
  first: Cursor;
  fetchPage: (cursor: Cursor) => Promise<ListPage<Item, Cursor>>;
};

let requests = 0;

/** The request that brought the beginning of a list. */
const begunBy = new WeakMap<Query, number>();

/** Fetches a page, and tells whether a later request has brought the beginning meanwhile. */
export async function askForPage<Item, Cursor>(
  client: QueryClient,
  { queryKey, first, fetchPage }: Source<Item, Cursor>,
  cursor: Cursor,
) {
  const request = ++requests;
  const page = await fetchPage(cursor);
  const query = client.getQueryCache().find({ queryKey });
  const isOutdated = () => query !== undefined && (begunBy.get(query) ?? 0) > request;
  if (query && cursor === first && !isOutdated()) begunBy.set(query, request);
  return { page, isOutdated };
}

/**
 * Puts the first page, fetched again, in place of what it covers of a list that has been loaded
 * further. If the two share nothing, there is a gap between them, and the list begins anew.
 */
function withNewest<Item extends { id: string }, Cursor>(
  list: PagedList<Item, Cursor> | undefined,
  newest: ListPage<Item, Cursor>,
  first: Cursor,
): PagedList<Item, Cursor> {
  const fetched = new Set(newest.items.map(({ id }) => id));
  const known = [...new Set(list?.pages.flatMap(({ items }) => items.map(({ id }) => id)))];
  const covered = known.findLastIndex((id) => fetched.has(id)) + 1;
  if (!list || covered === 0) return { pages: [newest], pageParams: [first] };

  // What came twice, because new records had moved it, would be counted twice for the next page.
  const rest = new Set(known.slice(covered));
  const [head = newest, ...later] = list.pages.map((page) => ({
    ...page,
    items: page.items.filter(({ id }) => rest.delete(id)),
  }));
  return { ...list, pages: [{ ...head, items: [...newest.items, ...head.items] }, ...later] };
}

/** Brings the beginning of a list up to date, by one request however many pages are loaded. */
export async function loadNewest<Item extends { id: string }, Cursor>(
  client: QueryClient,
  source: Source<Item, Cursor>,
): Promise<void> {
  const { queryKey, first } = source;
  const { page, isOutdated } = await askForPage(client, source, first);
  // A page that is on its way would be added to the list as it was before.
  if (client.getQueryState(queryKey)?.fetchStatus === 'fetching') {
    await client.refetchQueries({ queryKey, exact: true }, { cancelRefetch: false });
  }
  if (isOutdated()) return;
  client.setQueryData<PagedList<Item, Cursor>>(queryKey, (list) => withNewest(list, page, first));
}
