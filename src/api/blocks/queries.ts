import { queryOptions, useQuery } from '@tanstack/react-query';

import type { ContentBlock } from './contract';
import { blockQueryKeys } from './queryKeys';
import { getContentBlock, getMyContentBlocks } from './requests';

export type BlockedChatbot = { chatbotId: string; userId: string; blockedAt?: number };

const blockedChatbot = ({ targetId, reporterId, createdAt }: ContentBlock): BlockedChatbot => ({
  chatbotId: targetId,
  userId: reporterId,
  blockedAt: createdAt,
});

export const userBlockedChatbotsAll = queryOptions({
  queryKey: blockQueryKeys.userBlockedChatbotsAll(),
  async queryFn() {
    const blocks = await getMyContentBlocks({ targetType: 'Chatbot' });
    return blocks.map(blockedChatbot);
  },
  // Every list of characters reads it.
  staleTime: 600_000,
});

export const useUserBlockedChatbotsAll = () => useQuery(userBlockedChatbotsAll);

/** The characters of a list without those that the person has blocked. */
export function useUnblocked<Item extends { id: string }>(items: Item[] | undefined) {
  const { data: blocks = [] } = useUserBlockedChatbotsAll();
  const blocked = new Set(blocks.map(({ chatbotId }) => chatbotId));
  return blocked.size > 0 ? items?.filter(({ id }) => !blocked.has(id)) : items;
}

export const useUserBlockedChatbotById = ({ chatbotId }: { chatbotId: string }) =>
  useQuery({
    queryKey: blockQueryKeys.userBlockedChatbotById(chatbotId),
    async queryFn() {
      const block = await getContentBlock({ targetType: 'Chatbot', targetId: chatbotId });
      return block && blockedChatbot(block);
    },
    enabled: chatbotId !== '',
  });

const fetchIsBlockedUser = async ({ userId }: { userId: string }) =>
  userId !== '' && (await getContentBlock({ targetType: 'User', targetId: userId })) !== null;

export const useIsBlockedUser = ({ userId }: { userId: string }) =>
  useQuery({
    queryKey: blockQueryKeys.isBlockedUser(userId),
    queryFn: () => fetchIsBlockedUser({ userId }),
  });

/** Until the blocks are loaded, nobody counts as blocked. One request answers for all rows. */
export function useUserIsBlockedChatbot({ chatbotId }: { chatbotId: string }) {
  const { data: blocks = [], isLoading } = useUserBlockedChatbotsAll();
  return {
    isUserBlockedChatbot: blocks.some((block) => block.chatbotId === chatbotId),
    isLoading,
  };
}
