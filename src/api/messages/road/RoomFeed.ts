import type { QueryClient } from '@tanstack/react-query';

import { isMissing, isRefusal } from '../../client/ApiError';
import type { ChatbotMessage } from '../contract';
import { changeRoom, readRoom, removeMessage, upsertMessage } from '../patch';
import { isConfirmed, isUnderWay, latest, SETTLING_TIME, type Stretch, withStretch } from '../room';
import type { Patience } from './Patience';
import { answered, type World } from './World';

const RESUBSCRIBE_AFTER = 30_000;

/** Keeps the cached messages of one room as the service has them, while somebody looks at them. */
export class RoomFeed {
  private followers = 0;
  private subscription?: { unsubscribe: () => void };
  private isStale = false;
  private isCatchingUp = false;
  /** Events that came while a page was on its way, which may bring their messages in an older state. */
  private readonly told = new Map<string, ChatbotMessage>();
  private questions = 0;
  /** Up to this time nothing is missing between the loaded messages. */
  private completeUntil = 0;

  constructor(
    private readonly threadId: string,
    private readonly cache: QueryClient,
    private readonly world: World,
    private readonly patience: Patience,
    private readonly pageSize: number,
    /** Hears of every message that the service told of. */
    private readonly onNews: (ids: readonly string[]) => void,
  ) {}

  follow(): () => void {
    this.followers += 1;
    if (this.followers === 1) this.listen();
    return () => {
      this.followers -= 1;
      if (this.followers === 0) this.subscription?.unsubscribe();
    };
  }

  /** Events that were missed never come again: the newest messages are asked for instead. */
  async refresh(): Promise<void> {
    this.isStale = true;
    this.patience.end();
    if (this.isCatchingUp) return;
    this.isCatchingUp = true;
    for (let failures = 0; this.isStale && this.followers > 0;) {
      // An answer shows the room as it was before a call that came while it was on its way.
      this.isStale = false;
      try {
        await this.duringQuestion(() => this.catchUp());
        failures = 0;
      } catch (error) {
        changeRoom(this.cache, this.threadId, (room) =>
          room.state === 'loading' ? { ...room, state: 'failed' } : room,
        );
        if (isRefusal(error)) continue;
        this.isStale = true;
        await this.patience.pause(failures);
        failures += 1;
      }
    }
    this.isCatchingUp = false;
  }

  /** Does not give up while somebody waits for it, and never fails. */
  async loadOlder(): Promise<void> {
    const { state, hasOlder, isLoadingOlder } = this.room;
    if (state !== 'loaded' || !hasOlder || isLoadingOlder) return;
    this.setLoadingOlder(true);
    for (let failures = 0; this.followers > 0; failures += 1) {
      try {
        await this.duringQuestion(() => this.fetchOlder());
        break;
      } catch (error) {
        if (isRefusal(error)) break;
        await this.patience.pause(failures);
      }
    }
    this.setLoadingOlder(false);
  }

  private get room() {
    return readRoom(this.cache, this.threadId);
  }

  private setLoadingOlder(isLoadingOlder: boolean) {
    changeRoom(this.cache, this.threadId, (room) => ({ ...room, isLoadingOlder }));
  }

  private listen() {
    void this.refresh();
    this.subscription = this.world.service.listen(this.threadId, {
      callback: ({ event, chatbotMessage }) => {
        if (event === 'REMOVE') this.remove(chatbotMessage.id);
        else upsertMessage(this.cache, chatbotMessage);
        if (this.questions > 0) this.remember(chatbotMessage);
        if (!this.isCatchingUp) this.noteComplete(chatbotMessage.createdAt);
        this.onNews([chatbotMessage.id]);
      },
      // Of what happened between the first look and this, nobody has told.
      started: () => void this.refresh(),
      error: () => {
        const callOff = this.world.after(RESUBSCRIBE_AFTER, () => this.listen());
        this.subscription = { unsubscribe: callOff };
      },
    });
  }

