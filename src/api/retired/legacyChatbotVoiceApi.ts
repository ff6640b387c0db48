import { fails, retired } from './retired';

export const legacyChatbotVoiceApi = retired({
  getChatbotVoicesByChatbotId: fails,
  getChatbotVoiceByVoiceId: fails,
  getUnlockedChatbotVoiceByVoiceId: fails,
  purchaseChatbotVoiceCall: fails,
  getMyChatbotVoiceStats: fails,
});
