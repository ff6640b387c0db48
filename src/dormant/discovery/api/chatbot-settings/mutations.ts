/*
 * Builds the hooks that create and change a character's application through the legacy API, and
 * tells mutationHook which cached queries each change concerns.
 */
import { mutationHook } from '@/api/cache/mutationHook';
import type { ChatbotSettingDraft } from '@/api/chatbot-settings/records';
import { legacyChatbotSettingApi } from '@/api/retired/legacyChatbotSettingApi';

import { chatbotSettingQueryKeys } from './queryKeys';

type Application = Pick<ChatbotSettingDraft, 'chatbotId' | 'filterableHashtags' | 'languageCode'>;

/**
 * Takes the same variables as the request. The keys come from the shared key table, so they match
 * the application of this one character and the list of applications.
 */
const changedBy = ({ chatbotId }: Application) => [
  chatbotSettingQueryKeys.chatbotSettingsByChatbotId(chatbotId),
  chatbotSettingQueryKeys.chatbotSettingDraftsByChatbotId(),
];

export const useCreateChatbotSettingMutation = mutationHook(
  (application: Application) => legacyChatbotSettingApi.createChatbotSettingDraft(application),
  changedBy,
);

export const useUpdateChatbotSettingMutation = mutationHook(
  (application: Application & { chatbotSettingDraftId: string }) =>
    legacyChatbotSettingApi.updateChatbotSettingDraft(application),
  changedBy,
);
