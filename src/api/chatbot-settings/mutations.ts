import { mutationHook } from '../cache/mutationHook';
import { queryKeys } from '../cache/queryKeys';
import { legacyChatbotSettingApi } from '../retired/legacyChatbotSettingApi';
import type { ChatbotSettingDraft } from './records';

type Application = Pick<ChatbotSettingDraft, 'chatbotId' | 'filterableHashtags' | 'languageCode'>;

const changedBy = ({ chatbotId }: Application) => [
  queryKeys.chatbotSettingsByChatbotId(chatbotId),
  queryKeys.chatbotSettingDraftsByChatbotId(),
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
