import { isRoomLocked } from '@/api/messages/isRoomLocked';
import { useRoomFact } from '@/api/messages/queries';
import { useIsSending } from '@/api/messages/useComposer';
import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

export function useIsRoomLocked(): boolean {
  const { threadId } = useChatbotThreadStateContext();
  const isSending = useIsSending(threadId);
  return useRoomFact(threadId, ({ items }) => isRoomLocked({ newest: items.at(-1), isSending }));
}
