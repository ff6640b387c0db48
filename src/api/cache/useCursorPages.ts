import { type PageOptions, type Pages, usePages } from './usePages';

type Options<Item, Cursor> = PageOptions<Item> & {
  /** `last` leads to the next page; the last page has none, or is empty. */
  fetchPage: (startAfter: Cursor | null) => Promise<{ items: Item[]; last?: Cursor | null }>;
};

/**
 * A paged list in which each page is requested with the cursor that the page before it ended with.
 */
export const cursorPages = <Item extends { id: string }, Cursor = unknown>({
  fetchPage,
  ...options
}: Options<Item, Cursor>): Pages<Item, Cursor | null> => ({
  ...options,
  first: null,
  async fetchPage(startAfter) {
    const { items, last } = await fetchPage(startAfter);
    return { items, next: items.length > 0 ? (last ?? undefined) : undefined };
  },
});

export const useCursorPages = <Item extends { id: string }, Cursor = unknown>(
  options: Options<Item, Cursor>,
) => usePages(cursorPages(options));
