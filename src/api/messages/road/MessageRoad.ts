import type { QueryClient } from '@tanstack/react-query';

import type { NewChatbotMessage } from '../contract';
import { Composer } from './Composer';
import { Delivery } from './Delivery';
import type { MessageDependencies } from './MessageDependencies';
import { RetryTimer } from './RetryTimer';
import { RoomFeed } from './RoomFeed';

type Rooms<Part> = Map<string, Part>;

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

  /**
   * Ids of texts that were not sent. An earlier attempt may arrive, so the next one has the same
   * id.
   */
  private readonly unsent = new Map<string, string>();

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

  /** For texts that are written on a screen of their own, which keeps them until this resolves. */
  async send(sent: NewChatbotMessage): Promise<void> {
    const { chatbotThreadId, message: text } = sent;
    const name = `${chatbotThreadId} ${text}`;
    const earlierId = this.unsent.get(name);
    const id = sent.id || earlierId || `${chatbotThreadId}_${this.dependencies.newId()}`;
    const message = { ...sent, id };
    this.unsent.set(name, id);
    this.delivery.show(message);
    try {
      await this.delivery.deliver(message, { wasSentBefore: id === earlierId });
      this.unsent.delete(name);
    } catch (error) {
      this.delivery.withdraw(message);
      throw error;
    }
  }
}
