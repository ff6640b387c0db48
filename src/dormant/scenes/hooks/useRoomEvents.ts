import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useChatbotThread } from '@/api/threads/queries';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { ChatbotThreadEventModal } from '../components/ChatbotThreadEventModal';

/** Says which events count in a room: all except those that the person has switched off there. */
export function useRoomEvents(threadId: string) {
  const { data: thread, refetch } = useChatbotThread(threadId);
  const { mutateAsync: updateThread } = useUpdateChatbotThreadMutation();
  const { show } = useAsyncModal(ChatbotThreadEventModal);

  async function chooseFrom(events: readonly ChatbotEvent[]) {
    // The request contains the whole list. So if the list isn't loaded yet, it must not count as
    // empty.
    const known = thread ?? (await refetch({ throwOnError: true })).data;
    const answer = await askOrNull(
      show({ events, defaultIgnoredEventIds: known?.ignoredEventIds ?? [] }),
    );
    if (answer) await updateThread({ chatbotThreadId: threadId, data: answer });
  }

  return {
    appliesToRoom: ({ id }: ChatbotEvent) => !thread?.ignoredEventIds?.includes(id),
    chooseFrom,
  };
}
