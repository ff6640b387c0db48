import type { ChatbotThread } from '../../src/api/threads/contract';
import { messagesOf, records, save } from '../records';

/**
 * Brings a thread's last words and count up to what its room holds, with further changes at once.
 * Messages of the system, such as inner thoughts, are nobody's words.
 */
export function refreshThread(threadId: string, changes: Partial<ChatbotThread> = {}) {
  const thread = records('chatbot-threads').get(threadId);
  if (!thread) return undefined;
  const messages = messagesOf(threadId);
  const newest = messages.findLast(({ type, status }) => type !== 'system' && status !== 'ABORTED');
  return save('chatbot-threads', {
    ...thread,
    ...changes,
    messageCount: messages.length,
    lastMessage: newest && {
      id: newest.id,
      text: newest.message ?? '',
      createdAt: newest.createdAt,
    },
  });
}
