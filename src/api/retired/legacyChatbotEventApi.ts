import { fails, resolves, retired } from './retired';

export const legacyChatbotEventApi = retired({
  getPublicChatbotEventsByChatbotId: resolves([]),
  getMyChatbotEvents: fails,
  getChatbotEventById: fails,
  createChatbotEvent: fails,
  updateChatbotEvent: fails,
  deleteChatbotEvent: fails,
  updateChatbotEventOrders: fails,
});
