import { fails, resolves, retired, throwsAtCall } from './retired';

export const legacyChatbotThreadApi = retired({
  findMyChatbotThreads: fails,
  listenMyChatbotThreads: throwsAtCall,
  updateChatbotThread: fails,
  deleteChatbotSituationScript: fails,
  getChatbotThreadById: fails,
  findChatbotThreads: fails,
  getChatbotThreadSettings: fails,
  generateUserChatbotMessage: fails,
  deleteMultipleChatbotThread: fails,
  createNewThread: fails,
  getChatbotThreadCountByChatbotId: resolves(0),
  getChatbotThreadUserProfiles: fails,
  updateChatbotThreadUserProfile: fails,
  getChatbotThreadDisplaySetting: resolves(null),
  updateChatbotThreadDisplaySetting: fails,
  isChatbotThreadExisted: fails,
  getCustomResponseSetting: fails,
  updateCustomResponseSetting: fails,
  regenerateSummary: fails,
  invokeDirectorAgent: fails,
});
