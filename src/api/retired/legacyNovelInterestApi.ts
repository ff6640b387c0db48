import { fails, retired } from './retired';

type Interest = { novelId: string };

export const legacyNovelInterestApi = retired({
  getMyChatbotNovelInterests: fails<() => Promise<Interest[]>>,
  createChatbotNovelInterest: fails<(interest: Interest) => Promise<unknown>>,
  deleteChatbotNovelInterest: fails<(interest: Interest) => Promise<unknown>>,
  getChatbotNovelInterestsByNovelId: fails,
});
