import { type PageOptions, usePages } from './usePages';

type Options<Item> = PageOptions & {
  /** The offset of the first page, 0 unless given. */
  from?: number;
  fetchPage: (from: number) => Promise<Item[]>;
};

/** A paged list whose pages are asked for by the number of records before them. */
export function useOffsetPages<Item extends { id: string }>({
  from: first = 0,
  fetchPage,
  ...options
}: Options<Item>) {
  return usePages<Item, number>({
    ...options,
    first,
    async fetchPage(from) {
      const items = await fetchPage(from);
      return { items, next: from + items.length };
    },
  });
}
