import { type QueryClient, type QueryKey, useMutation } from '@tanstack/react-query';

import type { PagedList } from '@/api/cache/pagedList';
import { removeRecord, type Undo } from '@/api/cache/patchRecord';
import { serviceTime } from '@/api/client/serviceTime';
import { type Conversation, showNewest } from '@/api/group-chats/conversations';
import type { GroupChatMessage } from '@/api/group-chats/records';
import { getAuthUser } from '@/api/session/authState';
import { getRandomId } from '@/platform/getRandomId';

/** The text that a person writes. If a character says it, some more fields belong to it. */
type Line = { groupChatThreadId: string; message: string } & Partial<
  Pick<GroupChatMessage, 'type' | 'chatbotId' | 'photoUrls'>
>;

const mutationKey = ['groupLine'];

/** Whether a line is on its way. A list that is loaded now would not have it. */
export const isSending = (client: QueryClient) => client.isMutating({ mutationKey }) > 0;

/** Shows a line that is on its way as the newest one. */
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
    createdAt: serviceTime(),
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
 * Makes the hook that sends a person's text to a group. The line shows at once. When the service
 * has answered, the service's version replaces it.
 */
export const sendingHook = <Sent extends Line>(
  send: (line: Sent) => Promise<unknown>,
  conversation: Conversation,
  staleKeys: (threadId: string) => readonly QueryKey[] = () => [],
) =>
  function useSending() {
    return useMutation({
      mutationKey,
      mutationFn: send,
      onMutate(line, { client }) {
        const { queryKey } = conversation(line.groupChatThreadId);
        // The answer to an earlier question would replace the list with one that lacks this line.
        if (client.getQueryData(queryKey)) void client.cancelQueries({ queryKey });
        return showSending(client, queryKey, line);
      },
      onError: (_error, _line, undo) => undo?.(),
      onSettled(_answer, _error, { groupChatThreadId }, _undo, { client }) {
        showNewest(client, conversation(groupChatThreadId));
        for (const queryKey of staleKeys(groupChatThreadId)) {
          void client.invalidateQueries({ queryKey });
        }
      },
    });
  };
