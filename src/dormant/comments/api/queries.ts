/*
 * Reads comments from the service through the query cache. The two list hooks fetch page by page
 * and turn each answer into the same shape of items and last. They also name a key for each
 * comment, the same one that useChatbotComment reads, so lists and single views refer to one
 * record. The heart has its own query, because it depends on who is signed in.
 */
import { useQuery } from '@tanstack/react-query';

import { useCursorPages } from '@/api/cache/useCursorPages';
import type {
  ChatbotComment,
  ChatbotCommentSort,
  CommentAddress,
} from '@/api/chatbot-comments/records';
import { legacyChatbotCommentApi } from '@/api/retired/legacyChatbotCommentApi';
import { useAuthUserId } from '@/api/session/authState';

import { chatbotCommentQueryKeys } from './queryKeys';

/**
 * In milliseconds. The lists and the heart count as fresh for this long, so mounting them again
 * within that time does not fetch by itself.
 */
const TEN_MINUTES = 600_000;
const PAGE_SIZE = 10;

type Board = {
  chatbotId: string;
  sortBy?: ChatbotCommentSort;
  limit?: number;
  /** Fetches only the few comments that other screens show. */
  isPreview?: boolean;
};

/** The comments on the board of a character, without the replies. */
export const useChatbotComments = ({
  chatbotId,
  sortBy = 'popular',
  limit = PAGE_SIZE,
  isPreview = false,
}: Board) =>
  useCursorPages({
    queryKey: isPreview
      ? chatbotCommentQueryKeys.chatbotCommentsPreview({ chatbotId })
      : chatbotCommentQueryKeys.chatbotComments({ chatbotId, sortBy }),
    staleTime: TEN_MINUTES,
    // The startAfter value marks where the page begins, and last is handed back to useCursorPages
    // with the items.
    async fetchPage(startAfter) {
      const page = await legacyChatbotCommentApi.getChatbotComments({
        chatbotId,
        limit,
        startAfter,
        isPreview,
        sortBy,
      });
      return { items: page.chatbotComments, last: page.last };
    },
    // This must stay the key that useChatbotComment uses. Otherwise a change to one comment, such
    // as a new like count, would miss the record behind the list.
    recordKey: ({ id: commentId }) =>
      chatbotCommentQueryKeys.chatbotComment({ chatbotId, commentId }),
  });

/**
 * The replies to one comment, where commentId is the parent. In recordKey, the id is that of the
 * reply itself.
 */
export const useChatbotSubComments = ({ chatbotId, commentId }: CommentAddress) =>
  useCursorPages({
    queryKey: chatbotCommentQueryKeys.chatbotSubComments({ chatbotId, commentId }),
    staleTime: TEN_MINUTES,
    async fetchPage(startAfter) {
      const page = await legacyChatbotCommentApi.getChatbotSubComments({
        chatbotId,
        commentId,
        limit: PAGE_SIZE,
        startAfter,
      });
      return { items: page.subComments, last: page.last };
    },
    recordKey: ({ id }) => chatbotCommentQueryKeys.chatbotComment({ chatbotId, commentId: id }),
  });

/** Null if the comment was deleted. */
export const useChatbotComment = (address: CommentAddress) =>
  useQuery<ChatbotComment | null>({
    queryKey: chatbotCommentQueryKeys.chatbotComment(address),
    // TanStack Query treats undefined as a failed result, so a comment that is not found is turned
    // into null.
    queryFn: async () => (await legacyChatbotCommentApi.findChatbotCommentById(address)) ?? null,
    enabled: address.commentId !== '',
    // A comment comes with its list. It is fetched again only if a change invalidates this key.
    staleTime: Infinity,
  });

/** Whether the signed-in person likes a comment. */
export function useIsChatbotCommentLikedUser(address: CommentAddress) {
  // The id is an empty string when there is none, and the query then stays disabled, as it does
  // for an empty chatbotId or commentId.
  const userId = useAuthUserId();
  return useQuery<boolean>({
    queryKey: chatbotCommentQueryKeys.chatbotCommentLikedUser(address),
    // The answer is used only for whether it exists: a record becomes true, and null or undefined
    // becomes false.
    queryFn: async () =>
      Boolean(await legacyChatbotCommentApi.getChatbotCommentLikedUser({ ...address, userId })),
    enabled: address.chatbotId !== '' && address.commentId !== '' && userId !== '',
    staleTime: TEN_MINUTES,
  });
}
