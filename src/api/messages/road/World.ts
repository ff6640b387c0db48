import type { ChatbotMessage, NewChatbotMessage } from '../contract';
import type { MessageAddress, MessageObserver } from '../requests';

type Pages = { threadId: string; from: number; limitSize: number };

/** All that the road of a message needs of the device and the service. */
export type World = {
  now: () => number;
  /** Runs something later; the returned function calls it off. */
  after: (milliseconds: number, run: () => void) => () => void;
  newId: () => string;
  storage: {
    read: (keys: readonly string[]) => Promise<unknown[]>;
    /** All entries or none: the app may end at any moment. */
    write: (entries: readonly { key: string; value: unknown }[]) => Promise<void>;
  };
  /**
   * Browser tabs share one storage. A tab that holds a name has it to itself until it gives it back
   * or ends; null when another tab has it.
   */
  claim: (name: string) => Promise<(() => void) | null>;
  /** How many tabs may write in one room side by side. */
  seats: number;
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

/** A request without an answer after half a minute is given up; it may have been carried out. */
export function answered<Answer>(
  { after }: Pick<World, 'after'>,
  request: (signal: AbortSignal) => Promise<Answer>,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const limit = new AbortController();
    const callOff = after(ANSWER_LIMIT, () => {
      limit.abort();
      reject(new TypeError('Network request timed out'));
    });
    request(limit.signal).then(resolve, reject).finally(callOff);
  });
}
