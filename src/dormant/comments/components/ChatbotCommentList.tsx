/*
 * Puts the pinned comment in front of the loaded ones and gives the rows to RecordList. The pinned
 * comment is fetched by its own id, so it can lead even when the loaded items don't contain it. A
 * row receives just an id, and the item reads its record through its own query.
 */
import type { ChatbotComment, ChatbotCommentSort } from '@/api/chatbot-comments/records';
import { useChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { RecordList } from '@/ui/lists/RecordList';

import { useChatbotComment, useChatbotComments } from '../api/queries';
import { ChatbotCommentListItem } from './ChatbotCommentListItem';

export const COMMENT_HEIGHT = 120;

type ChatbotCommentListProps = {
  chatbotId: string;
  sortBy: ChatbotCommentSort;
  onPressComment: (comment: ChatbotComment) => void;
};

/** The comments on a character. The pinned comment always comes first. */
export function ChatbotCommentList({ chatbotId, sortBy, onPressComment }: ChatbotCommentListProps) {
  const { translations } = useTranslations();
  const { items, ...comments } = useChatbotComments({ chatbotId, sortBy });
  const { data: chatbot } = useChatbotById({ chatbotId });
  const pinnedId = chatbot?.pinnedCommentId ?? '';
  const { data: pinned } = useChatbotComment({ chatbotId, commentId: pinnedId });
  // The pinned comment leaves its usual place so that it doesn't appear twice: with items a, b, c
  // and b pinned, the rows are b, a, c.
  const rows = pinned ? [pinned, ...(items ?? []).filter(({ id }) => id !== pinned.id)] : items;

  return (
    <RecordList
      {...comments}
      items={rows}
      renderItem={({ id }) => (
        <ChatbotCommentListItem
          chatbotId={chatbotId}
          commentId={id}
          isPinned={id === pinnedId}
          onPressComment={onPressComment}
        />
      )}
      itemHeight={COMMENT_HEIGHT}
      empty={translations['app.chatbotCommentList.emptyText']}
    />
  );
}
