import { useState } from 'react';

import type { MessageOrder } from '@/api/messages/contract';
import { useChatbotThreadBookmarks } from '@/api/messages/lists';
import { useTranslations } from '@/i18n/useTranslations';
import { SortSwitch } from '@/ui/controls/SortSwitch';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { ChatbotThreadBookmarkMessageListItem } from '../components/ChatbotThreadBookmarkMessageListItem';
import { MessageRecords } from '../components/MessageRecords';
import { MessagesScreen } from '../components/MessagesScreen';
import { messageRows } from '../messageRows';

/** The messages of a room that the person wanted to keep. */
export function ChatbotThreadBookmarksScreen() {
  const { threadId } = useScreenParams('ChatbotThreadBookmarks');
  const { translations } = useTranslations();
  const [order, setOrder] = useState<MessageOrder>('asc');
  const { items, ...bookmarks } = useChatbotThreadBookmarks({ threadId, bookmarkSortBy: order });
  const hasItems = items !== undefined && items.length > 0;
  const labels = {
    asc: translations['chatbotThreadBookmarks.sort.oldest'],
    desc: translations['chatbotThreadBookmarks.sort.newest'],
  };
  return (
    <MessagesScreen threadId={threadId} title={translations['chatbotThreadBookmarksScreen.title']}>
      <MessageRecords
        {...bookmarks}
        // Each order begins at its top.
        key={order}
        threadId={threadId}
        Item={ChatbotThreadBookmarkMessageListItem}
        ownSide="left"
        canEdit
        items={items && messageRows(items)}
        header={hasItems ? <SortSwitch order={order} onChange={setOrder} labels={labels} /> : null}
        empty={translations['chatbotThreadBookmarksScreen.empty-message']}
      />
    </MessagesScreen>
  );
}
