/** One sector of the wheel. Without `rewards`, it wins nothing. */
export type RouletteRule = { id: string; rewards?: { TICKET: number } };

/** Clockwise from the top. The service picks a sector by its position. */
export const rouletteItems: readonly RouletteRule[] = [1, 2, 3, 4, 5, 6, 7, 8].map((count) => ({
  id: `ticket-${count}ea`,
  rewards: { TICKET: count },
}));
