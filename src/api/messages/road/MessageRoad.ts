import type { QueryClient } from '@tanstack/react-query';

import { isRefusal } from '../../client/ApiError';
import type { NewChatbotMessage } from '../contract';
import { Composer } from './Composer';
import { Delivery } from './Delivery';
import { Patience } from './Patience';
import { RoomFeed } from './RoomFeed';
import type { World } from './World';

type Rooms<Part> = Map<string, Part>;

/**
 * The road of a message, from the first letter to the answer: no text is lost on it, none is sent
 * twice. It needs neither React nor a device, so its test can drive it through every misfortune.
 */
export class MessageRoad {
  private readonly patience: Patience;
  private readonly delivery: Delivery;
  private readonly feeds: Rooms<RoomFeed> = new Map();
  private readonly composers: Rooms<Composer> = new Map();

  /** Ids of texts that may still arrive: sent again under the same id, each is taken once. */
  private readonly unheard = new Map<string, string>();

  constructor(
    private readonly cache: QueryClient,
    private readonly world: World,
    private readonly pageSize = 20,
  ) {
    this.patience = new Patience(world);
    this.delivery = new Delivery(cache, world, this.patience);
  }

  feed(threadId: string): RoomFeed {
    const known = this.feeds.get(threadId);
    if (known) return known;
    const onNews = (ids: readonly string[]) => this.composers.get(threadId)?.hear(ids);
    const { cache, world, patience, pageSize } = this;
    const feed = new RoomFeed(threadId, cache, world, patience, pageSize, onNews);
    this.feeds.set(threadId, feed);
    return feed;
  }

  composer(threadId: string): Composer {
    const known = this.composers.get(threadId);
    if (known) return known;
    const composer = new Composer(threadId, this.cache, this.world, this.delivery);
    this.composers.set(threadId, composer);
    return composer;
  }

  /** The person signs out: nothing of theirs is asked for or written down any more. */
  end() {
    this.patience.giveUp();
    this.composers.forEach((composer) => composer.forget());
  }

  /** For texts with a screen of their own, which keeps them until this resolves. */
  async send(sent: NewChatbotMessage): Promise<void> {
    const { chatbotThreadId, message: text } = sent;
    const name = `${chatbotThreadId} ${text}`;
    const id = sent.id || this.unheard.get(name) || `${chatbotThreadId}_${this.world.newId()}`;
    const message = { ...sent, id };
    this.delivery.show(message);
    try {
      await this.delivery.deliver(message);
      this.unheard.delete(name);
    } catch (error) {
      this.delivery.withdraw(message);
      if (!isRefusal(error)) this.unheard.set(name, id);
      throw error;
    }
  }
}
