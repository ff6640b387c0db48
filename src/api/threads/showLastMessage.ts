import type { QueryClient } from '@tanstack/react-query';

import { patchRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { readRoom } from '../messages/patch';
import type { ChatbotThread } from './contract';

/** Lists show at once what was said last in a room that was just left, in its new place. */
export function showLastMessage(client: QueryClient, threadId: string) {
  const { items, state } = readRoom(client, threadId);
  const newest = items.findLast(({ type, status }) => type !== 'system' && status !== 'ABORTED');
  if (!newest || state !== 'loaded') return;
  const { id, message: text = '', createdAt } = newest;
  patchRecord<ChatbotThread>(client, queryKeys.chatbotThreads(), threadId, {
    lastMessage: { id, text, createdAt },
    // Nobody shows the number, only whether anything was said. The service tells it soon.
    messageCount: items.length,
  });
}
