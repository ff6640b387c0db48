import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { getRandomId } from '@/platform/getRandomId';

import { removeRecord, type Undo } from '../cache/patchRecord';
import { useOptimisticMutation } from '../cache/useOptimisticMutation';
import type { PagedList } from '../cache/usePages';
import { getAuthUser } from '../session/authState';
import type { GroupChatMessage } from './records';

/** What a person writes: its text, and for a character's line what belongs to it. */
type Line = { groupChatThreadId: string; message: string } & Partial<
  Pick<GroupChatMessage, 'type' | 'chatbotId' | 'photoUrls'>
>;

/** Puts a line that is on its way before the others, which are loaded anew afterwards. */
function showSending(
  client: QueryClient,
  queryKey: QueryKey,
  { groupChatThreadId: _, ...line }: Line,
): Undo {
  const id = getRandomId(20);
  const sent: GroupChatMessage = {
    type: 'user',
    ...line,
    id,
    userId: getAuthUser()?.id,
    createdAt: Date.now(),
    isUnconfirmed: true,
  };
  client.setQueryData<PagedList<GroupChatMessage, unknown>>(queryKey, (list) => {
    const [newest, ...older] = list?.pages ?? [];
    if (!list || !newest) return list;
    return { ...list, pages: [{ ...newest, items: [sent, ...newest.items] }, ...older] };
  });
  return () => removeRecord(client, queryKey, id);
}

/**
 * Makes the hook that sends what a person writes to a group. `staleKeys` begin with the key of the
 * list in which the line is shown at once.
 */
export const sendingHook = <Sent extends Line>(
  send: (line: Sent) => Promise<unknown>,
  staleKeys: (threadId: string) => readonly [list: QueryKey, ...others: QueryKey[]],
) =>
  function useSending() {
    const keysOf = ({ groupChatThreadId }: Sent) => staleKeys(groupChatThreadId);
    return useOptimisticMutation({
      mutationFn: send,
      meta: { failure: 'error' },
      queryKeys: keysOf,
      change: (client, line) => showSending(client, keysOf(line)[0], line),
      staleKeys: keysOf,
    });
  };
