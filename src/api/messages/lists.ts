import { queryKeys } from '../cache/queryKeys';
import { useOffsetPages } from '../cache/useOffsetPages';
import type { MessageOrder } from './contract';
import { getChatbotMessagesByThreadId } from './requests';

/** Lists of single messages of a room; `patch.ts` keeps what they show up to date. */

type Bookmarks = { threadId: string; bookmarkSortBy: MessageOrder };

export const useChatbotThreadBookmarks = ({ threadId, bookmarkSortBy }: Bookmarks) =>
  useOffsetPages({
    queryKey: queryKeys.chatbotThreadBookmark({ threadId, bookmarkSortBy }),
    async fetchPage(from) {
      const { messages } = await getChatbotMessagesByThreadId({
        threadId,
        from,
        limitSize: 20,
        orderBy: bookmarkSortBy,
        bookmarkedAt: true,
        types: undefined,
      });
      return messages;
    },
    // A message whose bookmark was removed stays on show until the list is opened again.
    isCounted: ({ bookmarkedAt }) => bookmarkedAt != null,
  });

/** The messages that say what the character thinks, newest first. */
export const useInnerThoughtsByThreadId = ({ chatbotThreadId }: { chatbotThreadId: string }) =>
  useOffsetPages({
    queryKey: queryKeys.innerThoughtsByThreadId(chatbotThreadId),
    async fetchPage(from) {
      const { messages } = await getChatbotMessagesByThreadId({
        threadId: chatbotThreadId,
        from,
        limitSize: 10,
        hasInnerThoughts: true,
        types: undefined,
      });
      return messages;
    },
  });
