/*
 * Shows a message with those that follow it in its thread. Two queries share one address: the
 * first brings the message, the second the pages after it, and the list is drawn from both.
 */
import { useNextChatbotMessages } from '@/api/messages/lists';
import { useChatbotMessageById } from '@/api/messages/queries';
import { MessageRecords } from '@/features/thread-memory/components/MessageRecords';
import { MessagesScreen } from '@/features/thread-memory/components/MessagesScreen';
import { withDays } from '@/ui/chat/withDays';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { ChatbotThreadMessageDetailListItem } from '../components/ChatbotThreadMessageDetailListItem';

/** One message, and the messages after it. */
export function ChatbotThreadMessageDetailScreen() {
  // Without a message id the hooks still run, but no list is drawn.
  const { threadId, messageId = '' } = useScreenParams('ChatbotThreadMessageDetail');
  const address = { threadId, messageId };
  const { data: message, error, refetch } = useChatbotMessageById(address);
  const { items: next = [], loadMore, isFetchingNextPage } = useNextChatbotMessages(address);
  // The items stay undefined until the message itself is there, so later messages do not appear
  // without it.
  return (
    <MessagesScreen threadId={threadId}>
      {messageId !== '' && (
        <MessageRecords
          threadId={threadId}
          Item={ChatbotThreadMessageDetailListItem}
          ownSide="right"
          items={message && withDays([message, ...next])}
          error={error}
          canBeGone
          refresh={refetch}
          loadMore={loadMore}
          isFetchingNextPage={isFetchingNextPage}
        />
      )}
    </MessagesScreen>
  );
}
