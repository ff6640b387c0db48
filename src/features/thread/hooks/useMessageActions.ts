import type { ChatbotMessage } from '@/api/messages/contract';
import {
  useAbortChatbotMessageMutation,
  useDeleteChatbotSituationScriptMutation,
  useRetryChatMessage,
  useUpdateChatbotMessageMutation,
} from '@/api/messages/mutations';
import { useComposer } from '@/api/messages/useComposer';
import { useToggleLike } from '@/api/messages/useToggleLike';
import { useTranslations } from '@/i18n/useTranslations';
import { useCopyMessage } from '@/ui/chat/useCopyMessage';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useToast } from '@/ui/toasts/useToast';

import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';
import { MessageLongPressModal } from '../components/MessageLongPressModal';
import type { RoomActions } from '../components/RoomActions';
import { useInnerThoughtsOfRoom } from '../inner-thoughts/useInnerThoughtsOfRoom';
import { messageOptions } from '../messageOptions';
import { use10JamBusyHour } from './use10JamBusyHour';
import { useHandleMessageEdit } from './useHandleMessageEdit';
import { useHandleMessageFeedback } from './useHandleMessageFeedback';

type MessageActionsOptions = {
  /** Lets the person choose which messages go. */
  onPressDelete: () => void;
};

/** All that can be done about the messages of a room. Changes come back as live events. */
export function useMessageActions({ onPressDelete }: MessageActionsOptions): Required<RoomActions> {
  const { threadId } = useChatbotThreadStateContext();
  const { translations } = useTranslations();
  const composer = useComposer(threadId);
  const toast = useToast();
  const copy = useCopyMessage();
  const { show: showMenu } = useAsyncModal(MessageLongPressModal);
  const { showBusyHourOnAbortModal } = use10JamBusyHour();
  const { handlePressEdit } = useHandleMessageEdit();
  const { handlePressFeedback } = useHandleMessageFeedback();
  // Says nothing of a failure: the mark is seen to go back.
  const { mutate: setMark } = useUpdateChatbotMessageMutation();
  const { mutateAsync: abortMessage } = useAbortChatbotMessageMutation();
  const { mutateAsync: deleteSituation } = useDeleteChatbotSituationScriptMutation();
  const { mutateAsync: retryMessage } = useRetryChatMessage();
  const likeMessage = useToggleLike(threadId);
  const showInnerThoughts = useInnerThoughtsOfRoom(threadId);

  const bookmark = ({ id: messageId, bookmarkedAt }: ChatbotMessage) =>
    setMark({ threadId, messageId, bookmarkedAt: bookmarkedAt == null ? Date.now() : null });

  async function remove({ id: messageId, type }: ChatbotMessage) {
    if (type !== 'environment') return onPressDelete();
    await deleteSituation({ threadId, messageId });
    toast.show({ message: translations['situationScript.delete_message'] });
  }

  async function chooseAction(message: ChatbotMessage) {
    const choice = await askOrNull(showMenu({ message }));
    switch (choice?.action) {
      case 'bookmark':
        return bookmark(message);
      case 'edit':
        return handlePressEdit(message);
      case 'copy':
        return copy(message);
      case 'cancelSending':
        return composer.takeBack(message.id);
      case 'delete':
        return remove(message);
      case 'feedback':
        return handlePressFeedback(message, choice.feedbackType);
    }
  }

  return {
    async openMessageMenu(message) {
      if (messageOptions(message).length > 0) await chooseAction(message);
    },
    likeMessage,
    async stopReply(message) {
      if (!(await showBusyHourOnAbortModal(message))) return;
      await abortMessage({ threadId, messageId: message.id }).catch((error: unknown) =>
        // Says nothing to the person: as a rule the reply was complete already.
        console.error('A reply could not be stopped', error),
      );
    },
    async retryMessage({ id: messageId }) {
      await retryMessage({ chatbotThreadId: threadId, messageId });
    },
    showInnerThoughts,
  };
}
