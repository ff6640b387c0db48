import type { QueryClient } from '@tanstack/react-query';

import { patchRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { readRoom } from '../messages/patch';
import type { ChatbotThread } from './contract';

/**
 * Updates the lists of rooms: they show the last message of this room at once, and the room moves to
 * its new place.
 */
export function showLastMessage(client: QueryClient, threadId: string) {
  const { items, state } = readRoom(client, threadId);
  const newest = items.findLast(({ type, status }) => type !== 'system' && status !== 'ABORTED');
  if (!newest || state !== 'loaded') return;
  const { id, message = '', status, createdAt } = newest;
  // The lists show a reply only when it is finished, although events may bring parts of it.
  const text = status === 'PROCESSING' ? '' : message;
  patchRecord<ChatbotThread>(client, queryKeys.chatbotThreads(), threadId, {
    lastMessage: { id, text, createdAt },
    // No screen shows this number, only whether it is 0. The service soon sends the right one.
    messageCount: items.length,
  });
}
