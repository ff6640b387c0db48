/*
 * Reads applications through the legacy API and caches them under the keys that the mutations also
 * name.
 */
import { useQuery } from '@tanstack/react-query';

import type { ChatbotSettingDraft } from '@/api/chatbot-settings/records';
import { legacyChatbotSettingApi } from '@/api/retired/legacyChatbotSettingApi';

import { chatbotSettingQueryKeys } from './queryKeys';

export const useChatbotSettingOperation = () =>
  useQuery({
    queryKey: chatbotSettingQueryKeys.chatbotSettingOperation(),
    queryFn: () => legacyChatbotSettingApi.getChatbotSettingOperation(),
  });

/** All applications of the signed-in person, for all their characters. */
export const useChatbotSettingDraftsByChatbotId = () =>
  useQuery({
    queryKey: chatbotSettingQueryKeys.chatbotSettingDraftsByChatbotId(),
    queryFn: () => legacyChatbotSettingApi.getChatbotSettingDrafts(),
  });

/** The application of a character that has not been decided yet. */
export const useChatbotPendingSettingsByChatbotId = (chatbotId: string) =>
  useQuery<ChatbotSettingDraft | null>({
    queryKey: chatbotSettingQueryKeys.chatbotSettingsByChatbotId(chatbotId),
    // TanStack Query does not accept undefined as data, so a missing application becomes null. For
    // the caller, undefined then means not loaded yet, and null means loaded, with nothing
    // pending.
    queryFn: async () =>
      (await legacyChatbotSettingApi.findPendingChatbotSettingDrafts(chatbotId)) ?? null,
    enabled: chatbotId !== '',
  });
