import { useChatbotById } from '@/api/chatbots/queries';
import type { ChatbotMessage } from '@/api/messages/contract';
import {
  useUpdateChatbotMessageMutation,
  useUpdateChatbotSituationScriptMutation,
} from '@/api/messages/mutations';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { type MessageEdit, MessageEditModal } from '@/ui/chat/MessageEditModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { EditTextModal } from '@/ui/dialogs/EditTextModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useToast } from '@/ui/toasts/useToast';

import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

const MESSAGE_LIMIT = { short: 800, long: 1000 };
const SITUATION_LIMIT = { short: 700, long: 1000 };

/** Lets the person reword a message. What could not be saved comes back for another try. */
export function useHandleMessageEdit() {
  const { threadId, chatbotId, threadType } = useChatbotThreadStateContext();
  const appearance = { inheritThreadTheme: true, threadType };
  const { translations } = useTranslations();
  const uid = useAuthUserId();
  const { data: chatbot } = useChatbotById({ chatbotId });
  const { show: askForMessage } = useAsyncModal(MessageEditModal);
  const { show: askForSituation } = useAsyncModal(EditTextModal);
  const { mutateAsync: updateMessage } = useUpdateChatbotMessageMutation();
  const { mutateAsync: updateSituation } = useUpdateChatbotSituationScriptMutation();
  const toast = useToast();

  async function editMessage(message: ChatbotMessage, draft?: MessageEdit): Promise<void> {
    const edit = await askOrNull(
      askForMessage({
        title: translations['edit_message.title'],
        placeholder: translations['edit_message.placeholder'],
        defaultValue: message.message,
        draft,
        limit: MESSAGE_LIMIT,
        isTrimmed: true,
        // Creators learn from it how their character should have answered.
        hideReason: message.type !== 'assistant' || uid === '' || chatbot?.uid !== uid,
        ...appearance,
      }),
    );
    if (!edit) return;
    try {
      await updateMessage({
        threadId,
        messageId: message.id,
        message: edit.message,
        modified: true,
        modifiedReason: edit.reason,
      });
      toast.show({ message: translations['edit_message.success'], ...appearance });
    } catch (error) {
      toast.showError(error, appearance);
      await editMessage(message, edit);
    }
  }

  async function editSituation(message: ChatbotMessage, draft?: string): Promise<void> {
    const situationDescription = await askOrNull(
      askForSituation({
        title: translations['chatbotSetting.update'],
        placeholder: translations['conceptthread.example'],
        defaultValue: message.message,
        draft,
        limit: SITUATION_LIMIT,
        isTrimmed: true,
        submitKey: 'chatbotSetting.update',
        ...appearance,
      }),
    );
    if (situationDescription === null) return;
    try {
      await updateSituation({ threadId, messageId: message.id, situationDescription });
      toast.show({
        message: translations['chatbotthreadscreen.situationdescsavedtxt'],
        ...appearance,
      });
    } catch (error) {
      toast.showError(error, appearance);
      await editSituation(message, situationDescription);
    }
  }

  return {
    handlePressEdit: (message: ChatbotMessage) =>
      message.type === 'environment' ? editSituation(message) : editMessage(message),
  };
}
