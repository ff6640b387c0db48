export const blockQueryKeys = {
  userBlockedChatbotsAll: () => ['userBlockedChatbotsAll'],
  isBlockedUser: (id: string) => ['isBlockedUser', id],
  userBlockedChatbotById: (id: string) => ['userBlockedChatbotById', id],
};
