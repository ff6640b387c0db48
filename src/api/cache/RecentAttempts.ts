import { replaceEqualDeep } from '@tanstack/react-query';

/** An attempt that was given up without an answer may still reach the service this much later. */
const LATEST_ARRIVAL = 60_000;
const TIME_FOR_ANSWER = 10_000;

type Attempt<Fields> = { fields: Fields; isMade: boolean; endedAt: number };

/** What was emptied or switched off may be told as missing, or as `null`. */
const isSame = (one: unknown, other: unknown) =>
  replaceEqualDeep(one || null, other || null) === (one || null);

const merged = <Fields extends object>(attempts: readonly Attempt<Fields>[]) =>
  Object.assign({}, ...attempts.map(({ fields }) => fields)) as Partial<Fields>;

/** What was sent in the last minute to change one record, with an answer or without. */
export class RecentAttempts<Fields extends object> {
  /** Oldest first. */
  private all: readonly Attempt<Fields>[] = [];

  add(fields: Fields, isMade: boolean) {
    this.forgetOld();
    this.all = [...this.all, { fields, isMade, endedAt: Date.now() }];
  }

  /** What an answer may not show yet that was asked for at this time. */
  madeSince(askedAt: number): Partial<Fields> {
    this.forgetOld();
    return merged(this.all.filter(({ isMade, endedAt }) => isMade && endedAt >= askedAt));
  }

  /**
   * The fields that an older attempt has set back by arriving late, with their newer values. They are
   * given once: if an old value comes again, another phone may mean it.
   */
  takeUndone(told: Fields): Partial<Fields> {
    this.forgetOld();
    const undone = Object.entries(merged(this.all)).filter(([key, newest]) => {
      const name = key as keyof Fields;
      const attempts = this.all.filter(({ fields }) => name in fields);
      const isOldValue = attempts.some(
        ({ isMade, fields }) => !isMade && isSame(fields[name], told[name]),
      );
      return attempts.at(-1)?.isMade && isOldValue && !isSame(newest, told[name]);
    });
    if (undone.length > 0) this.all = this.all.filter(({ isMade }) => isMade);
    return Object.fromEntries(undone) as Partial<Fields>;
  }

  /**
   * When to ask for the record once more: at the last moment at which an attempt with an older value,
   * given up without an answer, may have set back what was made since.
   */
  lastQuestionAt(): number | undefined {
    const newest = merged(this.all);
    const doubt = this.all.findLast(
      ({ isMade, fields }) => !isMade && !isSame({ ...newest, ...fields }, newest),
    );
    return doubt && doubt.endedAt + LATEST_ARRIVAL - TIME_FOR_ANSWER;
  }

  /** The phone's clock may have been put back since, so what seems to come later counts as old too. */
  private forgetOld() {
    const now = Date.now();
    this.all = this.all.filter(({ endedAt }) => Math.abs(now - endedAt) < LATEST_ARRIVAL);
  }
}
