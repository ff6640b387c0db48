import type { GroupChatMessage, GroupChatSession } from '@/api/group-chats/records';

type Reader = { userId: string; session?: GroupChatSession | null };

export const isMine = ({ userId }: GroupChatMessage, reader: Reader) =>
  reader.userId !== '' && userId === reader.userId;

/**
 * True for messages that the person writes as themselves, or as the character that they play. False
 * for lines that they order from other characters.
 */
export const isOnOwnSide = (message: GroupChatMessage, reader: Reader) =>
  isMine(message, reader) &&
  (message.type === 'user' ||
    (message.type === 'assistant' && message.chatbotId === reader.session?.chatbotId));

/** Some notices are only for one person. */
export const isForReader = (message: GroupChatMessage, reader: Reader) =>
  message.type !== 'system' || !message.userId || isMine(message, reader);
