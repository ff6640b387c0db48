import { isMissing } from '@/api/client/ApiError';
import { useRoomFact } from '@/api/messages/queries';
import { useComposer } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';
import { useToast } from '@/ui/toasts/useToast';

import { useMessageTerms } from './useMessageTerms';

/** Sends what is in the text field of a room. */
export function useSendMessage(threadId: string) {
  const composer = useComposer(threadId);
  // Until the messages are loaded, it is not known whether a reply is still being written.
  const isLoading = useRoomFact(threadId, ({ state }) => state === 'loading');
  const terms = useMessageTerms();
  const { refetch } = useChatbotThread(threadId);
  const toast = useToast();

  async function send() {
    try {
      await composer.send(terms);
    } catch (error) {
      // If the whole room was deleted, its screen shows that.
      if (isMissing(error) && isMissing((await refetch()).error)) return;
      toast.showError(error);
    }
  }

  return { isLoading, send };
}
