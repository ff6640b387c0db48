import { fails, retired } from './retired';

export const legacyMessageApi = retired({
  retryChatMessage: fails,
  getMessageRefByMessageId: fails,
  getNextChatbotMessages: fails,
  getChatbotMessagesFromTo: fails,
  searchMessage: fails,
  searchChatbot: fails,
});
