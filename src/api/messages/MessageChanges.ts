import type { QueryClient } from '@tanstack/react-query';

import type { ChatbotMessage, ChatbotMessageUpdate } from './contract';

type Fields = ChatbotMessageUpdate;

const namesOf = (fields: Fields) => Object.keys(fields) as (keyof Fields)[];

const pick = (from: Fields, names: readonly (keyof Fields)[]): Fields =>
  Object.fromEntries(names.map((name) => [name, from[name]]));

/**
 * What a person has changed in one message and the service may not have changed yet. The newest
 * change wins, there and on the screen.
 */
class MessageChanges {
  /** The changed fields as the service has them, as far as it has told. */
  private stored: Fields = {};
  /** Oldest first. */
  private underWay: readonly Fields[] = [];
  private lastAnswer: Promise<unknown> = Promise.resolve();

  /** `shown` is the message as it stands on the screen before the change. */
  begin(fields: Fields, shown: Fields) {
    this.stored = { ...pick(shown, namesOf(fields)), ...this.stored };
    this.underWay = [...this.underWay, fields];
  }

  /** Gives the fields as they are to be shown from now on. */
  end(fields: Fields, isMade: boolean): Fields {
    this.underWay = this.underWay.filter((each) => each !== fields);
    if (isMade) this.stored = { ...this.stored, ...fields };
    return pick(this.cover(this.stored), namesOf(fields));
  }

  /** Each change is sent once the one before it has its answer. */
  sendInTurn<Answer>(send: () => Promise<Answer>): Promise<Answer> {
    const answer = this.lastAnswer.then(send);
    this.lastAnswer = answer.catch(() => undefined);
    return answer;
  }

  /** Puts the changes over a message that the service has just told. */
  receive<Message extends ChatbotMessage>(message: Message): Message {
    this.stored = { ...this.stored, ...pick(message, namesOf(this.stored)) };
    return this.cover(message);
  }

  private cover<Record extends Fields>(record: Record): Record {
    return Object.assign({}, record, ...this.underWay) as Record;
  }

  get isSettled() {
    return this.underWay.length === 0;
  }
}

const messages = new WeakMap<QueryClient, Map<string, MessageChanges>>();

/** The changes of a message that are under way, if there are any. */
export const changesUnderWay = (cache: QueryClient, messageId: string) =>
  messages.get(cache)?.get(messageId);

/** Registers a change. The returned function ends it and gives the fields as they are to be shown. */
export function startChange(cache: QueryClient, messageId: string, fields: Fields, shown: Fields) {
  const changed = messages.get(cache) ?? new Map<string, MessageChanges>();
  const changes = changed.get(messageId) ?? new MessageChanges();
  messages.set(cache, changed);
  changed.set(messageId, changes);
  changes.begin(fields, shown);
  return (isMade: boolean): Fields => {
    const next = changes.end(fields, isMade);
    if (changes.isSettled) changed.delete(messageId);
    return next;
  };
}
