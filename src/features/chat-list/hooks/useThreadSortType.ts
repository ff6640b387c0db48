import { useStoredSetting } from '@/api/cache/useStoredSetting';
import type { ThreadSortType } from '@/api/threads/sortChatbotThreads';

/** The order that the person chose for their chats. */
export const useThreadSortType = () =>
  useStoredSetting<ThreadSortType>('chatbotThreadSortType', 'latest');
