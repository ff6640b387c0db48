import { useChatModeById } from '@/api/chat-modes/queries';
import type { ChatbotMessage } from '@/api/messages/contract';

/**
 * The jam that a finished reply cost, undefined while it is not known yet. Only what had a price can
 * be rated, and nothing is asked for any other message.
 */
export function useReplyPrice({
  type,
  status,
  message,
  modelType,
}: ChatbotMessage): number | undefined {
  const isReply = type === 'assistant' && status === 'COMPLETED' && Boolean(message);
  const { data: mode, isLoading } = useChatModeById({ id: isReply ? modelType : undefined });
  return isLoading ? undefined : (mode?.price ?? 0);
}
