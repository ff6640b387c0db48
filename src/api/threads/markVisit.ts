import { focusManager, type QueryClient } from '@tanstack/react-query';

import { reportError } from '@/platform/reportError';

import type { ThreadUpdate } from './contract';
import { threadChanges } from './patch';
import { renewListUnderWay, threadById } from './queries';

type VisitMarks = Pick<
  ThreadUpdate,
  'lastReadAt' | 'languageCode' | 'sessionStartedAt' | 'sessionEndedAt'
>;

/** Marks when a visit to a thread begins or ends, and up to where the person has read. */
export async function markVisit(client: QueryClient, threadId: string, marks: VisitMarks) {
  try {
    await threadChanges.of(client, { id: threadId }).mark(marks);
  } catch (error) {
    reportError('A visit could not be marked', error);
    return;
  }
  // What the visit has changed, only the service can tell. In the background nobody looks.
  if (marks.sessionEndedAt && focusManager.isFocused()) {
    const room = threadById(threadId);
    renewListUnderWay(client);
    await client.prefetchQuery({ ...room, staleTime: 0 });
    // A reply may still be on its way, so whoever comes back at once asks again.
    void client.invalidateQueries({ queryKey: room.queryKey, exact: true });
  }
}
