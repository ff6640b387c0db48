/** A row that is being dragged, and the place where it would be dropped now. */
export type Drag = { from: number; to: number };

export function moveItem<Item>(items: readonly Item[], { from, to }: Drag): Item[] {
  const moved = [...items];
  moved.splice(to, 0, ...moved.splice(from, 1));
  return moved;
}

/** The place of a row while another one is dragged. The rows in between make space. */
export function placeDuring(drag: Drag | undefined, index: number): number {
  if (!drag) return index;
  const { from, to } = drag;
  if (index === from) return to;
  if (index > from && index <= to) return index - 1;
  if (index < from && index >= to) return index + 1;
  return index;
}
