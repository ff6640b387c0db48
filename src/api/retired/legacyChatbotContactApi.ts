import { fails, resolves, retired } from './retired';

export const legacyChatbotContactApi = retired({
  getMyChatbotContacts: fails,
  findMyChatbotContacts: resolves([]),
  recentlyAddedOrUpdatedChatbotContacts: fails,
  findChatbotContactById: resolves(null),
  addChatbotContact: fails,
  deleteChatbotContact: fails,
  removeBadgeFromChatbotContact: fails,
  removeStatusMessageFromChatbotContact: fails,
  updateStatusMessageForChatbotContact: fails,
  getChatbotIntimacyStats: fails,
  getAllMyChatbotContacts: fails,
});
