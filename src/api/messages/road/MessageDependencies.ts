import type { ChatbotMessage, NewChatbotMessage } from '../contract';
import type { MessageAddress, MessageObserver } from '../requests';

type Pages = { threadId: string; from: number; limitSize: number };

/**
 * What the message road needs of the device and the service. Its test puts others in their place.
 */
export type MessageDependencies = {
  now: () => number;
  /** Runs something later; the returned function cancels it. */
  after: (milliseconds: number, run: () => void) => () => void;
  newId: () => string;
  storage: {
    read: (keys: readonly string[]) => Promise<unknown[]>;
    /** Writes all entries or none, since the app may be killed at any moment. */
    write: (entries: readonly { key: string; value: unknown }[]) => Promise<void>;
  };
  /** Resolves to the function that unlocks the name, or to null when another browser tab has it. */
  lock: (name: string) => Promise<(() => void) | null>;
  /** How many tabs may write in one room side by side. */
  tabsPerRoom: number;
  service: {
    create: (message: NewChatbotMessage, signal: AbortSignal) => Promise<unknown>;
    get: (by: MessageAddress, signal: AbortSignal) => Promise<ChatbotMessage>;
    /** Newest first. */
    list: (
      pages: Pages,
      signal: AbortSignal,
    ) => Promise<{ messages: ChatbotMessage[]; total: number }>;
    listen: (threadId: string, observer: MessageObserver) => { unsubscribe: () => void };
  };
};

const ANSWER_LIMIT = 30_000;

/**
 * Gives a request up after half a minute without an answer. It may have been carried out all the
 * same.
 */
export function answered<Answer>(
  { after }: Pick<MessageDependencies, 'after'>,
  request: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const limit = new AbortController();
    const cancel = after(ANSWER_LIMIT, () => {
      limit.abort();
      reject(new TypeError('Network request timed out'));
    });
    request(limit.signal).then(resolve, reject).finally(cancel);
  });
}
