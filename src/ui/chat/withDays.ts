/** The id stays the same when earlier records of that day are loaded. */
export type DayHeading = { id: string; day: number };

export const isDayHeading = (row: object): row is DayHeading => 'day' in row;

/**
 * Puts a heading above the records of each day, whichever come first. While older ones may still be
 * loaded above the oldest, its day gets no heading.
 */
export function withDays<Item extends { createdAt: number }>(
  items: readonly Item[],
  hasOlderAbove = false,
): (Item | DayHeading)[] {
  const rows: (Item | DayHeading)[] = [];
  const days = new Set<number>();
  let [start, end] = [Infinity, -Infinity];
  for (const item of items) {
    if (item.createdAt < start || item.createdAt >= end) {
      start = new Date(item.createdAt).setHours(0, 0, 0, 0);
      end = new Date(item.createdAt).setHours(24, 0, 0, 0);
      // Clocks differ a little, so around midnight a record can stand on the wrong side of another.
      const isNew = !days.has(start);
      days.add(start);
      if (isNew && (rows.length > 0 || !hasOlderAbove))
        rows.push({ id: `day-${start}`, day: item.createdAt });
    }
    rows.push(item);
  }
  return rows;
}
