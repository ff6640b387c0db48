import { isUnderWay } from '@/api/messages/cachedRoom';
import type { ChatbotMessage } from '@/api/messages/contract';

/** A picture shows what was said, and no reply that was stopped or is still being written. */
export const isInPicture = (message: ChatbotMessage) =>
  message.type === 'user' ||
  message.type === 'environment' ||
  (message.type === 'assistant' && message.status !== 'ABORTED' && !isUnderWay(message));
