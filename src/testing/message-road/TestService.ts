import { ApiError } from '@/api/client/ApiError';
import type {
  ChatbotMessage,
  ChatbotMessageEvent,
  NewChatbotMessage,
} from '@/api/messages/contract';
import type { MessageObserver } from '@/api/messages/requests';
import type { MessageTerms } from '@/api/messages/road/Composer';
import type { MessageDependencies } from '@/api/messages/road/MessageDependencies';
import { refreshBalance } from '@/api/points/refreshBalance';
import { withinLimit } from '@/platform/withinLimit';

/**
 * Something under way, such as a request, an answer or an event. The schedule decides when it goes
 * on.
 */
export type PendingTask = {
  name: string;
  go: () => void;
  /** Fails because the connection is lost. */
  cut?: () => void;
  /** Is refused by the service or by a gateway. */
  refuse?: (status: number) => void;
  /** Is carried out and refused all the same: a phone's HTTP client may repeat it by itself. */
  deny?: (status: number) => void;
  /** Set for events, which may arrive twice and are lost with their connection. */
  subscription?: Subscription;
  /** At this time it goes on by itself. */
  until: number;
};

type PointObserver = { callback: (point: { amount: number }) => void; started: () => void };
type Subscription = {
  tab: TestTab;
  channel: string;
  isStarted: boolean;
  start: () => void;
  deliver: (event: ChatbotMessageEvent, record: string) => void;
};

type Timer = { at: number; run: () => void; tab: TestTab };

/** Waits until no promise can go on by itself. */
export const flush = () => new Promise<void>((resolve) => setImmediate(resolve));

/** Of the messages that are sent. */
export const terms: MessageTerms = {
  chatbotId: 'c',
  userChatbotId: null,
  modelType: 'LITE',
  photoUrls: [],
  languageCode: 'ko',
  threadType: 'STORY',
  intimacyLevel: 1,
};

/** Who uses the app in all tabs. */
export const UID = 'me';
const PRICE = 7;
const ANSWER_LIMIT = 30_000;
const LATEST_EVENT = 50_000;
/** A request may arrive long after the client has given it up. */
const LATEST_REQUEST = 120_000;
/**
 * For so long a text stays away whose message may be on its way: half a minute, less the time that a
 * slow storage takes to note that it is sent.
 */
const ARRIVAL_TIME = 27_000;
/** At busy times a reply takes minutes. */
const LATEST_REPLY = 600_000;
const earliest = <Item>(items: readonly Item[], timeOf: (item: Item) => number) =>
  items.reduce<Item | undefined>(
    (first, each) => (first && timeOf(first) <= timeOf(each) ? first : each),
    undefined,
  );
const noConnection = () => new TypeError('Network request failed');

/** One run of the app, from its start to its end. */
export type TestTab = { isAlive: boolean };

/**
 * Plays the service, the network, the clock and the storage for all tabs. Nothing moves by itself.
 */
export class TestService {
  time = 1_000_000;
  balance = 1_000;
  tasks: PendingTask[] = [];
  readonly rooms = new Map<string, ChatbotMessage[]>();
  /**
   * Ids of messages whose texts may come back. The service did not know them, though nothing was on
   * its way any more, or it refused to say for half a minute.
   */
  readonly disowned = new Set<string>();
  /** When each message was last sent; long ago if that was refused. */
  private readonly attempts = new Map<string, number>();
  /** When the service first refused to say whether it has a message. */
  private readonly silences = new Map<string, number>();
  readonly storage = new Map<string, string>();
  private timers: Timer[] = [];
  private subscriptions: Subscription[] = [];
  private readonly locks = new Map<string, TestTab>();
  private ids = 0;
  /** Tabs whose writes take time, so that the app can be killed between two of them. */
  readonly slowStorage = new Set<TestTab>();
  /** Tabs that get no events of messages, though their connection stands. */
  readonly deafTabs = new Set<TestTab>();

