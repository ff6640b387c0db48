import { focusManager, type QueryClient } from '@tanstack/react-query';

import { reportError } from '@/platform/reportError';

import { queryKeys } from '../cache/queryKeys';
import { isMissing } from '../client/ApiError';
import type { ChatbotThread, ThreadUpdate } from './contract';
import { threadChanges } from './patch';
import { renewOutdatedList, threadById } from './queries';

type VisitMarks = Pick<
  ThreadUpdate,
  'lastReadAt' | 'languageCode' | 'sessionStartedAt' | 'sessionEndedAt'
>;

/** Marks when a visit to a thread begins or ends, and up to where the person has read. */
export async function markVisit(client: QueryClient, threadId: string, marks: VisitMarks) {
  let isGone = false;
  try {
    await threadChanges.of(client, { id: threadId }).mark(marks);
  } catch (error) {
    isGone = isMissing(error);
    if (!isGone) return reportError('A visit could not be marked', error);
  }
  // What the visit has changed, only the service can tell. In the background nobody looks.
  if (!marks.sessionEndedAt || !focusManager.isFocused()) return;
  const listKey = queryKeys.chatbotThreads();
  const list = client.getQueryData<ChatbotThread[]>(listKey);
  // A thread was begun or deleted elsewhere, and nobody tells the list.
  if (list?.some(({ id }) => id === threadId) === isGone) {
    void client.invalidateQueries({ queryKey: listKey, exact: true, refetchType: 'none' });
  }
  renewOutdatedList(client);
  if (isGone) return;
  const room = threadById(threadId);
  await client.prefetchQuery({ ...room, staleTime: 0 });
  // A reply may still be on its way, so whoever comes back at once asks again.
  void client.invalidateQueries({ queryKey: room.queryKey, exact: true });
}
