type MyChatbots = { uid: string; sortOption?: string; scope?: string };

export const chatbotQueryKeys = {
  myChatbotsBy: (by: MyChatbots) => ['myChatbots', by.uid, by],
  searchChatbots: (by: { query: string; languageCode?: string }) => ['searchChatbots', by],
  popularChatbots: () => ['popularChatbots'],
  chatbotCategories: () => ['chatbotCategories'],
  getChatbotRecommendations: () => ['getChatbotRecommendations'],
  userLikedSituations: () => ['userLikedSituations'],
  chatbotRecommendationSetting: () => ['chatbotRecommendationSetting'],
  publicChatbotsByTag: (id: string) => ['publicChatbotsByTag', id],
  myChatbots: (id: string) => ['myChatbots', id],
  myHiddenChatbots: (id: string) => ['myHiddenChatbots', id],
  chatbotsByUserId: (id: string) => ['chatbotsByUserId', id],
  chatbotThreadCountByChatbotId: (id: string) => ['chatbotThreadCountByChatbotId', id],
  originalChatbots: (by: { langCode: string }) => ['originalChatbots', by],
  isLikedFirstSituation: (by: { chatbotId: string }) => ['isLikedFirstSituation', by],
  publicChatbots: (by: { hashtagName?: string; isOriginal?: boolean }) => ['chatbots', by],
};
