import { fails, retired } from './retired';

export const legacyNovelInterestApi = retired({
  getMyChatbotNovelInterests: fails,
  createChatbotNovelInterest: fails,
  deleteChatbotNovelInterest: fails,
  getChatbotNovelInterestsByNovelId: fails,
});
