import { replaceEqualDeep } from '@tanstack/react-query';

/**
 * An attempt without an answer may reach the service up to this many milliseconds after the app has
 * given it up.
 */
const LATEST_ARRIVAL = 60_000;
const TIME_FOR_ANSWER = 10_000;

type Attempt<Fields> = { fields: Fields; isMade: boolean; endedAt: number };

/** For an emptied or switched-off field, the service may send `null` or nothing. */
const isSame = (one: unknown, other: unknown) =>
  replaceEqualDeep(one || null, other || null) === (one || null);

const merged = <Fields extends object>(attempts: readonly Attempt<Fields>[]) =>
  Object.assign({}, ...attempts.map(({ fields }) => fields)) as Partial<Fields>;

/** The attempts of the last minute to change one record, with or without an answer. */
export class RecentAttempts<Fields extends object> {
  /** Oldest first. */
  private all: readonly Attempt<Fields>[] = [];

  add(fields: Fields, isMade: boolean) {
    this.forgetOld();
    this.all = [...this.all, { fields, isMade, endedAt: Date.now() }];
  }

  /**
   * The changes that the service has made since this time. An answer to a question of this time may
   * not contain them.
   */
  madeSince(askedAt: number): Partial<Fields> {
    this.forgetOld();
    return merged(this.all.filter(({ isMade, endedAt }) => isMade && endedAt >= askedAt));
  }

  /**
   * The fields that an older attempt has set back by arriving late, with their newer values. Each
   * is returned only once: if the old value comes again, somebody may have chosen it on another
   * phone.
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
   * The time for one more question about the record, since an attempt without an answer may have
   * arrived late and set back a newer value. The answer has to come before `takeUndone` forgets
   * that attempt.
   */
  lastQuestionAt(): number | undefined {
    const newest = merged(this.all);
    const doubt = this.all.findLast(
      ({ isMade, fields }) => !isMade && !isSame({ ...newest, ...fields }, newest),
    );
    return doubt && doubt.endedAt + LATEST_ARRIVAL - TIME_FOR_ANSWER;
  }

  /**
   * People put their clocks back, so an attempt that seems to be in the future counts as old, too.
   */
  private forgetOld() {
    const now = Date.now();
    this.all = this.all.filter(({ endedAt }) => Math.abs(now - endedAt) < LATEST_ARRIVAL);
  }
}
