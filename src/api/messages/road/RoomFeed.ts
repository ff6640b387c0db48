import type { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../../cache/queryKeys';
import { isMissing, isRefusal } from '../../client/ApiError';
import type { RetryTimer } from '../../client/RetryTimer';
import { followRecord } from '../../live/followRecord';
import {
  type CachedRoom,
  isConfirmed,
  isUnderWay,
  latest,
  LATEST_REPLY,
  SETTLING_TIME,
  type MessageRange,
  withNewest,
  withRange,
} from '../cachedRoom';
import type { ChatbotMessage } from '../contract';
import { asChanged, changeRoom, readRoom, removeMessage, upsertMessage } from '../patch';
import { messageQueryKeys } from '../queryKeys';
import type { MessageNotice } from '../requests';
import type { MessageDependencies } from './MessageDependencies';

const FIRST_POLL = 5_000;
const LONGEST_POLL = 60_000;

/** How long a room that nobody looks at keeps all loaded messages, in milliseconds. */
const KEPT_WHOLE = 5 * 60_000;

/**
 * For each room that people left before the reply came: their last message, by the id of the room.
 */
export type UnansweredMessages = Readonly<Record<string, ChatbotMessage>>;

const countReplies = ({ items }: CachedRoom) =>
  items.filter((each) => each.type === 'assistant' && !isUnderWay(each)).length;

/**
 * Keeps the cached messages of one room up to date while somebody looks at them, or while the list
 * of rooms waits for a reply.
 */
export class RoomFeed {
  private followers = 0;
  private isStale = false;
  private isCatchingUp = false;
  /**
   * The messages of events that came while a page was being fetched. The page may have older
   * versions of them.
   */
  private readonly eventsDuringFetch = new Map<string, ChatbotMessage>();
  private fetches = 0;
  private pollPause = FIRST_POLL;
  private cancelPoll = () => {};
  private cancelTrim = () => {};
  /** Between the loaded messages up to this time, none is missing. */
  private completeUntil = 0;

  constructor(
    private readonly threadId: string,
    private readonly cache: QueryClient,
    private readonly dependencies: MessageDependencies,
    private readonly retryTimer: RetryTimer,
    private readonly pageSize: number,
    /** Gets the ids of all messages of the service, from events and from pages. */
    private readonly onServerMessages: (ids: readonly string[]) => void,
  ) {}

  follow(): () => void {
    const { cache, threadId, dependencies } = this;
    this.followers += 1;
    this.cancelTrim();
    void this.refresh();
    const leave = followRecord<MessageNotice>({
      cache,
      queryKey: messageQueryKeys.chatbotMessages({ threadId }),
      after: dependencies.after,
      // Events between the first fetch and the beginning of the subscription were missed.
      ask: () => this.refresh(),
      listen: (observer) => dependencies.service.listen(threadId, observer),
      receive: (notice) => this.receive(notice),
    });
    return () => {
      this.followers -= 1;
      if (this.followers === 0) {
        this.cancelPoll();
        this.leaveReplyToList();
        this.cancelTrim = dependencies.after(KEPT_WHOLE, () =>
          changeRoom(cache, threadId, (room) => withNewest(room, this.pageSize)),
        );
      }
      leave();
    };
  }

  /** Missed events are not sent again, so this fetches the newest messages instead. */
  refresh(): Promise<void> {
    this.retryTimer.retryNow();
    return this.update();
  }

  /**
   * Call this when a message was sent, or an event has come. Further events may get lost, so the
   * room also fetches its newest messages from time to time, until the reply is finished.
   */
  expectReply() {
    if (this.followers === 0) {
      // The message arrived after the person had left the room, so the list of rooms does not know
      // it yet.
      this.dependencies.service.getRoom(this.threadId, this.cache).catch(() => {});
      this.leaveReplyToList();
    }
    this.pollPause = FIRST_POLL;
    this.pollForReply();
  }

  private pollForReply() {
    this.cancelPoll();
    const newest = this.room.items.findLast(isConfirmed);
    if (this.followers === 0 || !newest || !this.isReplyExpected(newest)) return;
    this.cancelPoll = this.dependencies.after(this.pollPause, () => void this.update());
    this.pollPause = Math.min(2 * this.pollPause, LONGEST_POLL);
  }

  /**
   * Nobody looks at the room any more, so the list of rooms has to ask whether the reply has come.
   */
  private leaveReplyToList() {
    const newest = this.room.items.findLast(isConfirmed);
    if (newest?.type !== 'user' || !this.isReplyExpected(newest)) return;
    this.cache.setQueryData<UnansweredMessages>(queryKeys.unansweredMessages(), (known) => ({
      ...known,
      [this.threadId]: newest,
    }));
  }

  private isReplyExpected(newest: ChatbotMessage) {
    if (isUnderWay(newest)) return true;
    const isAnswered = newest.type !== 'user' || newest.status === 'ABORTED';
    return !isAnswered && this.dependencies.serviceTime() - newest.createdAt < LATEST_REPLY;
  }

  private async update(): Promise<void> {
    this.isStale = true;
    if (this.isCatchingUp) return;
    this.isCatchingUp = true;
    let isGone = false;
    for (let failures = 0; this.isStale && this.followers > 0;) {
      // Each call during a fetch needs a newer answer than that of this fetch, so another fetch
      // follows.
      this.isStale = false;
      try {
        await this.whileFetching(() => this.catchUp());
        // The service answers again, so messages that wait for the next attempt can be sent now.
        if (failures > 0) this.retryTimer.retryNow();
        failures = 0;
      } catch (error) {
        changeRoom(this.cache, this.threadId, (room) =>
          room.state === 'loaded' ? room : { ...room, state: 'failed', error },
        );
        isGone = isMissing(error);
        if (isRefusal(error)) continue;
        this.isStale = true;
        await this.retryTimer.waitForRetry(failures);
        failures += 1;
      }
    }
    this.isCatchingUp = false;
    if (!isGone) this.pollForReply();
  }

  /** Repeats failed requests while the room is open, so it never rejects. */
  async loadOlder(): Promise<void> {
    const { state, hasOlder, isLoadingOlder } = this.room;
    if (state !== 'loaded' || !hasOlder || isLoadingOlder) return;
    this.setLoadingOlder(true);
    for (let failures = 0; this.followers > 0; failures += 1) {
      try {
        await this.whileFetching(() => this.fetchOlder());
        break;
      } catch (error) {
        if (isRefusal(error)) break;
        await this.retryTimer.waitForRetry(failures);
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

  private receive({ event, chatbotMessage }: MessageNotice) {
    if (event === 'REMOVE') this.remove(chatbotMessage.id);
    else upsertMessage(this.cache, chatbotMessage);
    if (this.fetches > 0) this.remember(chatbotMessage);
    this.onServerMessages([chatbotMessage.id]);
    this.expectReply();
  }

  private async whileFetching(fetch: () => Promise<void>) {
    if (this.fetches === 0) this.eventsDuringFetch.clear();
    this.fetches += 1;
    await fetch().finally(() => (this.fetches -= 1));
  }

  private async fetchPage(from: number) {
    const { messages, total } = await this.dependencies.service.list({
      threadId: this.threadId,
      from,
      limitSize: this.pageSize,
    });
    const isShort = messages.length < this.pageSize && from + messages.length >= total;
    return { messages, isLast: messages.length === 0 || isShort };
  }

  private mergePage(range: MessageRange, asked = this.room) {
    const items = range.items.map((message) => asChanged(this.cache, message));
    changeRoom(this.cache, this.threadId, (room) =>
      withRange(room, asked, { ...range, items }, this.dependencies.serviceTime()),
    );
    this.eventsDuringFetch.forEach((message) => upsertMessage(this.cache, message));
    this.onServerMessages(range.items.map(({ id }) => id));
  }

  private async catchUp() {
    const asked = this.room;
    const range = await this.fetchBackTo(
      asked.state === 'loaded' ? this.completeUntil - SETTLING_TIME : Infinity,
    );
    const replyCount = countReplies(this.room);
    this.mergePage(range, asked);
    this.completeUntil = Math.max(this.completeUntil, range.items[0]?.createdAt ?? 0);
    // An older message may still count as unfinished, because the event of its end was missed.
    const oldest = range.items.at(-1)?.createdAt ?? Infinity;
    const open = this.room.items.filter(
      (each) => isConfirmed(each) && isUnderWay(each) && each.createdAt < oldest,
    );
    await Promise.all(open.map((each) => this.lookUp(each)));
    // The event of the reply was missed, so the event of its price may be missing, too.
    const hasNewReply = asked.state === 'loaded' && countReplies(this.room) > replyCount;
    if (hasNewReply) this.dependencies.refreshBalance(this.cache);
  }

  private async lookUp(message: ChatbotMessage) {
    const by = { threadId: this.threadId, messageId: message.id };
    try {
      upsertMessage(this.cache, await this.dependencies.service.getAgain(by));
    } catch (error) {
      if (!isMissing(error)) throw error;
      this.remove(message.id);
    }
  }

  private remember(message: ChatbotMessage) {
    const known = this.eventsDuringFetch.get(message.id);
    this.eventsDuringFetch.set(message.id, known ? latest(known, message) : message);
  }

  private remove(messageId: string) {
    removeMessage(this.cache, { threadId: this.threadId, messageId });
  }

  /** Fetches pages from the newest message back to this time. Before it, nothing is missing. */
  private async fetchBackTo(time: number): Promise<MessageRange> {
    let items: ChatbotMessage[] = [];
    for (let from = 0; ;) {
      const last = items.at(-1);
      const { messages, isLast } = await this.fetchPage(from);
      // A message was deleted meanwhile, so the pages have moved, and a message would be skipped.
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
    // This page begins with the oldest loaded message. If the answer contains it, no message is
    // missing between the pages.
    let from = Math.max(0, this.room.items.filter(isConfirmed).length - 1);
    for (;;) {
      const asked = this.room;
      const { messages, isLast } = await this.fetchPage(from);
      const known = new Set(this.room.items.map(({ id }) => id));
      // A deletion moves the pages, so each page must contain a known message.
      const isJoined = from === 0 || messages.some(({ id }) => known.has(id));
      if (!isJoined) {
        from = Math.max(0, from - this.pageSize);
        continue;
      }
      if (isLast || messages.some(({ id }) => !known.has(id))) {
        this.mergePage({ items: messages, reachesEnd: from === 0, reachesStart: isLast }, asked);
        return;
      }
      from += Math.max(1, messages.length - 1);
    }
  }
}
