import type { QueryClient } from '@tanstack/react-query';

import { isBlank } from '@/i18n/isBlank';

import type { NewChatbotMessage } from '../contract';
import { readRoom, upsertMessage } from '../patch';
import { messageQueryKeys } from '../queryKeys';
import { joinTexts, withoutText } from './composerText';
import type { Delivery } from './Delivery';
import { type Drafts, type Outgoing, DraftStore, hasUnsentText } from './DraftStore';
import type { MessageDependencies } from './MessageDependencies';

/** All fields of a message that the composer does not know itself. */
export type MessageTerms = Omit<NewChatbotMessage, 'id' | 'message' | 'chatbotThreadId' | 'type'>;

/** For so long a message may be on its way, although the service does not know it. */
const ARRIVAL_TIME = 30_000;
/** What has not arrived by then never will. */
const LATEST_ARRIVAL = 10 * 60_000;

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
  readonly getIsSending = () => this.outgoing.some(({ state }) => !state);

  /** Whether a returned text has arrived after all, besides the one that was sent in its place. */
  readonly getHasLateArrival = () => this.outgoing.some(({ state }) => state === 'late');

  /** Returns those messages once, to tell the person. */
  takeLateArrivals(): readonly Outgoing[] {
    const late = this.outgoing.filter(({ state }) => state === 'late');
    const outgoing = this.outgoing.filter((each) => !late.includes(each));
    this.change({ text: this.text, outgoing });
    return late;
  }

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
    this.isTyping = text !== '';
    this.change({ text, outgoing: this.outgoing });
  }

  /** Puts a text that comes from another screen behind what was typed before. */
  append(text: string) {
    this.change({ text: joinTexts(this.text, text), outgoing: this.outgoing });
  }

  /** Resolves when the service has the message. Rejects when it refused it and the text is back. */
  async send(terms: MessageTerms): Promise<void> {
    const { text } = this;
    if (isBlank(text) || this.getIsSending()) return;
    // The first attempt may still arrive. Under the same id the service takes the message only
    // once.
    const earlier = this.outgoing.find((each) => each.state === 'returned' && each.text === text);
    const message = {
      ...terms,
      id: earlier?.id ?? `${this.threadId}_${this.dependencies.newId()}`,
      message: text,
      chatbotThreadId: this.threadId,
      type: 'user' as const,
    };
    const entry = {
      id: message.id,
      text,
      multiProfileId: terms.multiProfileId,
      createdAt: this.delivery.show(message),
      sentAt: this.dependencies.now(),
    };
    // The person has changed all other texts that came back, or given them up.
    const replaced = this.outgoing
      .filter((each) => each !== earlier && !this.isSeen(each))
      .map((each) => (each.state === 'late' ? each : { ...each, state: 'replaced' as const }));
    this.isTyping = false;
    this.change({ text: '', outgoing: [...replaced, entry] });
    await this.opening;
    const isWanted = () => this.outgoing.includes(entry);
    const mayTry = async () => {
      entry.sentAt = this.dependencies.now();
      // If the app is killed from now on, the next start asks the service for this id.
      await this.draftStore?.save({ text: this.text, outgoing: this.outgoing });
      return isWanted();
    };
    try {
      const wasSentBefore = earlier !== undefined;
      const isSent = await this.delivery.deliver(message, { mayTry, wasSentBefore });
      if (isSent) this.onServerMessages([entry.id]);
    } catch (error) {
      // It was taken back, or a live event has shown that the service has it.
      if (!isWanted()) return;
      this.takeBack(entry.id);
      throw error;
    }
  }

  /** Stops sending a message and puts its text back into the text field. */
  takeBack(id: string) {
    const entry = this.outgoing.find((each) => each.id === id && !each.state);
    if (!entry) return;
    const others = this.outgoing.filter((each) => each !== entry);
    // An attempt without an answer may still arrive, so its id is kept.
    const outgoing = [...others, { ...entry, state: 'returned' as const }];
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
    const { id, text, multiProfileId, createdAt, sentAt, state } = entry;
    if (!state) {
      upsertMessage(this.cache, {
        id,
        createdAt,
        chatbotThreadId: this.threadId,
        type: 'user',
        message: text,
        multiProfileId,
        reserveMessageStatus: 'PENDING',
        isUnconfirmed: true,
      });
    }
    const { now, after } = this.dependencies;
    const age = Math.max(0, now() - sentAt);
    if (await this.hasArrived(id)) return;
    if (!state && age < ARRIVAL_TIME) {
      // A request can outlive the app that has sent it.
      await new Promise<void>((resolve) => after(ARRIVAL_TIME - age, resolve));
      if (!this.outgoing.includes(entry) || (await this.hasArrived(id))) return;
    }
    if (!this.outgoing.includes(entry)) return;
    if (!state) this.takeBack(id);
    else if (age > LATEST_ARRIVAL) this.drop(entry);
  }

  private async hasArrived(id: string) {
    const isKnown = await this.delivery.isKnown(this.threadId, id);
    if (isKnown) this.onServerMessages([id]);
    return isKnown;
  }

  private settle(entry: Outgoing) {
    switch (entry.state) {
      case 'late':
      case 'arrived':
        return;
      case 'replaced':
        return this.mark(entry, 'late');
      case 'returned': {
        const rest = withoutText(this.text, entry.text);
        if (rest === this.text) return this.mark(entry, 'arrived');
        this.text = rest;
      }
    }
    this.drop(entry);
  }

  private mark(entry: Outgoing, state: Outgoing['state']) {
    const outgoing = this.outgoing.map((each) => (each === entry ? { ...each, state } : each));
    this.change({ text: this.text, outgoing });
  }

  /** Whether the person has changed the text of a message that stood in the room by then. */
  private isSeen({ id, state }: Outgoing) {
    const { items } = readRoom(this.cache, this.threadId);
    return state === 'arrived' && items.some((each) => each.id === id);
  }

  private drop(entry: Outgoing) {
    this.change({ text: this.text, outgoing: this.outgoing.filter((each) => each !== entry) });
  }

  private change({ text, outgoing }: Drafts) {
    this.text = text;
    // Without its text, a message that has arrived can no longer be sent twice.
    this.outgoing = outgoing.filter(({ state }) => state !== 'arrived' || text !== '');
    void this.draftStore?.save({ text, outgoing: this.outgoing });
    this.cache.setQueryData(
      messageQueryKeys.threadTypingMessage(this.threadId),
      hasUnsentText({ text, outgoing }),
    );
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
