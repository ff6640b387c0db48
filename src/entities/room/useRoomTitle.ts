import { useChatbotThread } from '@/api/threads/queries';

import { useThreadTitle } from './useThreadTitle';

/** What a room is called, where only its id is at hand. */
export function useRoomTitle(threadId: string): string {
  const { data: thread } = useChatbotThread(threadId);
  return useThreadTitle({ chatbotId: thread?.chatbotId ?? '', title: thread?.title }).title;
}