  private noteComplete(until: number) {
    this.completeUntil = Math.max(this.completeUntil, until);
  }

  private async duringQuestion(ask: () => Promise<void>) {
    if (this.questions === 0) this.told.clear();
    this.questions += 1;
    await ask().finally(() => (this.questions -= 1));
  }

  private async fetchPage(from: number) {
    const { messages, total } = await answered(this.world, (signal) =>
      this.world.service.list({ threadId: this.threadId, from, limitSize: this.pageSize }, signal),
    );
    const isShort = messages.length < this.pageSize && from + messages.length >= total;
    return { messages, isLast: messages.length === 0 || isShort };
  }

  private lay(stretch: Stretch, asked = this.room) {
    changeRoom(this.cache, this.threadId, (room) =>
      withStretch(room, asked, stretch, this.world.now()),
    );
    this.told.forEach((message) => upsertMessage(this.cache, message));
    this.onNews(stretch.items.map(({ id }) => id));
  }

  private async catchUp() {
    const asked = this.room;
    const stretch = await this.fetchBackTo(
      asked.state === 'loaded' ? this.completeUntil - SETTLING_TIME : Infinity,
    );
    this.lay(stretch, asked);
    this.noteComplete(stretch.items[0]?.createdAt ?? 0);
    // Further back, what was under way may have ended in silence.
    const oldest = stretch.items.at(-1)?.createdAt ?? Infinity;
    const open = this.room.items.filter(
      (each) => isConfirmed(each) && isUnderWay(each) && each.createdAt < oldest,
    );
    await Promise.all(open.map((each) => this.lookUp(each)));
  }

  private async lookUp(message: ChatbotMessage) {
    const by = { threadId: this.threadId, messageId: message.id };
    try {
      upsertMessage(
        this.cache,
        await answered(this.world, (signal) => this.world.service.get(by, signal)),
      );
    } catch (error) {
      if (!isMissing(error)) throw error;
      this.remove(message.id);
    }
  }

  private remember(message: ChatbotMessage) {
    const known = this.told.get(message.id);
    this.told.set(message.id, known ? latest(known, message) : message);
  }

  private remove(messageId: string) {
    removeMessage(this.cache, { threadId: this.threadId, messageId });
  }

  /** Pages from the newest message back to a time before which nothing is missing. */
  private async fetchBackTo(time: number): Promise<Stretch> {
    let items: ChatbotMessage[] = [];
    for (let from = 0; ;) {
      const last = items.at(-1);
      const { messages, isLast } = await this.fetchPage(from);
      // Without the last message of the page before it, one was deleted and another skipped.
      if (last && !messages.some(({ id }) => id === last.id)) {
        items = [];
        from = 0;
        continue;
      }
      const known = new Set(items.map(({ id }) => id));
      items = [...items, ...messages.filter(({ id }) => !known.has(id))];
      const isFarEnough = messages.length < 2 || (items.at(-1)?.createdAt ?? 0) < time;
      if (isLast || isFarEnough) return { items, reachesEnd: true, reachesStart: isLast };
      from += messages.length - 1;
    }
  }

  private async fetchOlder() {
    // The oldest message is asked for again: the page must join on to what is there.
    let from = Math.max(0, this.room.items.filter(isConfirmed).length - 1);
    for (let isJoined = false; ;) {
      const asked = this.room;
      const { messages, isLast } = await this.fetchPage(from);
      const known = new Set(this.room.items.map(({ id }) => id));
      isJoined ||= from === 0 || messages.some(({ id }) => known.has(id));
      if (!isJoined) {
        from = Math.max(0, from - this.pageSize);
        continue;
      }
      if (isLast || messages.some(({ id }) => !known.has(id))) {
        this.lay({ items: messages, reachesEnd: from === 0, reachesStart: isLast }, asked);
        return;
      }
      from += messages.length;
    }
  }
}
