import { useEffect, useEffectEvent } from 'react';

import { isMissing } from '@/api/client/ApiError';
import { useRoomFact } from '@/api/messages/queries';
import { useChatbotThread } from '@/api/threads/queries';

/**
 * The record of an open room. It is also asked for as soon as the messages are there without it, since
 * nothing can be sent before, and when they cannot be loaded: the whole room may have been deleted.
 */
export function useRoomRecord(threadId: string) {
  const record = useChatbotThread(threadId);
  const messages = useRoomFact(threadId, ({ state }) => state);
  const ask = useEffectEvent(() => {
    const isUnknown = !record.data && !isMissing(record.error);
    if (messages === 'failed' || isUnknown) void record.refetch();
  });
  useEffect(() => ask(), [messages]);
  return record;
}
