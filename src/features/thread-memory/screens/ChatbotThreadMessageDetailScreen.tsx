import { useNextChatbotMessages } from '@/api/messages/lists';
import { useChatbotMessageById } from '@/api/messages/queries';
import { withDays } from '@/ui/chat/withDays';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { ChatbotThreadMessageDetailListItem } from '../components/ChatbotThreadMessageDetailListItem';
import { MessageRecords } from '../components/MessageRecords';
import { MessagesScreen } from '../components/MessagesScreen';

/** One message, and what was said after it. */
export function ChatbotThreadMessageDetailScreen() {
  const address = useScreenParams('ChatbotThreadMessageDetail');
  const { data: message, error, refetch } = useChatbotMessageById(address);
  const { items: next = [], loadMore, isFetchingNextPage } = useNextChatbotMessages(address);
  return (
    <MessagesScreen threadId={address.threadId}>
      <MessageRecords
        threadId={address.threadId}
        Item={ChatbotThreadMessageDetailListItem}
        ownSide="right"
        items={message && withDays([message, ...next])}
        error={error}
        refresh={refetch}
        loadMore={loadMore}
        isFetchingNextPage={isFetchingNextPage}
      />
    </MessagesScreen>
  );
}
