export const threadQueryKeys = {
  chatbotThreadDisplaySetting: (by: { chatbotThreadId: string }) => [
    'chatbotThreadDisplaySetting',
    by,
  ],
  allChatbotThreads: () => ['chatbotThreads', 'all'],
};
