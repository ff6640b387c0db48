import { useQuery, useQueryClient } from '@tanstack/react-query';

import type { ThreadSortType } from '@/api/threads/sortChatbotThreads';
import { jsonStorage } from '@/platform/useStorage';

const STORAGE_KEY = 'chatbotThreadSortType';
const queryKey = [STORAGE_KEY];

/** The order that the person chose for their chats. Undefined until it is read from the device. */
export function useThreadSortType() {
  const queryClient = useQueryClient();
  const { data: sortType } = useQuery({
    queryKey,
    queryFn: async () => (await jsonStorage.getData<ThreadSortType>(STORAGE_KEY)) || 'latest',
    staleTime: Infinity,
  });

  function setSortType(next: ThreadSortType) {
    queryClient.setQueryData(queryKey, next);
    void jsonStorage.setData({ key: STORAGE_KEY, value: next });
  }
  return { sortType, setSortType };
}
