export const voiceQueryKeys = {
  chatbotVoices: (id: string) => ['chatbotVoices', id],
  unlockedChatbotVoice: (by: { chatbotId: string; voiceId: string; userId: string }) => [
    'unlockedChatbotVoice',
    by,
  ],
  chatbotVoice: (chatbotId: string, voiceId: string) => ['chatbotVoice', chatbotId, voiceId],
};
