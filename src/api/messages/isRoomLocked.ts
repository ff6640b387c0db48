import type { ChatbotMessage } from '@/api/messages/contract';

type Conditions = {
  /** The newest message of the room; older ones never lock it. */
  newest: ChatbotMessage | undefined;
  /** It is not certain yet what became of the last message. */
  isSending: boolean;
};

/** Whether the room waits: for a message to be taken, or for its answer. */
export function isRoomLocked({ newest, isSending }: Conditions): boolean {
  if (isSending) return true;
  if (!newest || newest.status === 'ABORTED') return false;
  if (newest.type === 'user' && newest.reserveMessageStatus !== 'SUCCESS') return true;
  return newest.status === 'PROCESSING' || newest.status === 'SELECTION-PENDING';
}
