import { createContext, use } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';

/**
 * What a person can do about a message. The room has one host for all its dialogs, menus and
 * requests; a row only says which message is meant. Outside of a room there is none, and the rows
 * are only there to be read.
 */
export type RoomActions = {
  /** By a long press, the context menu, or one of the smileys under a reply. */
  openMessageMenu?: (message: ChatbotMessage) => Promise<void>;
  /** By a double tap on a reply. */
  likeMessage?: (message: ChatbotMessage) => void;
  /** Resolves when the service has answered, or the person thought better of it. */
  stopReply?: (message: ChatbotMessage) => Promise<void>;
  /** Another try for a message that got no answer. */
  retryMessage?: (message: ChatbotMessage) => Promise<void>;
  explainLatency?: () => void;
};

const nothing: RoomActions = {};

export const RoomActionsContext = createContext<RoomActions>(nothing);

export const useRoomActions = () => use(RoomActionsContext);
