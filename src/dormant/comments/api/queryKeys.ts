import type { ChatbotCommentSort, CommentAddress } from '@/api/chatbot-comments/records';

/**
 * A key with fewer fields reaches more lists: without an order, it reaches those of a character in
 * every order.
 */
export const chatbotCommentQueryKeys = {
  chatbotComment: (by: CommentAddress) => ['chatbotComment', by],
  chatbotComments: (by: { chatbotId: string; sortBy?: ChatbotCommentSort }) => [
    'chatbotComments',
    by,
  ],
  chatbotCommentsPreview: (by: { chatbotId: string }) => ['chatbotPreviewComments', by],
  chatbotCommentLikedUser: (by: CommentAddress) => ['chatbotCommentLikedUser', by],
  chatbotSubComments: (by: CommentAddress) => ['chatbotSubComments', by],
  chatbotCommentSetting: () => ['chatbotCommentSetting'],
};
