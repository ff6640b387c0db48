import type { GroupChatMessage, GroupChatSession } from '@/api/group-chats/records';

type Reader = { userId: string; session?: GroupChatSession | null };

export const isMine = ({ userId }: GroupChatMessage, reader: Reader) =>
  reader.userId !== '' && userId === reader.userId;

/** What somebody says themselves or as the character they play; not what they let others say. */
export const isOnOwnSide = (message: GroupChatMessage, reader: Reader) =>
  isMine(message, reader) &&
  (message.type === 'user' ||
    (message.type === 'assistant' && message.chatbotId === reader.session?.chatbotId));

/** Some notices are for one person alone. */
export const isForReader = (message: GroupChatMessage, reader: Reader) =>
  message.type !== 'system' || !message.userId || isMine(message, reader);
