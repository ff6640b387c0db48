import { type PageOptions, usePages } from './usePages';

type Options<Item> = PageOptions<Item> & {
  /** The offset of the first page, 0 unless given. */
  from?: number;
  fetchPage: (from: number) => Promise<Item[]>;
  /** Whether the service still counts a listed record as one of the list. All, unless given. */
  isCounted?: (item: Item) => boolean;
};

/**
 * A paged list whose pages are asked for by the number of records before them. Those are counted
 * when the next page is asked for, since a record that was deleted meanwhile moves all after it up.
 */
export function useOffsetPages<Item extends { id: string }>({
  from: first = 0,
  fetchPage,
  isCounted = () => true,
  ...options
}: Options<Item>) {
  return usePages<Item, number>({
    ...options,
    first,
    async fetchPage(from) {
      const items = await fetchPage(from);
      return { items, next: items.length > 0 ? from + items.length : undefined };
    },
    resume: (pages) => first + pages.flatMap(({ items }) => items).filter(isCounted).length,
  });
}
