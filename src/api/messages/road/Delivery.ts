import type { QueryClient } from '@tanstack/react-query';

import { isMissing, isRefusal } from '../../client/ApiError';
import { withoutUnconfirmed } from '../cachedRoom';
import type { NewChatbotMessage } from '../contract';
import { changeRoom, readRoom, upsertMessage } from '../patch';
import { answered, type MessageDependencies } from './MessageDependencies';
import type { RetryTimer } from './RetryTimer';

const ASK_AFTER = 2_000;

export type NamedMessage = NewChatbotMessage & { id: string };

/** Sends a message, and finds out whether the service has it when no answer came. */
export class Delivery {
  constructor(
    private readonly cache: QueryClient,
    private readonly dependencies: MessageDependencies,
    private readonly retryTimer: RetryTimer,
  ) {}

  /** Puts a message into its room before the service has it, below all others. */
  show(message: NamedMessage): number {
    const newest = readRoom(this.cache, message.chatbotThreadId).items.at(-1)?.createdAt ?? 0;
    const createdAt = Math.max(this.dependencies.now(), newest + 1);
    const reserveMessageStatus = message.type === 'user' ? 'PENDING' : undefined;
    upsertMessage(this.cache, { ...message, createdAt, reserveMessageStatus, isUnconfirmed: true });
    return createdAt;
  }

  withdraw({ id, chatbotThreadId }: Pick<NamedMessage, 'id' | 'chatbotThreadId'>) {
    changeRoom(this.cache, chatbotThreadId, (room) => withoutUnconfirmed(room, id));
  }

  /** Resolves when the service has the message, rejects when it does not. */
  async deliver(message: NamedMessage): Promise<void> {
    const { id, chatbotThreadId: threadId } = message;
    try {
      await answered(this.dependencies, (signal) =>
        this.dependencies.service.create(message, signal),
      );
      this.confirm(threadId, id);
    } catch (error) {
      // A conflict means that the service has the message already.
      if (isRefusal(error) && error.status !== 409) throw error;
      await this.retryTimer.wait(ASK_AFTER);
      if (!(await this.isKnown(threadId, id))) throw error;
    }
  }

  /** Asks until there is an answer. Without one, nobody knows whether the message was sent. */
  async isKnown(threadId: string, messageId: string): Promise<boolean> {
    for (let failures = 0; ; failures += 1) {
      try {
        const message = await answered(this.dependencies, (signal) =>
          this.dependencies.service.get({ threadId, messageId }, signal),
        );
        upsertMessage(this.cache, message);
        return true;
      } catch (error) {
        if (isMissing(error)) return false;
        await this.retryTimer.waitForRetry(failures);
      }
    }
  }

  private confirm(threadId: string, id: string) {
    const { items } = readRoom(this.cache, threadId);
    const shown = items.findLast((each) => each.id === id && each.isUnconfirmed);
    if (shown) upsertMessage(this.cache, { ...shown, isUnconfirmed: undefined });
  }
}
