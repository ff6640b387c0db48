import { type PageOptions, usePages } from './usePages';

type Options<Item, Cursor> = PageOptions<Item> & {
  /** `last` leads to the next page; the last page has none, or is empty. */
  fetchPage: (startAfter: Cursor | null) => Promise<{ items: Item[]; last?: Cursor | null }>;
};

/**
 * A paged list in which each page is requested with the cursor that the page before it ended with.
 */
export function useCursorPages<Item extends { id: string }, Cursor = unknown>({
  fetchPage,
  ...options
}: Options<Item, Cursor>) {
  return usePages<Item, Cursor | null>({
    ...options,
    first: null,
    async fetchPage(startAfter) {
      const { items, last } = await fetchPage(startAfter);
      return { items, next: items.length > 0 ? (last ?? undefined) : undefined };
    },
  });
}
