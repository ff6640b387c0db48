import { useChatModeById } from '@/api/chat-modes/queries';
import type { ChatbotMessage } from '@/api/messages/contract';

/** Whether a message is a finished reply that cost jam. Nothing is asked for any other. */
export function useIsRatable({ type, status, message, modelType }: ChatbotMessage): boolean {
  const isReply = type === 'assistant' && status === 'COMPLETED' && Boolean(message);
  const { data: mode } = useChatModeById({ id: isReply ? modelType : undefined });
  return isReply && (mode?.price ?? 0) > 0;
}
