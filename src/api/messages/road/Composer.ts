import type { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../../cache/queryKeys';
import { isRefusal } from '../../client/ApiError';
import type { NewChatbotMessage } from '../contract';
import { upsertMessage } from '../patch';
import { holdsText, joinTexts, withoutText } from './composerText';
import type { Delivery } from './Delivery';
import { type Kept, type Outgoing, Seat } from './Seat';
import type { World } from './World';

/** How a message is to be answered; its words are the composer's. */
export type MessageTerms = Omit<NewChatbotMessage, 'id' | 'message' | 'chatbotThreadId' | 'type'>;

/**
 * What a person writes in one room, from the first letter until the service has it. A text is always
 * at one of three places: in the composer, on its way, or at the service.
 */
export class Composer {
  private text = '';
  private outgoing: readonly Outgoing[] = [];
  private users = 0;
  private seat?: Seat;
  private opening?: Promise<void>;
  private closing?: Promise<void>;
  private readonly listeners = new Set<() => void>();

  constructor(
    private readonly threadId: string,
    private readonly cache: QueryClient,
    private readonly world: World,
    private readonly delivery: Delivery,
  ) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getText = () => this.text;

  /** True until it is certain what became of the last message. */
  readonly getIsSending = () => this.outgoing.some(({ isReturned }) => !isReturned);

  /** The room is open. What was left here before, also by an app that was killed, comes back. */
  use(): () => void {
    this.users += 1;
    this.opening ??= this.open();
    return () => {
      this.users -= 1;
      this.closeIfDone();
    };
  }

  write(text: string) {
    // A text that was changed is a new one, whatever becomes of the old.
    const outgoing = this.outgoing.filter((each) => !each.isReturned || holdsText(text, each.text));
    this.change({ text, outgoing });
  }

  /** Resolves when the service has the message; rejects when its text is back. */
  async send(terms: MessageTerms): Promise<void> {
    const { text } = this;
    if (!text.trim() || this.getIsSending()) return;
    // The first attempt may yet arrive. Under one id the service takes only one of them.
    const earlier = this.outgoing.find((each) => each.isReturned && each.text === text);
    const message = {
      ...terms,
      id: earlier?.id ?? `${this.threadId}_${this.world.newId()}`,
      message: text,
      chatbotThreadId: this.threadId,
      type: 'user' as const,
    };
    const entry = { id: message.id, text, createdAt: this.delivery.show(message) };
    this.change({ text: '', outgoing: [entry] });
    // From here on the app may be killed: what is stored tells what to ask for.
    await this.opening;
    await this.seat?.keep({ text: this.text, outgoing: this.outgoing });
    try {
      await this.delivery.deliver(message);
      this.settle(entry);
    } catch (error) {
      // It came back live: the service took it, whatever it answered.
      if (!this.outgoing.includes(entry)) return;
      // A refusal speaks of this attempt alone.
      this.giveBack(entry, !isRefusal(error) || earlier !== undefined);
      throw error;
    } finally {
      this.closeIfDone();
    }
  }

  /** The service told of messages; ours may be among them. */
  hear(ids: readonly string[]) {
    this.outgoing.filter(({ id }) => ids.includes(id)).forEach((each) => this.settle(each));
    this.closeIfDone();
  }

  forget() {
    this.text = '';
    this.outgoing = [];
  }

  private async open() {
    await this.closing;
    const { seat, kept } = await Seat.take(this.world, this.threadId);
    this.seat = seat;
    this.change({
      text: joinTexts(kept.text, this.text),
      outgoing: [...kept.outgoing, ...this.outgoing],
    });
    kept.outgoing.forEach((entry) => void this.findOut(entry));
    this.closeIfDone();
  }

  /** The app ended before it was certain what became of a message. */
  private async findOut(entry: Outgoing) {
    const { id, text, createdAt, isReturned } = entry;
    if (!isReturned) {
      upsertMessage(this.cache, {
        id,
        createdAt,
        chatbotThreadId: this.threadId,
        type: 'user',
        message: text,
        reserveMessageStatus: 'PENDING',
        isUnconfirmed: true,
      });
    }
    if (await this.delivery.isKnown(this.threadId, id)) this.settle(entry);
    else if (!isReturned) this.giveBack(entry, true);
    this.closeIfDone();
  }

  private settle(entry: Outgoing) {
    if (!this.outgoing.includes(entry)) return;
    const outgoing = this.outgoing.filter((each) => each !== entry);
    const text = entry.isReturned ? withoutText(this.text, entry.text) : this.text;
    this.change({ text, outgoing });
  }

  private giveBack(entry: Outgoing, mayArrive: boolean) {
    if (!this.outgoing.includes(entry)) return;
    const others = this.outgoing.filter((each) => each !== entry);
    const outgoing = mayArrive ? [...others, { ...entry, isReturned: true as const }] : others;
    this.change({ text: joinTexts(entry.text, this.text), outgoing });
    this.delivery.withdraw({ id: entry.id, chatbotThreadId: this.threadId });
  }

  private change({ text, outgoing }: Kept) {
    this.text = text;
    this.outgoing = outgoing;
    void this.seat?.keep({ text, outgoing });
    this.cache.setQueryData(queryKeys.threadTypingMessage(this.threadId), text);
    this.listeners.forEach((listener) => listener());
  }

  /** Another tab may write in this room once nobody does here. */
  private closeIfDone() {
    if (!this.seat || this.users > 0 || this.getIsSending()) return;
    this.closing = this.seat.leave();
    this.seat = undefined;
    this.opening = undefined;
    this.forget();
  }
}
