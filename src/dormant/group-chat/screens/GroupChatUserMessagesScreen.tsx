/*
 * Connects the pages of a room's user messages with the list that shows them and the footer that
 * writes new ones. The listener for the newest message is called only for its effect, as its
 * result isn't used here. The footer and the list share a ref, through which the start of sending
 * scrolls to the latest message.
 */
import { useRef } from 'react';

import { useRoomLook } from '@/ui/chat/useRoomLook';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import type { MessageListRef } from '@/ui/lists/MessageList';
import { AppearanceContext } from '@/ui/theme/useAppearance';

import {
  useGroupChatThread,
  useGroupChatUserMessages,
  useListenLastGroupChatUserMessage,
} from '../api/queries';
import { GroupChatUserMessageListItem } from '../components/GroupChatUserMessageListItem';
import { GroupChatUserMessagesFooter } from '../components/GroupChatUserMessagesFooter';
import { GroupMessages } from '../components/GroupMessages';
import { GroupScreen } from '../components/GroupScreen';
import { useReadMarks } from '../hooks/useReadMarks';
import { groupChatTexts } from '../texts';

/** The chat in which the people of a room talk without the characters. */
export function GroupChatUserMessagesScreen() {
  // A route without isDeveloperMode counts as a normal visit, which leaves read marks.
  const { threadId, isDeveloperMode = false } = useScreenParams('GroupChatUserMessages');
  const { data: thread } = useGroupChatThread(threadId);
  const pages = useGroupChatUserMessages({ threadId });
  useListenLastGroupChatUserMessage({ threadId });
  useReadMarks({
    threadId,
    isDeveloperMode,
    // The time and the count go out in one update, so they can't disagree. Other fields of the
    // session are not part of the mark.
    markAt: (lastUserMessageReadAt) => ({ lastUserMessageReadAt, unreadUserMessageCount: 0 }),
  });
  const look = useRoomLook();
  // This is null until the list is mounted, so the footer's callback has to use an optional call.
  const list = useRef<MessageListRef>(null);

  return (
    <AppearanceContext value={{ inheritThreadTheme: true }}>
      <GroupScreen
        title={thread?.title ? `${groupChatTexts.people} (${thread.title})` : groupChatTexts.people}
      >
        <GroupMessages
          listId={`people-${threadId}`}
          pages={pages}
          list={list}
          renderMessage={(message) => (
            <GroupChatUserMessageListItem message={message} look={look} />
          )}
        />
        <GroupChatUserMessagesFooter
          key={threadId}
          groupChatThreadId={threadId}
          onSendStart={() => list.current?.scrollToLatest()}
        />
      </GroupScreen>
    </AppearanceContext>
  );
}
