export const memoryQueryKeys = {
  chatbotThreadMemoriesById: (id: string) => ['chatbotThreadMemoriesById', id],
  chatbotThreadMemoryById: (by: { memoryId: string }) => ['chatbotThreadMemoryById', by],
  chatbotThreadMemoriesBySummaryId: (by: { chatbotThreadId: string; summaryId: string }) => [
    'chatbotThreadMemoriesBySummaryId',
    by,
  ],
};
