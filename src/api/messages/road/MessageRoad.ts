import type { QueryClient } from '@tanstack/react-query';

import { isMissing } from '../../client/ApiError';
import { RetryTimer } from '../../client/RetryTimer';
import type { ChatbotThread } from '../../threads/contract';
import { Composer } from './Composer';
import { Delivery } from './Delivery';
import { DraftStore } from './DraftStore';
import { findRoom } from './findRoom';
import type { MessageDependencies } from './MessageDependencies';
import { RoomFeed } from './RoomFeed';
import { findRoomsWithDrafts } from './storedDrafts';

type Rooms<Part> = Map<string, Part>;

const talkedAt = ({ lastMessage }: Pick<ChatbotThread, 'lastMessage'>) =>
  lastMessage?.createdAt ?? 0;

/**
 * Handles each message from its first letter to its reply, for all rooms. No text gets lost, and
 * none is sent twice. This code needs neither React nor a device, so its test can play thousands of
 * failures.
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
    this.retryTimer = new RetryTimer(this.dependencies.after);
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

  /**
   * Call this when the person or the connection is back. Fetches what the open rooms may have
   * missed.
   */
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
   * After the end of the session, nothing of the person is fetched or stored. A sign-out then
   * deletes the stored drafts. If the service has only refused the sign-in, they stay on the phone
   * for this person.
   */
  end() {
    this.hasEnded = true;
    this.retryTimer.stop();
    this.composers.forEach((composer) => composer.forget());
  }

  /** For rooms that the person has deleted. The unsent text in them is deleted, too. */
  giveUp(threadIds: readonly string[]) {
    return Promise.all(threadIds.map((threadId) => this.composer(threadId).empty()));
  }

  /**
   * Call this when a room is gone. Its unsent text moves to the newer room with the same character.
   * Resolves to false if there is no such text or no such room. Then the text stays where it is.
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
   * Fetches the unsent text from earlier rooms with the same character, if those rooms are gone.
   * Resolves to true if there was any.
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
