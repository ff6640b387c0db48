export const contactQueryKeys = {
  myChatbotContacts: () => ['myChatbotContacts'],
  myRecentUpdatedOrAddedChatbotContacts: () => ['myRecentUpdatedOrAddedChatbotContacts'],
  chatbotContact: (chatbotId: string, userId?: string) => ['chatbotContact', chatbotId, userId],
};
