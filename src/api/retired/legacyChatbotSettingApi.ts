import type { ChatbotSettingDraft, ChatbotSettingOperation } from '../chatbot-settings/records';
import { fails, retired } from './retired';

type Application = Pick<ChatbotSettingDraft, 'chatbotId' | 'filterableHashtags' | 'languageCode'>;

export const legacyChatbotSettingApi = retired({
  createChatbotSettingDraft: fails<(application: Application) => Promise<unknown>>,
  updateChatbotSettingDraft: fails<
    (application: Application & { chatbotSettingDraftId: string }) => Promise<unknown>
  >,
  findPendingChatbotSettingDrafts: fails<
    (chatbotId: string) => Promise<ChatbotSettingDraft | null | undefined>
  >,
  getChatbotSettingOperation: fails<() => Promise<ChatbotSettingOperation>>,
  getChatbotSettingDrafts: fails<() => Promise<ChatbotSettingDraft[]>>,
});
