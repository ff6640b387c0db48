import type { QueryClient } from '@tanstack/react-query';

import type { NewChatbotMessage } from '../contract';
import { Composer } from './Composer';
import { Delivery } from './Delivery';
import type { MessageDependencies } from './MessageDependencies';
import { RetryTimer } from './RetryTimer';
import { RoomFeed } from './RoomFeed';

type Rooms<Part> = Map<string, Part>;

/** A text of which it is not certain that the service has it. */
type Unsent = { id: string; text: string };

const unsentKey = (threadId: string) => `unsentMessage-${threadId}`;

/**
 * Everything between the first letter of a message and its answer, for all rooms. No text gets lost
 * and none is sent twice. It needs neither React nor a device, so that its test can run it through
 * thousands of failures.
 */
export class MessageRoad {
  private readonly retryTimer: RetryTimer;
  private readonly delivery: Delivery;
  private readonly feeds: Rooms<RoomFeed> = new Map();
  private readonly composers: Rooms<Composer> = new Map();

  private hasEnded = false;
  private readonly dependencies: MessageDependencies;

  constructor(
    private readonly cache: QueryClient,
    dependencies: MessageDependencies,
    private readonly pageSize = 20,
  ) {
    const { storage, after } = dependencies;
    const write: typeof storage.write = async (entries) => {
      if (!this.hasEnded) await storage.write(entries);
    };
    this.dependencies = {
      ...dependencies,
      storage: { ...storage, write },
      after: (milliseconds, run) =>
        after(milliseconds, () => {
          if (!this.hasEnded) run();
        }),
    };
    this.retryTimer = new RetryTimer(this.dependencies);
    this.delivery = new Delivery(cache, this.dependencies, this.retryTimer, (threadId) =>
      this.feeds.get(threadId)?.expectReply(),
    );
  }

  feed(threadId: string): RoomFeed {
    const known = this.feeds.get(threadId);
    if (known) return known;
    const onServerMessages = (ids: readonly string[]) =>
      this.composers.get(threadId)?.onServerMessages(ids);
    const { cache, dependencies, retryTimer, pageSize } = this;
    const feed = new RoomFeed(
      threadId,
      cache,
      dependencies,
      retryTimer,
      pageSize,
      onServerMessages,
    );
    this.feeds.set(threadId, feed);
    return feed;
  }

  /** The person is back in the app: asks for what the open rooms may have missed. */
  refresh() {
    this.feeds.forEach((feed) => void feed.refresh());
  }

  composer(threadId: string): Composer {
    const known = this.composers.get(threadId);
    if (known) return known;
    const composer = new Composer(threadId, this.cache, this.dependencies, this.delivery);
    this.composers.set(threadId, composer);
    return composer;
  }

  /** After signing out, nothing of the person is fetched or stored any more. */
  end() {
    this.hasEnded = true;
    this.retryTimer.stop();
    this.composers.forEach((composer) => composer.forget());
  }

  /**
   * For texts that are written on a screen of their own, which keeps them until this resolves. An
   * attempt without an answer may arrive, also after the app was closed, so the next one with the
   * same text has the same id.
   */
  async send(sent: NewChatbotMessage): Promise<void> {
    const { chatbotThreadId, message: text } = sent;
    const { storage, newId } = this.dependencies;
    const key = unsentKey(chatbotThreadId);
    const [earlier] = (await storage.read([key])) as (Unsent | null | undefined)[];
    const wasSentBefore = earlier?.text === text;
    const id = wasSentBefore ? earlier.id : `${chatbotThreadId}_${newId()}`;
    await storage.write([{ key, value: { id, text } satisfies Unsent }]);
    const message = { ...sent, id };
    this.delivery.show(message);
    try {
      await this.delivery.deliver(message, { wasSentBefore });
      await storage.write([{ key, value: null }]);
    } catch (error) {
      this.delivery.withdraw(message);
      throw error;
    }
  }

  /** The person has given up a text of `send`: the same words would be another message from now on. */
  async giveUp(threadId: string): Promise<void> {
    await this.dependencies.storage.write([{ key: unsentKey(threadId), value: null }]);
  }
}
