import type { RoomMessage } from '@/api/messages/cachedRoom';

/**
 * The messages that the person is about to read, oldest first: the replies to what they said last,
 * except for those from before `readAt`. A new chat is read from its first message, until the person
 * says something.
 */
export function unreadReplies(
  messages: readonly RoomMessage[],
  readAt: number,
  hasOlder: boolean,
): readonly RoomMessage[] {
  const said = messages.findLastIndex(
    // A chat begins with a scene that the person hasn't written.
    ({ type }, index) => type === 'user' || (type === 'environment' && (index > 0 || hasOlder)),
  );
  if (said < 0 && !hasOlder) return messages.slice(0, 1);
  return messages
    .slice(said + 1)
    .filter(
      ({ type, status, createdAt }) =>
        type === 'assistant' && status !== 'PROCESSING' && createdAt > readAt,
    );
}
