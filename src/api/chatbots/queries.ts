import { type QueryClient, queryOptions, useQueries, useQuery } from '@tanstack/react-query';

import { cacheRecords } from '../cache/cacheRecords';
import { queryKeys } from '../cache/queryKeys';
import { useOffsetPages } from '../cache/useOffsetPages';
import { isMissing } from '../client/ApiError';
import { legacyChatbotApi } from '../retired/legacyChatbotApi';
import { legacyChatbotThreadApi } from '../retired/legacyChatbotThreadApi';
import { useAuthUserId } from '../session/authState';
import type { Chatbot, ChatbotListScope, ChatbotSortOption } from './contract';
import { findChatbotById, getUserChatbots, getUserChatbotsBy } from './requests';

const TEN_MINUTES = 600_000;

/**
 * Hundreds of names and pictures in one list use this query. So a character is fetched once, and
 * again only when somebody changes it.
 */
const chatbotById = (chatbotId: string) =>
  queryOptions({
    queryKey: queryKeys.chatbot(chatbotId),
    queryFn: () => findChatbotById(chatbotId),
    // Do not ask again for a deleted character each time a row of theirs appears.
    enabled: ({ state }) => chatbotId !== '' && !isMissing(state.error),
    staleTime: Infinity,
  });

/** Resolves when each of these characters is loaded or has failed to load. */
export function prefetchChatbots(client: QueryClient, chatbotIds: readonly string[]) {
  const isKnownMissing = (chatbotId: string) =>
    isMissing(client.getQueryState(queryKeys.chatbot(chatbotId))?.error);
  return Promise.all(
    chatbotIds
      .filter((chatbotId) => !isKnownMissing(chatbotId))
      .map((chatbotId) => client.prefetchQuery(chatbotById(chatbotId))),
  );
}

export const useChatbotById = ({ chatbotId }: { chatbotId: string }) =>
  useQuery(chatbotById(chatbotId));

/** The character as the service has it now, for who writes it back: an older record would undo changes. */
export function useFreshChatbotById({ chatbotId }: { chatbotId: string }) {
  const { data, error, isFetchedAfterMount, refetch } = useQuery({
    ...chatbotById(chatbotId),
    refetchOnMount: 'always',
  });
  return { data: isFetchedAfterMount && !error ? data : undefined, error, refetch };
}

export const useChatbotsByChatbotIds = (chatbotIds: readonly string[]) =>
  useQueries({ queries: chatbotIds.map(chatbotById) });

/** Lists contain whole characters, so a profile that is opened from one needs no request. */
const recordKey = ({ id }: Chatbot) => queryKeys.chatbot(id);

/** How many rooms others have with a character. */
export const useChatbotThreadCountByChatbotId = (chatbotId: string) =>
  useQuery({
    queryKey: queryKeys.chatbotThreadCountByChatbotId(chatbotId),
    queryFn: () => legacyChatbotThreadApi.getChatbotThreadCountByChatbotId({ chatbotId }),
  });

export function useMyHiddenChatbots() {
  const uid = useAuthUserId();
  return useQuery<Chatbot[]>({
    queryKey: queryKeys.myHiddenChatbots(uid),
    queryFn: () => legacyChatbotApi.getHiddenChatbots(uid),
    enabled: uid !== '',
  });
}

export function useMyChatbots() {
  const uid = useAuthUserId();
  return useQuery({
    queryKey: queryKeys.myChatbots(uid),
    async queryFn({ client }) {
      const askedAt = Date.now();
      const items = await getUserChatbots(uid);
      cacheRecords(client, { items, askedAt, recordKey });
      return items;
    },
    enabled: uid !== '',
  });
}

type UserFilter = {
  uid: string;
  scope?: ChatbotListScope;
  sortOption?: ChatbotSortOption;
  from?: number;
  size?: number;
};

export function useUserChatbotsBy({ uid, scope, sortOption, from, size = 10 }: UserFilter) {
  return useOffsetPages({
    recordKey,
    queryKey: queryKeys.myChatbotsBy({ uid, sortOption, scope }),
    from,
    staleTime: TEN_MINUTES,
    keepsPrevious: true,
    fetchPage: (offset) => getUserChatbotsBy({ uid, from: offset, size, sortOption, scope }),
  });
}
