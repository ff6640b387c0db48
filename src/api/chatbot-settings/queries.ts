import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { legacyChatbotSettingApi } from '../retired/legacyChatbotSettingApi';
import type { ChatbotSettingDraft } from './records';

export const useChatbotSettingOperation = () =>
  useQuery({
    queryKey: queryKeys.chatbotSettingOperation(),
    queryFn: () => legacyChatbotSettingApi.getChatbotSettingOperation(),
  });

/** All applications of the signed-in person, whichever character they are for. */
export const useChatbotSettingDraftsByChatbotId = () =>
  useQuery({
    queryKey: queryKeys.chatbotSettingDraftsByChatbotId(),
    queryFn: () => legacyChatbotSettingApi.getChatbotSettingDrafts(),
  });

/** The application of a character that is not decided yet. */
export const useChatbotPendingSettingsByChatbotId = (chatbotId: string) =>
  useQuery<ChatbotSettingDraft | null>({
    queryKey: queryKeys.chatbotSettingsByChatbotId(chatbotId),
    queryFn: async () =>
      (await legacyChatbotSettingApi.findPendingChatbotSettingDrafts(chatbotId)) ?? null,
    enabled: chatbotId !== '',
  });
