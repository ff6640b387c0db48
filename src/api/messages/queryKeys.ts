import type { MessageOrder } from './contract';

type Messages = { threadId: string; orderBy?: MessageOrder; types?: readonly string[] };
type MessageAddress = { threadId: string; messageId: string };

/** Lists beside the one of the room itself, of all types. */
const messagesInOrder = (threadId: string, orderBy?: MessageOrder) => [
  'chatbotMessages',
  threadId,
  orderBy,
];

export const messageQueryKeys = {
  nextChatbotMessages: ({ threadId, messageId }: MessageAddress) => [
    ['nextChatbotMessages', threadId, messageId],
  ],
  innerThoughtsByThreadId: (id: string) => ['innerThoughtsByThreadId', id],
  searchChatbotThreadMessage: (id: string) => ['searchChatbotThreadMessage', id],
  chatbotMessagesFromTo: (by: { threadId: string; from?: number; to?: number }) => [
    'chatbotMessagesFromTo',
    by,
  ],
  chatbotThreadBookmark: (by: { threadId: string; bookmarkSortBy?: MessageOrder }) => [
    'chatbotThreadBookmark',
    by,
  ],
  messagesInOrder,
  /**
   * Parts that are left out matter: the key with the thread's id alone holds the messages of its
   * room.
   */
  chatbotMessages: ({ threadId, orderBy, types }: Messages) => [
    ...messagesInOrder(threadId, orderBy),
    types,
  ],
  threadTypingMessage: (threadId: string) => ['threadTypingMessage', threadId],
  variantChatbotMessages: (by: MessageAddress & { variantCollectionName: string }) => [
    'variantChatbotMessages',
    by.threadId,
    by.messageId,
    by.variantCollectionName,
  ],
  messageTestById: (by: { messageTestId: string }) => ['messageTest', by],
};
