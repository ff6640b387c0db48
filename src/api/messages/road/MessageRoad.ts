import type { QueryClient } from '@tanstack/react-query';

import { isMissing } from '../../client/ApiError';
import type { ChatbotThread } from '../../threads/contract';
import { Composer } from './Composer';
import { Delivery } from './Delivery';
import { DraftStore } from './DraftStore';
import { findRoom } from './findRoom';
import type { MessageDependencies } from './MessageDependencies';
import { RetryTimer } from './RetryTimer';
import { RoomFeed } from './RoomFeed';
import { findRoomsWithDrafts } from './storedDrafts';

type Rooms<Part> = Map<string, Part>;

const talkedAt = ({ lastMessage }: Pick<ChatbotThread, 'lastMessage'>) =>
  lastMessage?.createdAt ?? 0;

/**
 * Everything between the first letter of a message and its answer, for all rooms. No text gets lost
 * and none is sent twice. It needs neither React nor a device, so that its test can run it through
 * thousands of failures.
 */
export class MessageRoad {
  private readonly retryTimer: RetryTimer;
  private readonly delivery: Delivery;
  private readonly draftStore: DraftStore;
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
    this.dependencies = {
      ...dependencies,
      storage: {
        ...storage,
        write: async (entries) => {
          if (!this.hasEnded) await storage.write(entries);
        },
        remove: async (keys) => {
          if (!this.hasEnded) await storage.remove(keys);
        },
      },
      after: (milliseconds, run) =>
        after(milliseconds, () => {
          if (!this.hasEnded) run();
        }),
    };
    this.retryTimer = new RetryTimer(this.dependencies);
    this.draftStore = new DraftStore(this.dependencies);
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

  /** The person or the connection is back: asks for what the open rooms may have missed. */
  refresh() {
    this.feeds.forEach((feed) => void feed.refresh());
  }

  composer(threadId: string): Composer {
    const known = this.composers.get(threadId);
    if (known) return known;
    const { cache, dependencies, delivery, draftStore } = this;
    const composer = new Composer(threadId, cache, dependencies, delivery, draftStore);
    this.composers.set(threadId, composer);
    return composer;
  }

  /**
   * When the session ends, nothing of the person is fetched or stored any more. What is stored already
   * stays for whoever was merely turned away; a sign-out wipes it.
   */
  end() {
    this.hasEnded = true;
    this.retryTimer.stop();
    this.composers.forEach((composer) => composer.forget());
  }

  /** The person has deleted these rooms, and with them what they were writing there. */
  giveUp(threadIds: readonly string[]) {
    return Promise.all(threadIds.map((threadId) => this.composer(threadId).empty()));
  }

  /**
   * This room is gone. What was written in it moves to the room with the same character that was begun
   * since. False when there is no such text or room: then it stays where it is.
   */
  async moveTextsFrom(threadId: string): Promise<boolean> {
    const composer = this.composer(threadId);
    const end = composer.use();
    try {
      const room = await composer.getRoom();
      if (!room) return false;
      const [next] = (await this.dependencies.service.listRooms())
        .filter(({ id, chatbotId }) => chatbotId === room.chatbotId && id !== threadId)
        .filter(({ id }) => !room.others.includes(id))
        .sort((one, other) => talkedAt(other) - talkedAt(one));
      return next !== undefined && (await composer.empty(this.composer(next.id)));
    } finally {
      end();
    }
  }

  /**
   * Brings what was written in earlier rooms with the same character, if they are gone. True when there
   * was such text.
   */
  async moveTextsTo(threadId: string): Promise<boolean> {
    const chatbotId = findRoom(this.cache, threadId)?.chatbotId;
    const earlier = (await findRoomsWithDrafts(this.dependencies)).filter(
      (each) =>
        each.chatbotId === chatbotId &&
        each.threadId !== threadId &&
        !each.others.includes(threadId),
    );
    let hasMoved = false;
    for (const id of new Set(earlier.map((each) => each.threadId))) {
      if (!(await this.isGone(id))) continue;
      hasMoved = (await this.composer(id).empty(this.composer(threadId))) || hasMoved;
    }
    return hasMoved;
  }

  private isGone = (threadId: string): Promise<boolean> =>
    this.dependencies.service.getRoom(threadId, this.cache).then(() => false, isMissing);
}
