import { after } from '@/platform/after';
import { frontTime } from '@/platform/frontTime';

import { isRefusal, SessionEnded } from '../client/ApiError';
import { waitForTurn } from '../client/longWaits';
import type { RequestOptions } from '../client/RouteRequest';
import { PATIENCE, untilAnswered } from '../client/untilAnswered';
import { withRetries } from '../client/withRetries';
import { RecentAttempts } from './RecentAttempts';

/** How to change a record. `Fields` are those that can be changed, all optional. */
export type ChangedRecord<Fields extends object> = {
  /** The record as it stands on the screen. */
  shown: () => Fields | undefined;
  /** Puts fields into every place where the record is cached. */
  show: (fields: Fields) => void;
  /** Sends them once, with these options. */
  send: (fields: Fields, options: RequestOptions) => Promise<unknown>;
  /**
   * Gives the record as the service has it: an older change may have arrived late and undone a newer
   * one. 'pushed' where live events tell of every change.
   */
  ask: (() => Promise<Fields>) | 'pushed';
};

/** `fields` are those that no newer change has taken over. */
type Change<Fields> = { fields: Fields };

const pick = <Fields extends object>(from: Fields, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [name, from[name as keyof Fields]])) as Fields;

const without = <Fields extends object>(fields: Fields, names: readonly string[]) =>
  pick(
    fields,
    Object.keys(fields).filter((name) => !names.includes(name)),
  );

const isEmpty = (fields: object) => Object.keys(fields).length === 0;

/**
 * What a person changes in one record: shown at once, and sent one after the other. The newest change
 * wins, on the screen and at the service.
 */
export class RecordChanges<Fields extends object> {
  /** The changes without an answer, oldest first. */
  private underWay: readonly Change<Fields>[] = [];
  /** The same fields as the service has them, as far as it has told. */
  private stored = {} as Fields;
  private readonly attempts = new RecentAttempts<Fields>();
  private lastAnswer: Promise<unknown> = Promise.resolve();
  private isForgotten = false;
  private callOffQuestion = () => {};

  constructor(private readonly record: ChangedRecord<Fields>) {}

  /**
   * Sends a change once those before it have ended, and again while no answer comes, for half a minute
   * from now. Ends well, too, when newer changes have taken over all of it.
   */
  make(fields: Fields): Promise<void> {
    const pressedAt = frontTime();
    const change = this.begin(fields);
    const earlier = this.lastAnswer;
    const answer = this.finish(
      change,
      waitForTurn(earlier).then(() => {
        const patience = PATIENCE - (frontTime() - pressedAt);
        return untilAnswered(({ limit }) => this.send(change, limit), patience);
      }),
    );
    // Whoever gives up a change that waits for its turn does not end those before it.
    this.lastAnswer = Promise.allSettled([earlier, answer]);
    return answer;
  }

  /** For what the service should know before the app is closed: waits for no other change. */
  mark(fields: Fields): Promise<void> {
    const change = this.begin(fields);
    return this.finish(
      change,
      withRetries(() => this.send(change)),
    );
  }

  /**
   * Puts the changes over a record that the service has told. An answer may be older than what was made
   * since its question, which was `askedAt`; an event is new.
   */
  receive<Told extends Fields>(record: Told, askedAt = Infinity): Told {
    const told = { ...record, ...this.attempts.madeSince(askedAt) };
    this.stored = { ...this.stored, ...pick<Fields>(told, Object.keys(this.stored)) };
    const undone = without(
      this.attempts.takeUndone(told) as Fields,
      Object.keys(this.withChanges({})),
    );
    if (!isEmpty(undone)) this.make(undone).catch(() => {});
    return this.withChanges(told);
  }

  /** After a sign-out nothing is sent or shown any more. */
  forget() {
    this.isForgotten = true;
    this.callOffQuestion();
  }

  private begin(fields: Fields): Change<Fields> {
    const names = Object.keys(fields);
    for (const older of this.underWay) older.fields = without(older.fields, names);
    this.stored = { ...pick(this.record.shown() ?? ({} as Fields), names), ...this.stored };
    const change = { fields };
    this.underWay = [...this.underWay, change];
    this.record.show(fields);
    return change;
  }

  /** Gives what the service has made. */
  private async send({ fields }: Change<Fields>, limit?: number): Promise<Fields> {
    if (this.isForgotten) throw new SessionEnded('The session has ended');
    if (isEmpty(fields)) return fields;
    try {
      await this.record.send(fields, { isRepeated: false, limit });
      this.attempts.add(fields, true);
      this.askOnceMore();
      return fields;
    } catch (error) {
      if (!isRefusal(error)) this.attempts.add(fields, false);
      throw error;
    }
  }

  /** An older attempt may arrive late while nobody opens the record. Then `receive` puts it right. */
  private askOnceMore() {
    const { ask } = this.record;
    const time = this.attempts.lastQuestionAt();
    if (ask === 'pushed' || !time) return;
    this.callOffQuestion();
    this.callOffQuestion = after(time - Date.now(), () => {
      const askedAt = Date.now();
      ask()
        .then((record) => this.receive(record, askedAt))
        .catch(() => {});
    });
  }

  private async finish(change: Change<Fields>, answer: Promise<Fields>) {
    try {
      const made = await answer;
      this.stored = { ...this.stored, ...made };
      this.leave(change);
    } catch (error) {
      this.leave(change);
      if (this.isForgotten) throw new SessionEnded('The session has ended', { cause: error });
      // Nobody waits any more for what newer changes have taken over.
      if (isEmpty(change.fields)) return;
      this.record.show(pick(this.withChanges(this.stored), Object.keys(change.fields)));
      throw error;
    } finally {
      if (this.underWay.length === 0) this.stored = {} as Fields;
    }
  }

  private leave(change: Change<Fields>) {
    this.underWay = this.underWay.filter((each) => each !== change);
  }

  private withChanges<Told extends object>(told: Told): Told {
    return Object.assign({}, told, ...this.underWay.map(({ fields }) => fields)) as Told;
  }
}
