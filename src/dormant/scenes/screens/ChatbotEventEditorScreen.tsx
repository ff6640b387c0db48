import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import {
  useCreateChatbotEventMutation,
  useUpdateChatbotEventMutation,
} from '../api/chatbot-events/mutations';
import { useChatbotEvent } from '../api/chatbot-events/queries';
import { ChatbotEventForm, type ChatbotEventValues } from '../components/ChatbotEventForm';
import { inStoryRoom } from '../components/inStoryRoom';

function ChatbotEventEditor() {
  const { chatbotId, mode, scope, defaultData } = useScreenParams('ChatbotEventEditor');
  const { appLanguage: languageCode } = useTranslations();
  const uid = useAuthUserId();
  const chatbotEventId = defaultData?.id ?? '';
  const { data: event = defaultData } = useChatbotEvent({ chatbotEventId });
  const { mutateAsync: create } = useCreateChatbotEventMutation();
  const { mutateAsync: update } = useUpdateChatbotEventMutation();

  async function save({ isHidden, ...texts }: ChatbotEventValues) {
    // Nobody else can see a private event, so there is nothing to hide.
    const isPublic = scope === 'PUBLIC';
    const data = { ...texts, ...(isPublic && { isHidden }), scope, uid };
    if (mode === 'update') {
      // A public event can't move to another character.
      return update({
        chatbotEventId,
        chatbotId,
        data: isPublic ? data : { ...data, chatbotId },
      });
    }
    await create({ data: { ...data, chatbotId } });
    const type = isPublic ? 'original' : 'my';
    return AnalyticsService.track('CreateChatbotEvent', { type, languageCode });
  }

  return (
    <ChatbotEventForm
      defaultValues={{
        timeline: event?.timeline ?? '',
        title: event?.title ?? '',
        description: event?.description ?? '',
        isHidden: event?.isHidden ?? false,
      }}
      handleUploadChatbotEvent={save}
      scope={scope}
      mode={mode}
    />
  );
}

export const ChatbotEventEditorScreen = inStoryRoom(ChatbotEventEditor);
