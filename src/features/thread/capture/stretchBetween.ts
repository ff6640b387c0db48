import type { ChatbotMessage } from '@/api/messages/contract';

/** More would make a picture that phones can hardly draw. */
const MOST = 20;

const isCounted = ({ type, message }: ChatbotMessage) =>
  (type === 'assistant' || type === 'user') && Boolean(message);

/**
 * All messages from one to another, in whichever order the two are named. Null if they are too many
 * for one picture.
 */
export function stretchBetween(
  messages: readonly ChatbotMessage[],
  ...ends: [string, string]
): ChatbotMessage[] | null {
  const places = ends.map((end) => messages.findIndex(({ id }) => id === end));
  const stretch = messages.slice(Math.min(...places), Math.max(...places) + 1);
  return stretch.filter(isCounted).length > MOST ? null : stretch;
}
