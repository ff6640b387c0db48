import { fails, retired } from './retired';

export const legacySubThreadApi = retired({
  findChatbotSituationsByChatbotId: fails,
  getChatbotSituationById: fails,
  findMySubChatbotThreads: fails,
  getChatbotSubThreadById: fails,
  updateSubThread: fails,
  getSubThreadMessagesBySubThreadId: fails,
  createSubThreadMessage: fails,
  updateSubThreadMessage: fails,
});
