import type { QueryClient } from '@tanstack/react-query';

import type { ChatbotThread } from '../../threads/contract';
import type { ChatbotMessage, NewChatbotMessage } from '../contract';
import type { MessageAddress, MessageObserver } from '../requests';

type Room = Pick<ChatbotThread, 'id' | 'chatbotId' | 'lastMessage'>;
type Pages = { threadId: string; from: number; limitSize: number };

/**
 * What the message road needs of the device and the service. Its test puts others in their place.
 */
export type MessageDependencies = {
  /** By the phone's clock. */
  now: () => number;
  /** By the service's clock, for what is compared with the times of its messages. */
  serviceTime: () => number;
  /** Runs something later; the returned function cancels it. */
  after: (milliseconds: number, run: () => void) => () => void;
  newId: () => string;
  storage: {
    keys: () => Promise<readonly string[]>;
    read: (keys: readonly string[]) => Promise<unknown[]>;
    /** Writes all entries or none, since the app may be killed at any moment. */
    write: (entries: readonly { key: string; value: unknown }[]) => Promise<void>;
    remove: (keys: readonly string[]) => Promise<void>;
  };
  /** Resolves to the function that unlocks the name, or to null when another browser tab has it. */
  lock: (name: string) => Promise<(() => void) | null>;
  /** How many tabs may write in one room side by side. */
  tabsPerRoom: number;
  /** Asks for the balance anew. */
  refreshBalance: (cache: QueryClient) => void;
  /** Its requests fail when nobody answers for half a minute. */
  service: {
    create: (message: NewChatbotMessage) => Promise<unknown>;
    get: (by: MessageAddress) => Promise<ChatbotMessage>;
    /** The same for a message that was there. It fails as missing only once it is surely gone. */
    getAgain: (by: MessageAddress) => Promise<ChatbotMessage>;
    /** Newest first. */
    list: (pages: Pages) => Promise<{ messages: ChatbotMessage[]; total: number }>;
    listen: (threadId: string, observer: MessageObserver) => { unsubscribe: () => void };
    getRoom: (threadId: string, cache: QueryClient) => Promise<unknown>;
    /** All rooms of the person. */
    listRooms: () => Promise<readonly Room[]>;
  };
};
