import type { ChatbotMessage } from '@/api/messages/contract';
import {
  canRetryChatMessage,
  useAbortChatbotMessageMutation,
  useRetryChatMessage,
} from '@/api/messages/mutations';
import { useComposer } from '@/api/messages/useComposer';
import { useHandleMessageLike } from '@/api/messages/useHandleMessageLike';
import { reportError } from '@/platform/reportError';
import { useHandleMessageCopy } from '@/ui/chat/useHandleMessageCopy';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';
import { MessageLongPressModal } from '../components/MessageLongPressModal';
import type { RoomActions } from '../components/RoomActions';
import { useInnerThoughtsOfRoom } from '../inner-thoughts/useInnerThoughtsOfRoom';
import { messageOptions } from '../messageOptions';
import { use10JamBusyHour } from './use10JamBusyHour';
import { useHandleMessageBookmark } from './useHandleMessageBookmark';
import { useHandleMessageDelete } from './useHandleMessageDelete';
import { useHandleMessageEdit } from './useHandleMessageEdit';
import { useHandleMessageFeedback } from './useHandleMessageFeedback';

type MessageActionsOptions = {
  /** Lets the person choose which messages to delete. */
  onPressDelete: () => void;
};

export function useMessageActions({ onPressDelete }: MessageActionsOptions): RoomActions {
  const { threadId } = useChatbotThreadStateContext();
  const composer = useComposer(threadId);
  const { handleCopyText } = useHandleMessageCopy();
  const { show: showMenu } = useAsyncModal(MessageLongPressModal);
  const { showBusyHourOnAbortModal } = use10JamBusyHour();
  const { handlePressEdit } = useHandleMessageEdit();
  const { handlePressFeedback } = useHandleMessageFeedback();
  const { handleMessageBookmark } = useHandleMessageBookmark();
  const { mutateAsync: abortMessage } = useAbortChatbotMessageMutation();
  const { handleDeleteMessage } = useHandleMessageDelete({ onPressDelete });
  const { mutateAsync: retryMessage } = useRetryChatMessage();
  const handleAddLike = useHandleMessageLike(threadId);
  const onPressInnerThoughts = useInnerThoughtsOfRoom();

  async function chooseAction(message: ChatbotMessage) {
    const choice = await askOrNull(showMenu({ message }));
    switch (choice?.action) {
      case 'bookmark':
        return handleMessageBookmark(message);
      case 'edit':
        return handlePressEdit(message);
      case 'copy':
        return handleCopyText(message);
      case 'cancelSending':
        return composer.takeBack(message.id);
      case 'delete':
        return handleDeleteMessage(message);
      case 'feedback':
        return handlePressFeedback(message, choice.feedbackType);
    }
  }

  return {
    async handleLongPress(message) {
      if (messageOptions(message).length > 0) await chooseAction(message);
    },
    handleAddLike,
    async handlePressAbort(message) {
      if (!(await showBusyHourOnAbortModal(message))) return;
      await abortMessage({ threadId, messageId: message.id }).catch((error: unknown) =>
        // The person reads nothing about this, since the reply was usually complete already.
        reportError('A reply could not be stopped', error),
      );
    },
    handlePressRetry: canRetryChatMessage()
      ? ({ id: messageId }) => retryMessage({ chatbotThreadId: threadId, messageId })
      : undefined,
    onPressInnerThoughts,
  };
}
