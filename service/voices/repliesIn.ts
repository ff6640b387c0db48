import { messagesOf } from '../records';

/** What the character of a room has said, oldest first, without the reply that is being written. */
export const repliesIn = (threadId: string): string[] =>
  messagesOf(threadId)
    .filter(({ type, status }) => type === 'assistant' && status !== 'PROCESSING')
    .map(({ message = '', originalMessage = message }) => originalMessage);
