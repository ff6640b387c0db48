import type { ChatbotMessage } from './contract';

type Conditions = {
  /** The newest message of the room; older ones never lock it. */
  newest: ChatbotMessage | undefined;
  /** It is not known yet whether the service has the last message. */
  isSending: boolean;
};

/** True while a message waits to be accepted, or for its reply. Nothing can be sent then. */
export function isRoomLocked({ newest, isSending }: Conditions): boolean {
  if (isSending) return true;
  if (!newest || newest.status === 'ABORTED') return false;
  if (newest.type === 'user' && newest.reserveMessageStatus !== 'SUCCESS') return true;
  return newest.status === 'PROCESSING' || newest.status === 'SELECTION-PENDING';
}
