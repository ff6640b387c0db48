/**
 * What is picked after a press, in the order of picking. With `max` values picked already, the
 * oldest makes room; 0 is no limit.
 */
export function togglePicked(picked: readonly string[], value: string, max = 0): string[] {
  if (picked.includes(value)) return picked.filter((each) => each !== value);
  const isFull = max > 0 && picked.length >= max;
  return [...picked.slice(isFull ? 1 : 0), value];
}

/** Stands for every value, and so never beside one. */
export const ALL = 'ALL';

export function toggleOption(picked: readonly string[], value: string, max?: number): string[] {
  if (value === ALL) return [ALL];
  return togglePicked(picked.includes(ALL) ? [] : picked, value, max);
}
