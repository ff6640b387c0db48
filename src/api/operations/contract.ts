export type IntimacyThreshold = { baseScore: number; nextLevelScore: number };
export type ChatbotThreadSettings = { levels: Record<string, IntimacyThreshold> };
export type SurveyBannerInfo = { shortLink: string; backgroundImage: string; show: boolean };

export type OperationContract = {
  'GET /operations/chatbot-thread-settings': {
    answer: { chatbotThreadSettings: ChatbotThreadSettings };
  };
  'GET /operations/restricted-time': { answer: { isRestrictedTime: boolean } };
  'GET /operations/show-beta-test-banner': { answer: { showBetaTestBanner: boolean } };
  'GET /operations/survey-banners': { answer: SurveyBannerInfo[] };
  'GET /operations/invitation-limit': { answer: { invitationLimit: number } };
};
