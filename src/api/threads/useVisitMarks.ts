import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import { patchRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { useOptimisticMutation } from '../cache/useOptimisticMutation';
import { isRefusal, SessionEnded } from '../client/ApiError';
import type { ChatbotThread, ThreadUpdate } from './contract';
import { updateChatbotThread } from './requests';

type Mark = {
  chatbotThreadId: string;
  data: Pick<ThreadUpdate, 'languageCode' | 'sessionStartedAt' | 'sessionEndedAt'> & {
    lastReadAt: number;
  };
};

const threadsKey = queryKeys.chatbotThreads();

const MOST_RETRIES = 5;

const mayReachLater = (failures: number, error: Error) =>
  failures < MOST_RETRIES && !isRefusal(error) && !(error instanceof SessionEnded);

/**
 * A mark that waits to be sent again must not undo a later one of the same thread. After a sign-out no
 * mark is known any more.
 */
function isOutdated(client: QueryClient, mark: Mark) {
  const marks = client
    .getMutationCache()
    .getAll()
    .map(({ state }) => state.variables as Partial<Mark> | undefined)
    .filter((each) => each?.chatbotThreadId === mark.chatbotThreadId && each.data?.lastReadAt);
  return marks.at(-1) !== mark;
}

/**
 * Marks when a visit to a thread begins and ends, and up to where the person has read. Nobody presses
 * for it, so a failure is not told, but the mark is sent again. It waits for no other change, since the
 * app may be closed.
 */
export function useVisitMarks() {
  const client = useQueryClient();
  const { mutate } = useOptimisticMutation({
    meta: { failure: null },
    queryKeys: [threadsKey],
    retry: mayReachLater,
    mutationFn: async (mark: Mark) =>
      isOutdated(client, mark) ? undefined : updateChatbotThread(mark),
    change(cache, mark) {
      if (isOutdated(cache, mark)) return () => {};
      return patchRecord<ChatbotThread>(cache, threadsKey, mark.chatbotThreadId, mark.data);
    },
    onSuccess(_answer, { data }) {
      // The visit is over: what was said last in it, only the service can tell. It is asked as soon as
      // no other change is on its way.
      if (data.sessionEndedAt) {
        void client.invalidateQueries({ queryKey: threadsKey, refetchType: 'none' });
      }
    },
  });
  return mutate;
}
