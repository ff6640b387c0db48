export const INTIMACY_LEVELS = [1, 2, 3, 4, 5] as const;
export type IntimacyLevel = (typeof INTIMACY_LEVELS)[number];

export const HIGHEST_LEVEL = 5;

/** A thread without a level is at the first. Levels that a newer service may add count as the highest. */
export const toIntimacyLevel = (level: number | null | undefined): IntimacyLevel =>
  INTIMACY_LEVELS.findLast((each) => each <= (level ?? 0)) ?? 1;

export const nameKey = (level: IntimacyLevel) => `readable_intimacy_${level}` as const;
