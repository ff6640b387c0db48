import { mutationHook } from '../cache/mutationHook';
import { legacyChatbotSettingApi } from '../retired/legacyChatbotSettingApi';
import { chatbotSettingQueryKeys } from './queryKeys';
import type { ChatbotSettingDraft } from './records';

type Application = Pick<ChatbotSettingDraft, 'chatbotId' | 'filterableHashtags' | 'languageCode'>;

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
