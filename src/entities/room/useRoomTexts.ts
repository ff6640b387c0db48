import { useChatbotThread } from '@/api/threads/queries';
import type { RewordingPlace } from '@/ui/dialogs/useReword';

import { useThreadTitle } from './useThreadTitle';

/**
 * The room and the lists of its messages, as one place: a text that was refused after its list was
 * left waits in the room as well. All of them have the same dialog for it, `EditTextModal`.
 */
export function useRoomTexts(threadId: string): RewordingPlace {
  const { data: thread } = useChatbotThread(threadId);
  const { title } = useThreadTitle({ chatbotId: thread?.chatbotId ?? '', title: thread?.title });
  return { id: `texts of ${threadId}`, name: title };
}
