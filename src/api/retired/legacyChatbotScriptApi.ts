import { fails, retired } from './retired';

export const legacyChatbotScriptApi = retired({
  getChatbotScripts: fails,
  createChatbotScript: fails,
  findChatbotScriptById: fails,
  updateChatbotScript: fails,
  deleteChatbotScript: fails,
  applyChatbotScript: fails,
});
