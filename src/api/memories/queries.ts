import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useOffsetPages } from '../cache/useOffsetPages';
import { legacyMemoryApi } from '../retired/legacyMemoryApi';
import { getChatbotThreadMemoriesByThreadId, getChatbotThreadMemoryById } from './requests';

const PAGE = 30;

/** What a character remembers of a chat, as the service sorts it. */
export const useChatbotThreadMemoriesById = ({ chatbotThreadId }: { chatbotThreadId: string }) =>
  useOffsetPages({
    queryKey: queryKeys.chatbotThreadMemoriesById(chatbotThreadId),
    async fetchPage(from) {
      const page = { chatbotThreadId, from, limitSize: PAGE };
      return (await getChatbotThreadMemoriesByThreadId(page)).threadMemories;
    },
    recordKey: ({ id: memoryId }) => queryKeys.chatbotThreadMemoryById({ memoryId }),
  });

export const useChatbotThreadMemory = ({ memoryId }: { memoryId: string }) =>
  useQuery({
    queryKey: queryKeys.chatbotThreadMemoryById({ memoryId }),
    queryFn: () => getChatbotThreadMemoryById({ memoryId }),
  });

type Summary = { chatbotThreadId: string; summaryId: string };

/** The memories that a daily summary was made of. */
export const useChatbotThreadMemoriesBySummaryId = (summary: Summary) =>
  useQuery({
    queryKey: queryKeys.chatbotThreadMemoriesBySummaryId(summary),
    queryFn: () => legacyMemoryApi.getChatbotThreadMemoriesBySummaryId(summary),
  });
