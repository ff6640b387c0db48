import type { ChatbotMessage } from '@/api/messages/contract';

/** Characters like what people write, and people what characters write. */
export function isLiked(
  { type, likedBy }: Pick<ChatbotMessage, 'type' | 'likedBy'>,
  userId: string,
): boolean {
  if (!userId) return false;
  return likedBy?.includes(type === 'user' ? 'assistant' : userId) ?? false;
}
