import { fails, resolves, retired } from './retired';

export const legacyAppSettingApi = retired({
  getBenefitFactorySetting: fails,
  getEventPage: fails,
  getChatbotCommunitySetting: resolves(null),
  getChatbotNovelSetting: fails,
  getChatTabBannerSetting: fails,
  getChatbotCommentSetting: fails,
  getExploreTabSettings: fails,
  getCustomerServiceHolidayNoticeSettings: fails,
  getGlobalChatbotInstructions: fails,
  getGlobalChatbotInstructionByMode: resolves(null),
  getGlobalChatbotInstructionsByIds: resolves([]),
});
