import type { ChatbotScope } from '../chatbots/contract';

/** An episode of a character's story, from which the character draws in the rooms it applies to. */
export type ChatbotEvent = {
  id: string;
  chatbotId: string;
  /** Of its author. */
  uid: string;
  /** The creator's events are public. A private one is known to its author alone. */
  scope: ChatbotScope;
  title: string;
  description: string;
  /** When and where it takes place. */
  timeline: string;
  /** Others than the creator see that it exists, but cannot open it. */
  isHidden?: boolean;
  /** The place in its list, from 0. */
  order?: number | null;
  createdAt: number;
};

export const PUBLIC_CHATBOT_EVENT_COUNT_LIMIT = 20;
export const PRIVATE_CHATBOT_EVENT_COUNT_LIMIT = 20;
export const CHATBOT_EVENT_DESCRIPTION_MAX_LENGTH = 2000;
export const MAX_LENGTH_TIMELINE = 30;
export const MAX_LENGTH_TITLE = 30;

/** In the order that was given to them, or the oldest first. */
export const sortChatbotEvents = (events: readonly ChatbotEvent[]): ChatbotEvent[] =>
  [...events].sort((one, other) =>
    typeof one.order === 'number' && typeof other.order === 'number'
      ? one.order - other.order
      : one.createdAt - other.createdAt,
  );
