/*
 * Searches a room's messages page by page and keeps the results in the query cache under the
 * room's key. A search replaces the results, and loading more appends to them. Both drop messages
 * that do not count as findable, and a ref remembers the query and the next page number between
 * the calls.
 */
import { skipToken, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';
import { messageQueryKeys } from '@/api/messages/queryKeys';
import { legacyMessageApi } from '@/api/retired/legacyMessageApi';
import { useAuthUserId } from '@/api/session/authState';

type MessageSearch = { chatbotThreadId: string; query: string; pageNo?: number };

function useSearchChatbotThreadMessageMutation() {
  const userId = useAuthUserId();
  return useMutation({
    // The screen itself shows the failure, in place of the messages.
    meta: { failure: null },
    mutationFn: (search: MessageSearch) => legacyMessageApi.searchMessage({ ...search, userId }),
  });
}

/** Unfinished replies and locked thoughts cannot be found. */
function canBeFound({ type, status, innerThoughts, isInnerThoughtsPaid }: ChatbotMessage): boolean {
  if (type === 'assistant') return status === 'COMPLETED';
  if (type === 'system') return Boolean(innerThoughts) && isInnerThoughtsPaid === true;
  return type === 'user';
}

/**
 * Sorts oldest first. `filter` makes a new array, so the sort leaves the answer as it was.
 */
const visible = ({ chatbotMessages }: { chatbotMessages: readonly ChatbotMessage[] }) =>
  chatbotMessages.filter(canBeFound).sort((one, other) => one.createdAt - other.createdAt);

/** Searches the messages of a room. The results stay until the next search has succeeded. */
export function useMessageSearch(chatbotThreadId: string) {
  const client = useQueryClient();
  const queryKey = messageQueryKeys.searchChatbotThreadMessage(chatbotThreadId);
  // With `skipToken` this query fetches nothing. It redraws the caller when `setQueryData` writes
  // new results.
  const { data: found = [] } = useQuery<ChatbotMessage[]>({ queryKey, queryFn: skipToken });
  // Two separate mutations, so that loading more does not change `isSearching` or `hasFailed`.
  const firstPage = useSearchChatbotThreadMessageMutation();
  const nextPage = useSearchChatbotThreadMessageMutation();
  const next = useRef({ query: '', pageNo: 1 });

  async function search(query: string) {
    const answer = await firstPage.mutateAsync({ chatbotThreadId, query });
    // Reached only if the request succeeded. The first request names no page, so the next one asks
    // for page 1.
    next.current = { query, pageNo: 1 };
    nextPage.reset();
    client.setQueryData(queryKey, visible(answer));
  }

  /** The list itself shows a failure, with `error`. */
  const loadMore = () =>
    nextPage.mutateAsync({ chatbotThreadId, ...next.current }).then(
      (answer) => {
        // Counted up only on success, so after a failure the same page is asked for again.
        next.current.pageNo += 1;
        const known = new Set(found.map(({ id }) => id));
        // With 'a' and 'b' found, an answer of 'b' and 'c' adds only 'c'.
        const added = visible(answer).filter(({ id }) => !known.has(id));
        client.setQueryData(queryKey, [...found, ...added]);
      },
      () => {},
    );

  return {
    search,
    isSearching: firstPage.isPending,
    hasFailed: firstPage.isError,
    reset: firstPage.reset,
    found,
    pages: {
      loadMore,
      error: nextPage.error,
      hasNextPage: true,
      isFetchingNextPage: nextPage.isPending,
    },
  };
}
