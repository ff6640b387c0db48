import { hashKey } from '@tanstack/react-query';

import { type PageOptions, type Pages, usePages } from './usePages';

type Options<Item, Cursor> = PageOptions<Item> & {
  /** `last` leads to the next page. The last page has none, or the one that it was asked for with. */
  fetchPage: (startAfter: Cursor | null) => Promise<{ items: Item[]; last?: Cursor | null }>;
};

/** How many pages are asked for until one has records. */
const MOST_EMPTY_PAGES = 10;

/**
 * A paged list in which each page is requested with the cursor that the page before it ended with.
 * A page can be empty, since its records are hidden or gone, and yet lead on.
 */
export const cursorPages = <Item extends { id: string }, Cursor = unknown>({
  fetchPage,
  ...options
}: Options<Item, Cursor>): Pages<Item, Cursor | null> => ({
  ...options,
  first: null,
  async fetchPage(startAfter) {
    let cursor = startAfter;
    for (let count = 1; ; count += 1) {
      const { items, last } = await fetchPage(cursor);
      const next = last == null || hashKey([last]) === hashKey([cursor]) ? undefined : last;
      if (items.length > 0) return { items, next };
      if (next === undefined || count === MOST_EMPTY_PAGES) return { items };
      cursor = next;
    }
  },
});

export const useCursorPages = <Item extends { id: string }, Cursor = unknown>(
  options: Options<Item, Cursor>,
) => usePages(cursorPages(options));
