import { useQuery } from '@tanstack/react-query';

import { useOffsetPages } from '../cache/useOffsetPages';
import { legacyMemoryApi } from '../retired/legacyMemoryApi';
import { memoryQueryKeys } from './queryKeys';
import { getChatbotThreadMemoriesByThreadId, getChatbotThreadMemoryById } from './requests';

const PAGE = 30;

/** What a character remembers of a chat, as the service sorts it. */
export const useChatbotThreadMemoriesById = ({ chatbotThreadId }: { chatbotThreadId: string }) =>
  useOffsetPages({
    queryKey: memoryQueryKeys.chatbotThreadMemoriesById(chatbotThreadId),
    async fetchPage(from) {
      const page = { chatbotThreadId, from, limitSize: PAGE };
      return (await getChatbotThreadMemoriesByThreadId(page)).threadMemories;
    },
    recordKey: ({ id: memoryId }) => memoryQueryKeys.chatbotThreadMemoryById({ memoryId }),
  });

export const useChatbotThreadMemory = ({ memoryId }: { memoryId: string }) =>
  useQuery({
    queryKey: memoryQueryKeys.chatbotThreadMemoryById({ memoryId }),
    queryFn: () => getChatbotThreadMemoryById({ memoryId }),
  });

type Summary = { chatbotThreadId: string; summaryId: string };

/** The memories that a daily summary was made of. */
export const useChatbotThreadMemoriesBySummaryId = (summary: Summary) =>
  useQuery({
    queryKey: memoryQueryKeys.chatbotThreadMemoriesBySummaryId(summary),
    queryFn: () => legacyMemoryApi.getChatbotThreadMemoriesBySummaryId(summary),
  });
