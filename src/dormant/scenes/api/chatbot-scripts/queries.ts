/*
 * Reads a chatbot's scripts page by page, or one script by its ids. Both ways use the same detail
 * key for a script, which links the list with the single reads.
 */
import { useQuery } from '@tanstack/react-query';

import { useCursorPages } from '@/api/cache/useCursorPages';
import { legacyChatbotScriptApi } from '@/api/retired/legacyChatbotScriptApi';

import { chatbotScriptQueryKeys } from './queryKeys';

type ScriptsOf = { chatbotId: string; limit?: number; sortBy?: string };

/**
 * `limit` sets the size of a page but is not part of the key, whereas each `sortBy` has its own
 * entry. A list counts as fresh for 600,000 ms, which is ten minutes.
 */
export const useChatbotScripts = ({ chatbotId, limit = 10, sortBy = 'createdAt' }: ScriptsOf) =>
  useCursorPages({
    queryKey: chatbotScriptQueryKeys.lists({ chatbotId, sortBy }),
    staleTime: 600_000,
    async fetchPage(startAfter) {
      const page = await legacyChatbotScriptApi.getChatbotScripts({
        chatbotId,
        limit,
        startAfter,
        sortBy,
      });
      return { items: page.chatbotScripts, last: page.last };
    },
    // Must build the same key as `useChatbotScript`, or that hook would not find the listed
    // record.
    recordKey: ({ id }) => chatbotScriptQueryKeys.detail({ chatbotId, scriptId: id }),
  });

export const useChatbotScript = ({
  chatbotId,
  scriptId,
}: {
  chatbotId: string;
  scriptId: string;
}) =>
  useQuery({
    queryKey: chatbotScriptQueryKeys.detail({ chatbotId, scriptId }),
    queryFn: () => legacyChatbotScriptApi.findChatbotScriptById({ chatbotId, scriptId }),
    enabled: chatbotId !== '' && scriptId !== '',
    // A script comes with its list. It is fetched again only if a change invalidates this key.
    staleTime: Infinity,
  });
