/**
 * Builds the cache keys in one place, so that queries and mutations name the same entries.
 */
export const chatbotSettingQueryKeys = {
  chatbotSettingOperation: () => ['chatbotSettingOperation'],
  chatbotSettingDraftsByChatbotId: () => ['chatbotSettingDraftsByChatbotId'],
  chatbotSettingsByChatbotId: (chatbotId: string) => ['chatbotSettings', chatbotId],
};
