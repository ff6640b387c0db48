function pick<Fields extends object>(from: Fields, names: readonly string[]): Fields {
  return Object.fromEntries(names.map((name) => [name, from[name as keyof Fields]])) as Fields;
}

/**
 * What a person has changed in one record and the service may not have changed yet. The newest
 * change wins, there and on the screen. `Fields` are those that can be changed, all optional.
 */
export class RecordChanges<Fields extends object> {
  /** The changed fields as the service has them, as far as it has told. */
  private stored = {} as Fields;
  /** Oldest first. */
  private underWay: readonly Fields[] = [];
  private lastAnswer: Promise<unknown> = Promise.resolve();

  /** `shown` is the record as it stands on the screen before the change. */
  begin(fields: Fields, shown: Fields) {
    this.stored = { ...pick(shown, Object.keys(fields)), ...this.stored };
    this.underWay = [...this.underWay, fields];
  }

  /** Gives the fields as they are to be shown from now on. */
  end(fields: Fields, isMade: boolean): Fields {
    this.underWay = this.underWay.filter((each) => each !== fields);
    if (isMade) this.stored = { ...this.stored, ...fields };
    const next = pick(this.cover(this.stored), Object.keys(fields));
    if (this.isSettled) this.stored = {} as Fields;
    return next;
  }

  /** Each change is sent once the one before it has its answer. */
  sendInTurn<Answer>(send: () => Promise<Answer>): Promise<Answer> {
    const answer = this.lastAnswer.then(send);
    this.lastAnswer = answer.catch(() => undefined);
    return answer;
  }

  /** Puts the changes over a record that the service has just told. */
  receive<Told extends Fields>(record: Told): Told {
    this.stored = { ...this.stored, ...pick<Fields>(record, Object.keys(this.stored)) };
    return this.cover(record);
  }

  private cover<Covered extends Fields>(record: Covered): Covered {
    return Object.assign({}, record, ...this.underWay) as Covered;
  }

  get isSettled() {
    return this.underWay.length === 0;
  }
}
