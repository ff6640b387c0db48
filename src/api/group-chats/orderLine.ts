import type { QueryClient } from '@tanstack/react-query';

import { loadNewest, type PagedList } from '../cache/pagedList';
import type { LanguageCode } from '../client/contract';
import { unlessDone } from '../client/unlessDone';
import { legacyGroupChatApi } from '../retired/legacyGroupChatApi';
import { getAuthUser } from '../session/authState';
import { roomMessages } from './conversations';
import type { GroupChatMessage } from './records';

export type LineRequest = {
  groupChatId: string;
  /** Who is to speak. */
  chatbotId: string;
  /** What the line should be about; may be empty. */
  intention: string;
  languageCode: LanguageCode;
};

/** Has the next line of a character written, for jam. */
export async function orderLine(client: QueryClient, request: LineRequest): Promise<void> {
  const conversation = roomMessages(request.groupChatId);
  const uid = getAuthUser()?.id;
  const lastOrdered = () =>
    client
      .getQueryData<PagedList<GroupChatMessage, unknown>>(conversation.queryKey)
      ?.pages[0]?.items.find(
        ({ chatbotId, userId }) => chatbotId === request.chatbotId && userId === uid,
      )?.id;

  const before = lastOrdered();
  await unlessDone(
    () => legacyGroupChatApi.generateGroupChatMessage(request),
    async () => {
      await loadNewest(client, conversation);
      return lastOrdered() !== before;
    },
  );
}