  dependencies(tab: TestTab): MessageDependencies {
    return {
      now: () => this.time,
      newId: () => `m${(this.ids += 1)}`,
      after: this.clockOf(tab),
      storage: {
        read: (keys) =>
          this.store(tab, () => keys.map((key) => JSON.parse(this.storage.get(key) ?? 'null'))),
        write: (entries) =>
          this.store(tab, () =>
            entries.forEach(({ key, value }) => this.storage.set(key, JSON.stringify(value))),
          ),
        remove: (keys) => this.store(tab, () => keys.forEach((key) => this.storage.delete(key))),
      },
      tabsPerRoom: 3,
      refreshBalance: (cache) => void refreshBalance(cache, UID),
      lock: async (name) => {
        if (this.locks.get(name)?.isAlive) return null;
        this.locks.set(name, tab);
        return () => void this.locks.delete(name);
      },
      service: {
        create: (message) => {
          const { id = '' } = message;
          this.attempts.set(id, this.time);
          const onRefused = () => void this.attempts.set(id, -Infinity);
          return this.request(tab, 'create', () => this.create(message), onRefused);
        },
        get: ({ threadId, messageId }) =>
          this.request(
            tab,
            'get',
            () => this.find(threadId, messageId),
            () => this.noteSilence(messageId),
          ),
        list: ({ threadId, from, limitSize }) =>
          this.request(tab, 'list', () => {
            const messages = [...this.room(threadId)].reverse();
            return { messages: messages.slice(from, from + limitSize), total: messages.length };
          }),
        listen: (threadId, { callback, started }: MessageObserver) =>
          this.subscribe(tab, threadId, started, (event, record) =>
            callback({ event, chatbotMessage: JSON.parse(record) }),
          ),
      },
    };
  }

  getPoint = (tab: TestTab) => this.request(tab, 'balance', () => ({ amount: this.balance }));

  listenPoint = (tab: TestTab, { callback, started }: PointObserver) =>
    this.subscribe(tab, 'balance', started, (_event, record) => callback(JSON.parse(record)));

  room(threadId: string): ChatbotMessage[] {
    const room = this.rooms.get(threadId) ?? [];
    this.rooms.set(threadId, room);
    return room;
  }

  /** Messages that are there before the schedule begins. */
  fill(threadId: string, count: number) {
    for (let number = 1; number <= count; number += 1) {
      this.room(threadId).push({
        id: `${threadId}-${number}`,
        chatbotThreadId: threadId,
        type: 'assistant',
        status: 'COMPLETED',
        message: 'Earlier.',
        createdAt: number,
      });
    }
  }

  end(tab: TestTab) {
    tab.isAlive = false;
    this.slowStorage.delete(tab);
    this.disconnect(tab);
    this.subscriptions = this.subscriptions.filter((each) => each.tab !== tab);
    this.timers = this.timers.filter((each) => each.tab !== tab);
  }

  disconnect(tab: TestTab) {
    this.deafTabs.delete(tab);
    for (const subscription of this.subscriptions.filter((each) => each.tab === tab)) {
      subscription.isStarted = false;
      // Events for the old connection are lost.
      this.tasks = this.tasks.filter((each) => each.subscription !== subscription);
      this.begin(subscription);
    }
  }

  /** Moves the clock on, and runs timers and tasks when their time has come. */
  async pass(milliseconds: number, flush: () => Promise<void>) {
    const end = this.time + milliseconds;
    for (let turns = 0; ; turns += 1) {
      if (turns > 1_000) throw new Error('There is no end to it');
      const timer = earliest(this.timers, ({ at }) => at);
      const task = earliest(this.tasks, ({ until }) => until);
      if (task && task.until <= Math.min(end, timer?.at ?? end)) {
        this.time = Math.max(this.time, task.until);
        this.take(task).go();
      } else if (timer && timer.at <= end) {
        this.time = Math.max(this.time, timer.at);
        this.timers = this.timers.filter((each) => each !== timer);
        timer.run();
      } else break;
      await flush();
    }
    this.time = end;
  }

  get isQuiet() {
    return this.tasks.length === 0 && this.timers.length === 0;
  }

  take(task: PendingTask): PendingTask {
    this.tasks = this.tasks.filter((each) => each !== task);
    return task;
  }

  private add(task: Omit<PendingTask, 'until'> & { until?: number }) {
    this.tasks.push({ until: this.time + LATEST_EVENT, ...task });
  }

  private store<Result>(tab: TestTab, operation: () => Result): Promise<Result> {
    return new Promise((resolve) => {
      const go = () => {
        if (tab.isAlive) resolve(operation());
      };
      if (this.slowStorage.has(tab)) this.add({ name: 'storage', go, until: this.time + 1_000 });
      else go();
    });
  }

  private clockOf = (tab: TestTab) => (milliseconds: number, run: () => void) => {
    const timer = { at: this.time + milliseconds, run, tab };
    this.timers.push(timer);
    return () => void (this.timers = this.timers.filter((each) => each !== timer));
  };

  private request<Answer>(
    tab: TestTab,
    name: string,
    work: () => Answer,
    /** Without it only a gateway refuses the request. */
    onRefused?: () => void,
  ): Promise<Answer> {
    const ask = () => this.exchange(tab, name, work, onRefused);
    return withinLimit(ask, ANSWER_LIMIT, this.clockOf(tab));
  }

