import { readRecords } from '../client/readRecords';

/**
 * The record that an event carries as JSON text. Undefined for anything else: nobody asked for it, so
 * nobody is there to be told of a mistake, and what is shown must stay.
 */
export function recordOfEvent<Item extends object>(
  payload: string | undefined,
  isProper: (record: Partial<Item>) => boolean,
): Item | undefined {
  try {
    const record = readRecords(payload ?? 'null') as Partial<Item> | null;
    if (record && isProper(record)) return record as Item;
  } catch {
    // Not even JSON.
  }
  console.warn('[Live] An event without a proper record');
  return undefined;
}
