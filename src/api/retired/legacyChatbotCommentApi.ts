import { fails, retired } from './retired';

export const legacyChatbotCommentApi = retired({
  getChatbotComments: fails,
  getChatbotSubComments: fails,
  findChatbotCommentById: fails,
  createChatbotComment: fails,
  deleteChatbotComment: fails,
  likeChatbotComment: fails,
  unlikeChatbotComment: fails,
  getChatbotCommentLikedUser: fails,
  translateChatbotComment: fails,
  createChatbotCommentReport: fails,
});
