import type { QueryClient } from '@tanstack/react-query';

import {
  ApiError,
  EmptyAnswer,
  isMissing,
  isMissingOrEmpty,
  isNamedRefusal,
  isRefusal,
} from '../../client/ApiError';
import type { RetryTimer } from '../../client/RetryTimer';
import { withoutUnconfirmed } from '../cachedRoom';
import type { ChatbotMessage, NewChatbotMessage } from '../contract';
import { changeRoom, readRoom, upsertMessage } from '../patch';
import type { Outgoing } from './Drafts';
import type { MessageDependencies } from './MessageDependencies';

type NamedMessage = NewChatbotMessage & { id: string };

type Circumstances = {
  /** Runs before each attempt. If it resolves to false, there are no more attempts. */
  mayTry?: () => Promise<boolean>;
  /** Whether a message with this id was already sent, but got no answer. */
  wasSentBefore?: boolean;
};

type Question = {
  /**
   * If the service answers only with errors for this many milliseconds, it does not have the
   * message.
   */
  patience?: number;
  /**
   * Whether the service has already said why it refuses the message. Then silence also means that
   * it does not have the message.
   */
  isExplained?: boolean;
};

const LONG_PATIENCE = 30_000;
const SHORT_PATIENCE = 1_000;

/**
 * The number of 404s without a code in a row after which a message counts as refused, even if its
 * room exists.
 */
const MOST_EMPTY_ANSWERS = 3;

/** Sends messages, and finds out whether the service has them. */
export class Delivery {
  constructor(
    private readonly cache: QueryClient,
    private readonly dependencies: MessageDependencies,
    private readonly retryTimer: RetryTimer,
    private readonly onDelivered: (threadId: string) => void,
  ) {}

  /** Shows a message as the newest one of its room before the service has it. */
  show(message: NamedMessage): number {
    const newest = readRoom(this.cache, message.chatbotThreadId).items.at(-1)?.createdAt ?? 0;
    const createdAt = Math.max(this.dependencies.serviceTime(), newest + 1);
    this.put({ ...message, createdAt });
    return createdAt;
  }

  /** Shows the message again after a restart of the app, in its former place. */
  showAgain(threadId: string, { id, type, text, multiProfileId, createdAt }: Outgoing) {
    this.put({ id, type, message: text, multiProfileId, createdAt, chatbotThreadId: threadId });
  }

  private put(message: ChatbotMessage) {
    const reserveMessageStatus = message.type === 'user' ? 'PENDING' : undefined;
    upsertMessage(this.cache, { ...message, reserveMessageStatus, isUnconfirmed: true });
  }

  withdraw({ id, chatbotThreadId }: Pick<NamedMessage, 'id' | 'chatbotThreadId'>) {
    changeRoom(this.cache, chatbotThreadId, (room) => withoutUnconfirmed(room, id));
  }

  /**
   * Resolves to true when the service has the message, and to false when the person no longer wants
   * to send it. Rejects when the service refuses it. Without an answer, it asks whether the service
   * has the message, and only sends it again if not: a second message with the same id might cost
   * jam.
   */
  async deliver(
    message: NamedMessage,
    { mayTry = async () => true, wasSentBefore = false }: Circumstances = {},
  ): Promise<boolean> {
    const { id, type, chatbotThreadId: threadId } = message;
    let emptyAnswers = 0;
    for (let failures = 0; await mayTry(); failures += 1) {
      const isRepeated = wasSentBefore || failures > 0;
      if (isRepeated) {
        if (await this.isKnown(threadId, id, { patience: SHORT_PATIENCE })) return true;
        // The person may have taken the message back meanwhile.
        if (!(await mayTry())) return false;
      }
      try {
        const answer = await this.dependencies.service.create(message);
        // An empty answer may come from a gateway that has not passed the message on.
        if (answer === null) throw new Error('Not sent');
        const { items } = readRoom(this.cache, threadId);
        // The person has taken the message back, but the service already had it.
        const isHidden = !items.some((each) => each.id === id);
        // If an earlier attempt arrived first, the message belongs further up in the room. For a
        // situation, no later event tells its place. So the app asks.
        const isUncertain = isHidden || isRepeated || type === 'environment';
        const isFound =
          isUncertain && (await this.isKnown(threadId, id, { patience: SHORT_PATIENCE }));
        if (!isFound) this.confirm(threadId, id);
        return true;
      } catch (failure) {
        const room = failure instanceof EmptyAnswer ? await this.findRoom(threadId) : undefined;
        emptyAnswers = room === 'there' ? emptyAnswers + 1 : 0;
        const isRefused = room === 'gone' || emptyAnswers === MOST_EMPTY_ANSWERS;
        const error = isRefused ? new ApiError('NOT_FOUND', 404) : failure;
        if (isRefusal(error)) {
          // An earlier attempt may have arrived. This is even possible after the first one, since
          // phones and browsers also repeat requests by themselves.
          const isExplained = isNamedRefusal(error);
          const patience = isExplained ? SHORT_PATIENCE : LONG_PATIENCE;
          if (await this.isKnown(threadId, id, { patience, isExplained })) return true;
          throw error;
        }
        await this.retryTimer.waitForRetry(failures);
      }
    }
    return false;
  }

  /**
   * Asks for the room. After a 404 without a code, either the room is gone, or a gateway has lost
   * the service.
   */
  private findRoom = (threadId: string) =>
    this.dependencies.service.getRoom(threadId, this.cache).then(
      () => 'there',
      (error) => (isMissing(error) ? 'gone' : 'unknown'),
    );

  /** Asks whether the service has a message, until there is an answer. */
  async isKnown(
    threadId: string,
    messageId: string,
    { patience = LONG_PATIENCE, isExplained = false }: Question = {},
  ): Promise<boolean> {
    let failingSince: number | undefined;
    for (let failures = 0; ; failures += 1) {
      try {
        const message = await this.dependencies.service.get({ threadId, messageId });
        upsertMessage(this.cache, message);
        this.onDelivered(threadId);
        return true;
      } catch (error) {
        if (isMissingOrEmpty(error)) return false;
        let rest: number | undefined;
        if (isExplained || error instanceof ApiError) {
          const now = this.dependencies.now();
          failingSince ??= now;
          // The clock may also have been put back, so the difference counts in both directions.
          rest = patience - Math.abs(now - failingSince);
          if (rest <= 0) return false;
        }
        await this.retryTimer.waitForRetry(failures, rest);
      }
    }
  }

  private confirm(threadId: string, id: string) {
    const { items } = readRoom(this.cache, threadId);
    const shown = items.findLast((each) => each.id === id && each.isUnconfirmed);
    if (shown) upsertMessage(this.cache, { ...shown, isUnconfirmed: undefined });
    this.onDelivered(threadId);
  }
}
