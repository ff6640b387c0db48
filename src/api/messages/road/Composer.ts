import type { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../../cache/queryKeys';
import type { NewChatbotMessage } from '../contract';
import { upsertMessage } from '../patch';
import { holdsText, joinTexts, withoutText } from './composerText';
import type { Delivery } from './Delivery';
import { type Drafts, type Outgoing, DraftStore } from './DraftStore';
import type { MessageDependencies } from './MessageDependencies';

/** All fields of a message that the composer does not know itself. */
export type MessageTerms = Omit<NewChatbotMessage, 'id' | 'message' | 'chatbotThreadId' | 'type'>;

/**
 * Keeps what a person writes in one room, from the first letter until the service has it. Each text
 * is in one of three places: in the text field, in `outgoing`, or at the service.
 */
export class Composer {
  private text = '';
  private outgoing: readonly Outgoing[] = [];
  private isTyping = false;
  private users = 0;
  private draftStore?: DraftStore;
  private opening?: Promise<void>;
  private closing?: Promise<void>;
  private readonly listeners = new Set<() => void>();

  constructor(
    private readonly threadId: string,
    private readonly cache: QueryClient,
    private readonly dependencies: MessageDependencies,
    private readonly delivery: Delivery,
  ) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly getText = () => this.text;

  /** True while there is text that was typed since the room was opened and is not sent yet. */
  readonly getIsTyping = () => this.isTyping;

  /** True until it is certain what became of the last message. */
  readonly getIsSending = () => this.outgoing.some(({ isReturned }) => !isReturned);

  /**
   * Call this when the room opens. It brings back stored drafts, also those of an app that was
   * killed.
   */
  use(): () => void {
    this.users += 1;
    this.opening ??= this.open();
    return () => {
      this.users -= 1;
      this.closeIfDone();
    };
  }

  write(text: string) {
    // A returned text that was changed is a new message: if the old one still arrives, both count.
    const outgoing = this.outgoing.filter((each) => !each.isReturned || holdsText(text, each.text));
    this.isTyping = text !== '';
    this.change({ text, outgoing });
  }

  /** Puts a text that comes from another screen behind what was typed before. */
  append(text: string) {
    this.change({ text: joinTexts(this.text, text), outgoing: this.outgoing });
  }

  /** Resolves when the service has the message. Rejects when it refused it and the text is back. */
  async send(terms: MessageTerms): Promise<void> {
    const { text } = this;
    if (!text.trim() || this.getIsSending()) return;
    // The first attempt may still arrive. Under the same id the service takes the message only
    // once.
    const earlier = this.outgoing.find((each) => each.isReturned && each.text === text);
    const message = {
      ...terms,
      id: earlier?.id ?? `${this.threadId}_${this.dependencies.newId()}`,
      message: text,
      chatbotThreadId: this.threadId,
      type: 'user' as const,
    };
    const entry = { id: message.id, text, createdAt: this.delivery.show(message) };
    this.isTyping = false;
    this.change({ text: '', outgoing: [entry] });
    // Stored before it is sent: if the app is killed now, the next start asks the service for this
    // id.
    await this.opening;
    await this.draftStore?.save({ text: this.text, outgoing: this.outgoing });
    try {
      const isSent = await this.delivery.deliver(message, {
        isWanted: () => this.outgoing.includes(entry),
        wasSentBefore: earlier !== undefined,
      });
      if (isSent) this.onServerMessages([entry.id]);
    } catch (error) {
      // It was taken back, or a live event has shown that the service has it.
      if (!this.outgoing.includes(entry)) return;
      this.takeBack(entry.id);
      throw error;
    }
  }

  /** Stops sending a message and puts its text back into the text field. */
  takeBack(id: string) {
    const entry = this.outgoing.find((each) => each.id === id && !each.isReturned);
    if (!entry) return;
    const others = this.outgoing.filter((each) => each !== entry);
    // An attempt without an answer may still arrive, so its id is kept.
    const outgoing = [...others, { ...entry, isReturned: true as const }];
    this.change({ text: joinTexts(entry.text, this.text), outgoing });
    this.delivery.withdraw({ id, chatbotThreadId: this.threadId });
    this.closeIfDone();
  }

  /** Stops sending whatever is still on its way. */
  takeBackAll() {
    this.outgoing.forEach(({ id }) => this.takeBack(id));
  }

  /** Messages came from the service. Those that were sent from here have arrived. */
  onServerMessages(ids: readonly string[]) {
    this.outgoing.filter(({ id }) => ids.includes(id)).forEach((each) => this.settle(each));
    this.closeIfDone();
  }

  forget() {
    this.text = '';
    this.isTyping = false;
    this.outgoing = [];
  }

  private async open() {
    await this.closing;
    const { store, drafts } = await DraftStore.open(this.dependencies, this.threadId);
    this.draftStore = store;
    this.change({
      text: joinTexts(drafts.text, this.text),
      outgoing: [...drafts.outgoing, ...this.outgoing],
    });
    drafts.outgoing.forEach((entry) => void this.findOut(entry));
    this.closeIfDone();
  }

  /** The app was closed before it knew whether the service has this message. */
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
    if (await this.delivery.isKnown(this.threadId, id)) this.onServerMessages([id]);
    else this.takeBack(id);
  }

  private settle(entry: Outgoing) {
    const outgoing = this.outgoing.filter((each) => each !== entry);
    const text = entry.isReturned ? withoutText(this.text, entry.text) : this.text;
    this.change({ text, outgoing });
  }

  private change({ text, outgoing }: Drafts) {
    this.text = text;
    this.outgoing = outgoing;
    void this.draftStore?.save({ text, outgoing });
    const hasDrafts = text !== '' || outgoing.length > 0;
    this.cache.setQueryData(queryKeys.threadTypingMessage(this.threadId), hasDrafts);
    this.listeners.forEach((listener) => listener());
  }

  /** Leaves the drafts to other browser tabs once nobody writes here any more. */
  private closeIfDone() {
    if (!this.draftStore || this.users > 0 || this.getIsSending()) return;
    this.closing = this.draftStore.close();
    this.draftStore = undefined;
    this.opening = undefined;
    this.forget();
  }
}
