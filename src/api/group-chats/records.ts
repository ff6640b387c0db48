import type { LanguageCode } from '../client/contract';

/** A room in which several characters and several people talk. */
export type GroupChatThread = {
  id: string;
  title?: string;
  pinnedAt?: number | null;
  messageCount?: number;
  lastMessage?: { text?: string };
  /** What each member is to the others, by the id of the member's session. */
  relationships?: Readonly<Record<string, string>>;
  /** How many people are in the room. */
  userSessionCount?: number;
};

/** "chatbot" is a character that was added to the room; anything else is a person. */
export type GroupChatSessionType = string;

/** "owner" for the one who made the room. */
export type GroupChatSessionRole = string;

/** An "assistant" message is said by a character, whoever wrote it. */
export type GroupChatMessageType = 'user' | 'assistant' | 'system' | 'environment';

/** Of a line that was written for a character. */
export type GroupChatMessageStatus = 'PROCESSING' | 'COMPLETED' | 'ABORTED';

/** A member of a room: a character of its own, or a person. */
export type GroupChatSession = {
  id: string;
  sessionType?: GroupChatSessionType;
  role?: GroupChatSessionRole;
  userId?: string;
  /** Of a person: the own character whom they play, if any. */
  chatbotId?: string;
  lastReadAt?: number;
  unreadMessageCount?: number;
  /** These two are about the chat of the people alone. */
  lastUserMessageReadAt?: number;
  unreadUserMessageCount?: number;
};

export type GroupChatMessage = {
  id: string;
  type: GroupChatMessageType;
  status?: GroupChatMessageStatus;
  message?: string;
  /** Who sent the message or asked for it. A notice that has one is for this person alone. */
  userId?: string;
  chatbotId?: string;
  createdAt: number;
  languageCode?: LanguageCode;
  photoUrls?: string[];
  modified?: boolean;
  modifiedReason?: string;
  /** The service has not answered yet: the message is known to this phone alone. */
  isUnconfirmed?: boolean;
};

export const isCharacterSession = ({ sessionType }: GroupChatSession) => sessionType === 'chatbot';
