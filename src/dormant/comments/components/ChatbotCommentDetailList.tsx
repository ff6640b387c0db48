/*
 * Lists the replies to one comment below the comment itself, which serves as the header of the
 * list. The replies come page by page from useChatbotSubComments, and each row gets just the ids
 * it needs, with the header's commentId as its parentId.
 */
import { StyleSheet } from 'react-native';

import type { CommentAddress } from '@/api/chatbot-comments/records';
import { useTranslations } from '@/i18n/useTranslations';
import { RecordList } from '@/ui/lists/RecordList';

import { useChatbotSubComments } from '../api/queries';
import { COMMENT_HEIGHT } from './ChatbotCommentList';
import { ChatbotCommentListItem } from './ChatbotCommentListItem';

/** A comment with its replies. */
export function ChatbotCommentDetailList({ chatbotId, commentId }: CommentAddress) {
  const { translations } = useTranslations();
  // The whole result is spread into RecordList, so a field added to the hook's result also becomes
  // a prop there.
  const replies = useChatbotSubComments({ chatbotId, commentId });
  return (
    <RecordList
      {...replies}
      header={<ChatbotCommentListItem chatbotId={chatbotId} commentId={commentId} />}
      keepsHeader
      renderItem={({ id }) => (
        <ChatbotCommentListItem
          chatbotId={chatbotId}
          commentId={id}
          parentId={commentId}
          style={styles.reply}
        />
      )}
      itemHeight={COMMENT_HEIGHT}
      empty={translations['app.chatbotCommentDetailModal.emptyText']}
    />
  );
}

const styles = StyleSheet.create({ reply: { marginLeft: 40 } });
