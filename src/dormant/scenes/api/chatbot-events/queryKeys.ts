/**
 * Builds the cache keys that the event queries read and the event mutations name.
 */
export const chatbotEventQueryKeys = {
  chatbotEvent: (by: { chatbotEventId: string }) => ['chatbotEvent', by],
  myChatbotEvents: (by: { chatbotId: string }) => ['myChatbotEvents', by],
  chatbotStories: ({ chatbotId }: { chatbotId: string }) => ['chatbotStories', chatbotId],
};
