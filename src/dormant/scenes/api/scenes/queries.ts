import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query';

import { cacheRecords } from '@/api/cache/cacheRecords';
import { queryKeys } from '@/api/cache/queryKeys';
import { useCursorPages } from '@/api/cache/useCursorPages';
import { useChatbotMessageById } from '@/api/messages/queries';
import { getChatbotMessagesByThreadId } from '@/api/messages/requests';
import { legacySceneApi } from '@/api/retired/legacySceneApi';
import type { ChatbotThreadScene } from '@/api/scenes/records';

import { sceneQueryKeys } from './queryKeys';

/**
 * Fetches the newest situations of a room with one request. Among them are the beginnings of its
 * newest scenes, which would otherwise need one request each.
 */
async function cacheSituations(client: QueryClient, threadId: string) {
  const askedAt = Date.now();
  const { messages } = await getChatbotMessagesByThreadId({
    threadId,
    limitSize: 100,
    types: ['scene', 'environment'],
  });
  cacheRecords(client, {
    items: messages,
    askedAt,
    recordKey: ({ id: messageId }) => queryKeys.chatbotMessageById({ threadId, messageId }),
  });
}

export function useChatbotThreadScenes(threadId: string) {
  const client = useQueryClient();
  return useCursorPages({
    queryKey: sceneQueryKeys.chatbotThreadScenes(threadId),
    enabled: threadId !== '',
    async fetchPage(startAfter) {
      const page = await legacySceneApi.getChatbotThreadScenes({ threadId, startAfter });
      if (startAfter === null && page.scenes.length > 1) {
        // If this fails, each scene asks for its own beginning.
        await cacheSituations(client, threadId).catch(() => undefined);
      }
      return { items: page.scenes, last: page.last };
    },
    recordKey: ({ id: sceneId }) => sceneQueryKeys.chatbotThreadScene({ threadId, sceneId }),
  });
}

export const useChatbotThreadScene = (threadId: string, sceneId: string) =>
  useQuery({
    queryKey: sceneQueryKeys.chatbotThreadScene({ threadId, sceneId }),
    queryFn: () => legacySceneApi.getChatbotThreadScene({ threadId, sceneId }),
    enabled: threadId !== '' && sceneId !== '',
    // The scenes come with their list, which is fetched again after each change.
    staleTime: Infinity,
  });

export function useChatbotThreadSceneStartMessage(threadId: string, sceneId: string) {
  const { data: scene } = useChatbotThreadScene(threadId, sceneId);
  const messageId = scene?.initMessageId ?? '';
  // The list of scenes has just fetched most of these messages.
  return useChatbotMessageById({ threadId, messageId, staleTime: 60_000 });
}

export const useListenLatestScene = (threadId: string) =>
  useQuery<ChatbotThreadScene | null>({
    queryKey: sceneQueryKeys.latestChatbotThreadScene(threadId),
    async queryFn() {
      const scene: ChatbotThreadScene | undefined =
        await legacySceneApi.findLatestChatbotThreadScene({ threadId });
      return scene ?? null;
    },
    enabled: threadId !== '',
  });

/**
 * No live event says that a scene has ended. The mutation that finishes a scene refreshes the
 * lists.
 */
export function useListenSceneFinished(_threadId: string): void {}

/** The running scene of a room, or null. */
export function useListenLatestOngoingScene(threadId: string): ChatbotThreadScene | null {
  const { data: scene } = useListenLatestScene(threadId);
  return scene?.status === 'ONGOING' ? scene : null;
}

export const useHasOngoingScene = (threadId: string) =>
  useListenLatestOngoingScene(threadId) !== null;
