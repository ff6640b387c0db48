/*
 * Collects what a person can do with a message of a group: copy, edit, delete, stop and report.
 * The hook prepares all requests and dialogs once for the room, and each action takes its message
 * only when it is called. openMenu decides from the message and its reader which items to show,
 * while stopLine and report work without this menu.
 */
import type { GroupChatMessage, GroupChatSession } from '@/api/group-chats/records';
import { useAuthUserId } from '@/api/session/authState';
import { ContentId } from '@/dormant/shared/api/content-points/ContentId';
import { priceOf, useContentPoint } from '@/dormant/shared/api/content-points/queries';
import { useUpsertContentReportWithModals } from '@/features/thread';
import { useTranslations } from '@/i18n/useTranslations';
import { useConfirmMessageDeletion } from '@/ui/chat/useConfirmMessageDeletion';
import { useEditMessage } from '@/ui/chat/useEditMessage';
import { useHandleMessageCopy } from '@/ui/chat/useHandleMessageCopy';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import {
  useAbortGroupChatMessageMutation,
  useDeleteGroupChatMessageMutation,
  useUpdateGroupChatMessageMutation,
} from '../api/mutations';
import { isMine, isOnOwnSide } from '../sides';

/** Used if no price is known, since the question before a report has to name one. */
const USUAL_PRICE = 5;

/** All actions for the messages of a group room. */
export function useGroupMessageActions(threadId: string, session?: GroupChatSession | null) {
  const { translations, appLanguage } = useTranslations();
  const userId = useAuthUserId();
  const { show: showMenu } = useAsyncModal(MenuModal);
  const confirmDeletion = useConfirmMessageDeletion();
  const { handleCopyText } = useHandleMessageCopy();
  const edit = useEditMessage();
  const { handlePressReport } = useUpsertContentReportWithModals();
  const { data: point } = useContentPoint(ContentId.GROUPCHAT_MESSAGE_GENERATION);
  const { mutateAsync: updateMessage } = useUpdateGroupChatMessageMutation();
  const { mutateAsync: deleteMessage } = useDeleteGroupChatMessageMutation();
  const { mutateAsync: abortMessage } = useAbortGroupChatMessageMutation();

  async function deleteAfterQuestion(messageId: string) {
    // The request is sent only after a yes, and a rejected request also rejects this function.
    const isMeant = await confirmDeletion();
    if (isMeant) await deleteMessage({ threadId, messageId });
  }

  function openMenu(message: GroupChatMessage) {
    // Both checks from sides need to know who is looking. The session may still be missing here.
    const reader = { userId, session };
    const copyItem = {
      title: translations['copy_message.option'],
      onPress: () => handleCopyText(message),
      isHidden: message.type === 'system',
    };
    // Hidden for system messages even if they count as the reader's own.
    const editItem = {
      title: translations['edit_message.option'],
      onPress: () =>
        edit({
          id: message.id,
          text: message.message,
          // The dialog's names are mapped to those of the request. Each saved edit is marked as
          // modified, along with the reason given.
          save: ({ message: text, reason: modifiedReason }) =>
            updateMessage({
              threadId,
              messageId: message.id,
              message: text,
              modified: true,
              modifiedReason,
            }),
        }),
      isHidden: message.type === 'system' || !isMine(message, reader),
    };
    // Unlike the other two items, this one is offered for every system message. For the other
    // types, the message has to be the reader's own.
    const deleteItem = {
      title: translations['delete_message.option'],
      onPress: () => deleteAfterQuestion(message.id),
      isDestructive: true,
      isHidden: message.type !== 'system' && !isMine(message, reader),
    };
    // The side changes only the order: copying comes first on the reader's own side, and editing
    // on the other. Which items can be seen was settled above by isHidden.
    void showMenu({
      menuItems: isOnOwnSide(message, reader)
        ? [copyItem, editItem, deleteItem]
        : [editItem, copyItem, deleteItem],
    });
  }

  return {
    openMenu,
    // Takes the whole message, as the other actions do, but sends only its id.
    stopLine: ({ id: messageId }: GroupChatMessage) => abortMessage({ threadId, messageId }),
    // The defaults apply only to undefined values, so a message without a language is reported in
    // that of the app. In the same way, a known price of 0 stays 0, and only a missing one becomes
    // 5. The list of previous messages holds just the reported message itself.
    report: ({ id, chatbotId, type, message = '', languageCode = appLanguage }: GroupChatMessage) =>
      handlePressReport({
        targetType: 'GroupChatMessages',
        targetId: id,
        chatbotId,
        threadId,
        languageCode,
        pointAmount: priceOf(point) ?? USUAL_PRICE,
        prevMessages: [{ type, message }],
      }),
  };
}
