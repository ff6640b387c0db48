/*
 * Reads situations, runs and the messages of a run. The list queries hand `fetchList` a key for
 * each record, the same one that the matching single-record hook uses. The messages are polled
 * while the newest one is still being processed, and the polling refreshes the run along with
 * them.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { fetchList } from '@/api/cache/fetchList';
import { useCursorPages } from '@/api/cache/useCursorPages';
import { legacySubThreadApi } from '@/api/retired/legacySubThreadApi';
import type {
  ChatbotSituation,
  ChatbotSubThread,
  ChatbotSubThreadStatus,
  SubThreadMessage,
} from '@/api/sub-threads/records';

import { subThreadQueryKeys } from './queryKeys';

export const useChatbotSituation = (situationId: string) =>
  useQuery({
    queryKey: subThreadQueryKeys.chatbotSituation({ situationId }),
    queryFn: () => legacySubThreadApi.getChatbotSituationById(situationId),
    enabled: situationId !== '',
  });

export const useChatbotSituations = (chatbotId: string) =>
  useQuery<ChatbotSituation[]>({
    queryKey: subThreadQueryKeys.chatbotSituations({ chatbotId }),
    // `client` comes from the query function's context, so the hook needs no `useQueryClient` of
    // its own.
    queryFn: ({ client }) =>
      fetchList<ChatbotSituation>(
        client,
        legacySubThreadApi.findChatbotSituationsByChatbotId({ chatbotId }),
        ({ id: situationId }) => subThreadQueryKeys.chatbotSituation({ situationId }),
      ),
  });

export const useChatbotSubThread = (subThreadId: string) =>
  useQuery({
    queryKey: subThreadQueryKeys.chatbotSubThread({ subThreadId }),
    queryFn: () => legacySubThreadApi.getChatbotSubThreadById(subThreadId),
    enabled: subThreadId !== '',
  });

/** The signed-in person's runs, with all characters. */
export const useMyChatbotSubThreadsBy = ({ status }: { status: ChatbotSubThreadStatus[] }) =>
  useQuery<ChatbotSubThread[]>({
    queryKey: subThreadQueryKeys.chatbotSubThreadsBy(status),
    queryFn: ({ client }) =>
      fetchList<ChatbotSubThread>(
        client,
        legacySubThreadApi.findMySubChatbotThreads(status),
        ({ id: subThreadId }) => subThreadQueryKeys.chatbotSubThread({ subThreadId }),
      ),
  });

/**
 * Milliseconds between two refreshes while a reply is awaited, so three seconds.
 */
const REPLY_PAUSE = 3_000;

/** The messages of a run, newest first. */
export function useSubThreadMessages({ subThreadId }: { subThreadId: string }) {
  const client = useQueryClient();
  const pages = useCursorPages({
    queryKey: subThreadQueryKeys.subThreadMessages({ subThreadId }),
    async fetchPage(cursor) {
      const page: { messages: SubThreadMessage[]; last?: unknown } =
        await legacySubThreadApi.getSubThreadMessagesBySubThreadId({
          subThreadId,
          cursor,
          limitSize: 30,
        });
      return { items: page.messages, last: page.last };
    },
  });

  // No live event says that a reply is finished. With it, the run may have ended, too.
  const isWaiting = pages.items?.[0]?.status === 'PROCESSING';
  // Depends on the boolean and not on the pages, so a refetch that still finds `PROCESSING` does
  // not restart the timer. If the reply is finished when the refresh at 6 seconds arrives,
  // `isWaiting` turns false and the cleanup stops the timer before the one at 9 seconds.
  useEffect(() => {
    // Also the path for a run without messages or one not loaded yet, where the status is
    // undefined.
    if (!isWaiting) return undefined;
    const timer = setInterval(() => {
      void client.invalidateQueries({
        queryKey: subThreadQueryKeys.subThreadMessages({ subThreadId }),
      });
      // Invalidating fetches at once only what a mounted component uses. Otherwise the run is just
      // marked stale.
      void client.invalidateQueries({
        queryKey: subThreadQueryKeys.chatbotSubThread({ subThreadId }),
      });
    }, REPLY_PAUSE);
    // Runs on unmount and on a change of run, too, so no timer goes on for a run that has been
    // left.
    return () => clearInterval(timer);
  }, [client, isWaiting, subThreadId]);
  return pages;
}
