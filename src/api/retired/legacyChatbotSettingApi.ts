import { fails, retired } from './retired';

export const legacyChatbotSettingApi = retired({
  createChatbotSettingDraft: fails,
  updateChatbotSettingDraft: fails,
  findPendingChatbotSettingDrafts: fails,
  getChatbotSettingOperation: fails,
  getChatbotSettingDrafts: fails,
});