  private exchange<Answer>(
    tab: TestTab,
    name: string,
    work: () => Answer,
    onRefused?: () => void,
  ): Promise<Answer> {
    return new Promise((resolve, reject) => {
      const answer = (settle: () => void, cause: string) =>
        this.add({
          name: `answer to ${name}${cause}`,
          go: () => tab.isAlive && settle(),
          cut: () => tab.isAlive && reject(noConnection()),
        });
      const refuse = (status: number) =>
        answer(() => {
          onRefused?.();
          reject(new ApiError('REFUSED', onRefused ? status : 502));
        }, ' (refused)');
      this.add({
        name,
        until: this.time + LATEST_REQUEST,
        go: () => {
          try {
            const result = JSON.parse(JSON.stringify(work())) as Answer;
            answer(() => resolve(result), '');
          } catch (error) {
            answer(() => reject(error), ' (refused)');
          }
        },
        cut: () => tab.isAlive && reject(noConnection()),
        refuse,
        deny(status) {
          if (name === 'create') work();
          refuse(status);
        },
      });
    });
  }

  private subscribe(
    tab: TestTab,
    channel: string,
    started: () => void,
    deliver: Subscription['deliver'],
  ) {
    const subscription = { tab, channel, isStarted: false, start: started, deliver };
    this.subscriptions.push(subscription);
    this.begin(subscription);
    return {
      unsubscribe: () =>
        void (this.subscriptions = this.subscriptions.filter((each) => each !== subscription)),
    };
  }

  private begin(subscription: Subscription) {
    this.add({
      name: `start of ${subscription.channel}`,
      go: () => {
        if (!this.subscriptions.includes(subscription) || subscription.isStarted) return;
        subscription.isStarted = true;
        subscription.start();
      },
    });
  }

  private publish(channel: string, event: ChatbotMessageEvent, record: unknown) {
    const text = JSON.stringify(record);
    for (const subscription of this.subscriptions) {
      if (subscription.channel !== channel || !subscription.isStarted) continue;
      if (channel !== 'balance' && this.deafTabs.has(subscription.tab)) continue;
      this.add({
        name: `event of ${channel}`,
        subscription,
        go: () => this.subscriptions.includes(subscription) && subscription.deliver(event, text),
      });
    }
  }

  private save(message: ChatbotMessage) {
    const room = this.room(message.chatbotThreadId);
    const at = room.findIndex(({ id }) => id === message.id);
    if (at < 0) room.push(message);
    else room[at] = message;
    this.publish(message.chatbotThreadId, at < 0 ? 'INSERT' : 'MODIFY', message);
  }

  /** Whether the text of a message may come back to the person who has sent it. */
  mayReturn = (id: string) => this.disowned.has(id) || !this.attempts.has(id);

  private find(threadId: string, messageId: string): ChatbotMessage {
    const message = this.room(threadId).find(({ id }) => id === messageId);
    if (message) return message;
    const sentAt = this.attempts.get(messageId) ?? -Infinity;
    if (this.time - sentAt >= ARRIVAL_TIME) this.disowned.add(messageId);
    throw new ApiError('NOT_FOUND', 404);
  }

  private noteSilence(messageId: string) {
    const since = this.silences.get(messageId) ?? this.time;
    this.silences.set(messageId, since);
    if (this.time - since >= ARRIVAL_TIME) this.disowned.add(messageId);
  }

  private nextMoment = (threadId: string) =>
    Math.max(this.time, (this.room(threadId).at(-1)?.createdAt ?? 0) + 1);

  private create(sent: NewChatbotMessage) {
    const { id = '', chatbotThreadId } = sent;
    if (this.room(chatbotThreadId).some((each) => each.id === id)) return { message: id };
    const message: ChatbotMessage = {
      id,
      chatbotThreadId,
      type: sent.type,
      message: sent.message,
      createdAt: this.nextMoment(chatbotThreadId),
      reserveMessageStatus: 'PENDING',
    };
    this.save(message);
    this.add({
      name: 'acceptance',
      until: this.time + LATEST_REPLY,
      go: () => this.accept(message),
    });
    return { message: id };
  }

  private accept(message: ChatbotMessage) {
    this.save({ ...message, reserveMessageStatus: 'SUCCESS' });
    const reply: ChatbotMessage = {
      id: `reply to ${message.id}`,
      chatbotThreadId: message.chatbotThreadId,
      type: 'assistant',
      status: 'PROCESSING',
      message: '',
      createdAt: this.nextMoment(message.chatbotThreadId),
    };
    this.save(reply);
    this.add({
      name: 'reply',
      until: this.time + LATEST_REPLY,
      go: () => {
        this.save({ ...reply, status: 'COMPLETED', message: 'An answer.' });
        this.balance -= PRICE;
        this.publish('balance', 'MODIFY', { amount: this.balance });
      },
    });
  }
}
