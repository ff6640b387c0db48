import type { ChatbotCommentSort, CommentAddress } from './records';

/** With fewer fields a key reaches more: the lists of a character in every order. */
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
