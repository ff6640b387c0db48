/** One sector of the wheel. Without rewards it is a miss. */
export type RouletteRule = { id: string; rewards?: { TICKET: number } };

/** Clockwise from the top. The service picks one by its place. */
export const rouletteItems: readonly RouletteRule[] = [1, 2, 3, 4, 5, 6, 7, 8].map((count) => ({
  id: `ticket-${count}ea`,
  rewards: { TICKET: count },
}));
