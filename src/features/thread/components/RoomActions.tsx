import { createContext, use } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';

/**
 * The actions for messages. The room has one host for all menus, dialogs and requests, and a row
 * only passes its message. Outside of rooms there is no host, and messages can only be read.
 */
export type RoomActions = {
  /** By a long press, the context menu, or one of the smileys under a reply. */
  handleLongPress?: (message: ChatbotMessage) => Promise<void>;
  /** By a double tap on a reply. */
  handleAddLike?: (message: ChatbotMessage) => void;
  /** Resolves when the service has answered or the person has cancelled. */
  handlePressAbort?: (message: ChatbotMessage) => Promise<void>;
  /** Another try for a message that got no answer. */
  handlePressRetry?: (message: ChatbotMessage) => Promise<unknown>;
  /** What the character thinks, from the button of a system message. */
  onPressInnerThoughts?: (message: ChatbotMessage) => Promise<void>;
};

const nothing: RoomActions = {};

export const RoomActionsContext = createContext<RoomActions>(nothing);

export const useRoomActions = () => use(RoomActionsContext);
