import type { GroupChatMessage } from '@/api/group-chats/records';

/** Says whose turn it is in a room. */
export type Turn = {
  /** The newest message of a person or a character. */
  lastMessage?: GroupChatMessage;
  /** The character that has said the newest finished line. It continues only if the person says how. */
  lastCompletedMessageChatbotId?: string;
  /** True if nobody has said anything yet. */
  hasOnlySystemMessages: boolean;
};

const isSaid = ({ type, status }: GroupChatMessage) =>
  (type === 'user' || type === 'assistant') && status !== 'ABORTED';

/** The newest message comes first. */
export const turnAfter = (messages: readonly GroupChatMessage[]): Turn => ({
  lastMessage: messages.find(isSaid),
  lastCompletedMessageChatbotId: messages.find(
    ({ status, chatbotId }) => status === 'COMPLETED' && chatbotId,
  )?.chatbotId,
  hasOnlySystemMessages: messages.every(
    ({ type, status }) => type === 'system' || status === 'ABORTED',
  ),
});

export const spokeLast = (chatbotId: string, lastMessage?: GroupChatMessage) =>
  lastMessage?.chatbotId === chatbotId;

type Speaker = {
  chatbotId: string;
  canSpeak: boolean;
  /** "writing" while the character's line is being written, "ready" if it would like to speak. */
  mark?: 'writing' | 'ready';
};

/** The characters of a room. Those that may speak come first. */
export function speakersOf(
  chatbotIds: readonly string[],
  lastMessage: GroupChatMessage | undefined,
  isBlocked: boolean,
): Speaker[] {
  const status = lastMessage?.status;
  const speakers = chatbotIds.map((chatbotId): Speaker => {
    const isLast = spokeLast(chatbotId, lastMessage);
    return {
      chatbotId,
      canSpeak: !isBlocked && !isLast,
      mark:
        isLast && status === 'PROCESSING'
          ? 'writing'
          : !isLast && status === 'COMPLETED'
            ? 'ready'
            : undefined,
    };
  });
  return speakers.sort((one, other) => Number(other.canSpeak) - Number(one.canSpeak));
}
