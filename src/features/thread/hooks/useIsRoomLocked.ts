import { isRoomLocked } from '@/api/messages/isRoomLocked';
import { useRoomFact } from '@/api/messages/queries';
import { useIsSending } from '@/api/messages/useComposer';

export function useIsRoomLocked(threadId: string): boolean {
  const isSending = useIsSending(threadId);
  return useRoomFact(threadId, ({ items }) => isRoomLocked({ newest: items.at(-1), isSending }));
}
