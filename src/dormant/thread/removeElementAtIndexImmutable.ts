export function removeElementAtIndexImmutable<Item>(list: readonly Item[], index: number): Item[] {
  if (!(index in list)) throw new Error('Index out of bounds');
  return list.toSpliced(index, 1);
}
