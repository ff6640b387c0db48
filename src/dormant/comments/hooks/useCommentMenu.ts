/*
 * Builds the menu of one comment and returns the function that opens it. Whether the person is the
 * creator, the author or neither, and whether the comment is a reply, decides which entries are
 * hidden. Deleting and reporting go through a dialog before anything is sent, while pinning is
 * sent at once.
 */
import type { ChatbotComment } from '@/api/chatbot-comments/records';
import { useUpdateChatbotPinnedCommentIdMutation } from '@/api/chatbots/mutations';
import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { type ReportReasons, useReportModal } from '@/ui/dialogs/useReportModal';

import {
  useChatbotCommentDeleteMutation,
  useChatbotCommentReportCreateMutation,
} from '../api/mutations';

/**
 * The key etc is more than a label: the report below tests for it to mark a reason.
 */
const ChatbotCommentReportReason: ReportReasons = {
  slang: 'app.chatbotCommentSection.reportModal.option.slang',
  blame: 'app.chatbotCommentSection.reportModal.option.blame',
  sexual: 'app.chatbotCommentSection.reportModal.option.sexual',
  promotion: 'app.chatbotCommentSection.reportModal.option.promotion',
  etc: 'app.chatbotCommentSection.reportModal.option.etc',
};

type CommentMenu = {
  chatbotId: string;
  comment: ChatbotComment;
  /** For a reply, the id of the comment that it belongs to. */
  parentId?: string;
};

/**
 * The menu of a comment. The character's creator can pin and delete it, its author can delete it,
 * and all others can report it.
 */
export function useCommentMenu({ chatbotId, comment, parentId }: CommentMenu) {
  const commentId = comment.id;
  const { translations } = useTranslations();
  const userId = useAuthUserId();
  const { data: chatbot } = useChatbotById({ chatbotId });
  const menu = useAsyncModal(MenuModal);
  const confirm = useConfirm();
  const askAndSend = useReportModal();
  const { mutateAsync: pin } = useUpdateChatbotPinnedCommentIdMutation();
  const { mutateAsync: deleteComment } = useChatbotCommentDeleteMutation();
  const { mutateAsync: report } = useChatbotCommentReportCreateMutation();
  // While the character is still loading, a signed-in creator is treated like anyone else, so the
  // entry for pinning is missing until the record arrives.
  const isCreator = chatbot?.uid === userId;
  const isAuthor = comment.userId === userId;
  const isReply = parentId !== undefined;
  // Decides both the title of the pin entry and what a press on it sends, so the two stay in step.
  const isPinned = chatbot?.pinnedCommentId === commentId;

  async function askAndDelete() {
    const isSure = await confirm({
      title: translations['app.ChatbotCommentListItem.handlePressDelete.alert.messageTitle'],
      description:
        translations['app.ChatbotCommentListItem.handlePressDelete.alert.messageDescription'],
      confirmTitle: translations['button.delete'],
      isDestructive: true,
    });
    // The parentId is undefined for a top-level comment, which is how the mutation can tell it
    // from a reply.
    if (isSure) await deleteComment({ chatbotId, commentId, parentId });
  }

  const askAndReport = () =>
    askAndSend({
      title: translations['app.chatbotCommentSection.reportModal.title'],
      reasons: ChatbotCommentReportReason,
      buttonText: translations['app.chatbotCommentSection.reportModal.buttonText'],
      // A reason of the type etc gets a prefix, so 'too long' is sent as 'etc: too long'. For the
      // other types the reason goes out unchanged.
      send: ({ reason, reasonType }) =>
        report({
          chatbotId,
          commentId,
          reason: reasonType === 'etc' ? `etc: ${reason}` : reason,
        }),
    });

  // On someone else's top-level comment the creator sees pin, delete and report, and on their own
  // just pin and delete. An author who isn't the creator sees only delete, and anyone else only
  // report. On a reply the pin entry is gone for everybody.
  const menuItems = [
    {
      title: translations[`app.ChatbotCommentListItem.${isPinned ? 'unPin' : 'pin'}`],
      // The character's record holds a single pinned id, so pinning a second comment takes the
      // place of the first. Unpinning uses the same mutation.
      onPress: () => pin({ chatbotId, pinnedCommentId: isPinned ? '' : commentId }),
      isHidden: !isCreator || isReply,
    },
    {
      title: translations['button.delete'],
      onPress: askAndDelete,
      isDestructive: isAuthor || !isReply,
      isHidden: !isCreator && !isAuthor,
    },
    {
      title: translations['app.chatbotCommentListItem.report'],
      onPress: askAndReport,
      isDestructive: !isCreator,
      isHidden: isAuthor,
    },
  ];
  // The entries belong to the render that made this function, so callers should use the one from
  // the latest render.
  return () => void menu.show({ menuItems });
}
