export const bestChallengeQueryKeys = {
  bestChallengeChatbot: (id: string) => ['bestChallengeChatbot', id],
  chatbotFilterableHashtagsByLanguage: (id: string) => ['chatbotFilterableHashtagsByLanguage', id],
  bestChallengeChatbotReport: (id: string) => ['bestChallengeChatbotReport', id],
  bestChallengeChatbots: (by: {
    by: string;
    limit: number;
    category?: readonly string[];
    languageCode?: string;
    visibleLanguageCode?: string;
  }) => ['bestChallengeChatbots', by],
};
