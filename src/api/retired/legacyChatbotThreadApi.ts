import type { ChatbotThread } from '../threads/contract';
import { fails, resolves, retired, throwsAtCall } from './retired';

type OfThread = { chatbotThreadId: string };

export const legacyChatbotThreadApi = retired({
  findMyChatbotThreads: fails,
  listenMyChatbotThreads: throwsAtCall,
  updateChatbotThread: fails,
  deleteChatbotSituationScript: fails,
  getChatbotThreadById: fails,
  findChatbotThreads: fails<() => Promise<ChatbotThread[]>>,
  getChatbotThreadSettings: fails,
  generateUserChatbotMessage: fails,
  deleteMultipleChatbotThread: fails,
  createNewThread: fails,
  getChatbotThreadCountByChatbotId: resolves<(of: { chatbotId: string }) => Promise<number>>(0),
  getChatbotThreadUserProfiles: fails,
  updateChatbotThreadUserProfile: fails,
  getChatbotThreadDisplaySetting:
    resolves<(of: OfThread) => Promise<{ simpleUI: boolean } | null>>(null),
  updateChatbotThreadDisplaySetting: fails,
  isChatbotThreadExisted: fails,
  getCustomResponseSetting: fails,
  updateCustomResponseSetting: fails,
  regenerateSummary: fails<(thread: OfThread) => Promise<unknown>>,
  invokeDirectorAgent: fails<(thread: OfThread) => Promise<unknown>>,
});
