import {
  type QueryClient,
  queryOptions,
  useQueries,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';

import type { askedAgainAtVisits } from '../cache/askedAgainAtVisits';
import { askedUntilKnown } from '../cache/askedUntilKnown';
import { fetchList } from '../cache/fetchList';
import { queryKeys } from '../cache/queryKeys';
import { useOffsetPages } from '../cache/useOffsetPages';
import { nullIfGone } from '../client/ApiError';
import { legacyChatbotApi } from '../retired/legacyChatbotApi';
import { legacyChatbotThreadApi } from '../retired/legacyChatbotThreadApi';
import { useAuthUserId } from '../session/authState';
import type { Chatbot, ChatbotListScope, ChatbotSortOption } from './contract';
import { chatbotChanges } from './patch';
import { chatbotQueryKeys } from './queryKeys';
import { findChatbotById, getUserChatbots, getUserChatbotsBy } from './requests';

const TEN_MINUTES = 600_000;

/**
 * Hundreds of names and pictures in one list use this query. So they fetch a character only once,
 * and get newer versions from the screens that ask again. Null if the character was deleted, or is
 * private by now.
 */
const chatbotById = (chatbotId: string) =>
  queryOptions<Chatbot | null>({
    queryKey: queryKeys.chatbot(chatbotId),
    queryFn: ({ client }) =>
      chatbotChanges.newest(client, findChatbotById(chatbotId)).catch(nullIfGone),
    enabled: chatbotId !== '',
    staleTime: Infinity,
  });

/** Resolves when all of these characters are loaded or have failed to load. */
export const prefetchChatbots = (client: QueryClient, chatbotIds: readonly string[]) =>
  Promise.all(chatbotIds.map((chatbotId) => client.prefetchQuery(chatbotById(chatbotId))));

export function useChatbotById(
  { chatbotId }: { chatbotId: string },
  options?: typeof askedAgainAtVisits,
) {
  const query = chatbotById(chatbotId);
  const untilKnown = askedUntilKnown(useQueryClient(), query.queryKey);
  return useQuery({ ...query, ...options, ...untilKnown });
}

/**
 * Asks for the newest version of the character each time a screen opens. Meanwhile, pages can show
 * `known`, which may be older. Forms that save the whole record have to wait for `data`, since an
 * older one would undo changes.
 */
export function useFreshChatbotById({ chatbotId }: { chatbotId: string }) {
  const {
    data: known,
    error,
    isFetchedAfterMount,
    refetch,
  } = useQuery({ ...chatbotById(chatbotId), refetchOnMount: 'always' });
  return { known, data: isFetchedAfterMount && !error ? known : undefined, error, refetch };
}

export const useChatbotsByChatbotIds = (chatbotIds: readonly string[]) =>
  useQueries({ queries: chatbotIds.map(chatbotById) });

/** Lists contain whole characters, so a profile that is opened from one needs no request. */
const recordKey = ({ id }: Chatbot) => queryKeys.chatbot(id);

/** The number of rooms that people have with a character. */
export const useChatbotThreadCountByChatbotId = (chatbotId: string) =>
  useQuery({
    queryKey: chatbotQueryKeys.chatbotThreadCountByChatbotId(chatbotId),
    queryFn: () => legacyChatbotThreadApi.getChatbotThreadCountByChatbotId({ chatbotId }),
  });

export function useMyHiddenChatbots() {
  const uid = useAuthUserId();
  return useQuery({
    queryKey: chatbotQueryKeys.myHiddenChatbots(uid),
    queryFn: () => legacyChatbotApi.getHiddenChatbots(uid),
    enabled: uid !== '',
  });
}

export function useMyChatbots() {
  const uid = useAuthUserId();
  return useQuery({
    queryKey: chatbotQueryKeys.myChatbots(uid),
    queryFn: ({ client }) =>
      fetchList(client, chatbotChanges.newestList(client, getUserChatbots(uid)), recordKey),
    enabled: uid !== '',
  });
}

/** The public characters of a person, newest first. */
export const useChatbotsByUserId = ({ userId }: { userId: string }) =>
  useQuery({
    queryKey: chatbotQueryKeys.chatbotsByUserId(userId),
    queryFn: ({ client }) =>
      fetchList(
        client,
        chatbotChanges.newestList(client, getUserChatbotsBy({ uid: userId, scope: 'PUBLIC' })),
        recordKey,
      ),
    enabled: userId !== '',
  });

type UserFilter = {
  uid: string;
  scope?: ChatbotListScope;
  sortOption?: ChatbotSortOption;
  from?: number;
  size?: number;
};

export function useUserChatbotsBy({ uid, scope, sortOption, from, size = 10 }: UserFilter) {
  const client = useQueryClient();
  return useOffsetPages({
    recordKey,
    queryKey: chatbotQueryKeys.myChatbotsBy({ uid, sortOption, scope }),
    from,
    staleTime: TEN_MINUTES,
    keepsPrevious: true,
    fetchPage: (offset) =>
      chatbotChanges.newestList(
        client,
        getUserChatbotsBy({ uid, from: offset, size, sortOption, scope }),
      ),
  });
}
