import { useState } from 'react';

import { useChatbotMessages } from '@/api/messages/queries';
import { useComposer, useIsSending } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { useTextLimit } from '@/ui/controls/useTextLimit';
import { useThreadTitle } from '@/ui/identity/useThreadTitle';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListNotice } from '@/ui/lists/ListNotice';
import { Drawer } from '@/ui/sheets/Drawer';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { useMessageSelector } from '../hooks/useMessageSelector';
import { useReceiveAnswers } from '../hooks/useReceiveAnswers';
import { useSessionMarks } from '../hooks/useSessionMarks';
import { ChatbotThreadLevelButton } from '../intimacy/ChatbotThreadLevelButton';
import { isRoomLocked } from '../isRoomLocked';
import { messageLimit } from '../messageLimit';
import { CharacterGoneNote } from './CharacterGoneNote';
import { ChatbotThreadFooter } from './ChatbotThreadFooter';
import { ChatbotThreadKeyboardArea } from './ChatbotThreadKeyboardArea';
import { ChatbotThreadOptionsList } from './ChatbotThreadOptionsList';
import { Conversation } from './Conversation';
import { DeleteMessagesPanel } from './DeleteMessagesPanel';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';
import { RoomActionsHost } from './RoomActionsHost';
import { RoomHeader } from './RoomHeader';
import { MessageSelectorContext } from './SelectableMessage';
import { SelectionHeader } from './SelectionHeader';

export function Room() {
  const { threadId, viewerMode = false, from } = useScreenParams('ChatbotThread');
  const { data: thread, isFetching } = useChatbotThread(threadId);
  const { isGone: isCharacterGone } = useThreadTitle({ chatbotId: thread?.chatbotId ?? '' });
  const { room, loadOlder, refresh } = useChatbotMessages({ threadId });
  const { translations } = useTranslations();
  const isSending = useIsSending(threadId);
  const maxMessageLength = useTextLimit(messageLimit);
  const { screen } = useThreadAppTheme(thread?.type);
  const selector = useMessageSelector(room.items);
  const { selectMode, setSelectMode } = selector;
  const isSelecting = selectMode !== null;
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const openDrawer = () => setDrawerOpen(true);
  const closeDrawer = () => setDrawerOpen(false);

  useSessionMarks({ threadId, canBegin: !viewerMode && !isFetching });
  useReceiveAnswers(room.items);
  // The text stays at hand while messages are picked in its place.
  useComposer(threadId);

  function drawComposer() {
    if (isSelecting) return <DeleteMessagesPanel selector={selector} />;
    if (isCharacterGone) return <CharacterGoneNote />;
    if (viewerMode) return null;
    return (
      <ChatbotThreadFooter
        relatedDisabled={isRoomLocked({ newest: room.items.at(-1), isSending })}
        maxMessageLength={maxMessageLength}
        openDrawer={openDrawer}
      />
    );
  }

  return (
    <Drawer
      isOpen={isDrawerOpen}
      onClose={closeDrawer}
      backgroundColor={screen.background._10}
      panel={<ChatbotThreadOptionsList onClose={closeDrawer} />}
    >
      <AppearanceSafeArea style={{ backgroundColor: screen.background._10 }}>
        {isSelecting ? (
          <SelectionHeader selector={selector} />
        ) : (
          <RoomHeader from={from} onOpenDrawer={openDrawer} />
        )}
        <KeyboardAvoidingView KeyboardAreaView={<ChatbotThreadKeyboardArea />}>
          {thread && thread.type !== 'LITE' && !isSelecting && (
            <ChatbotThreadLevelButton threadId={threadId} />
          )}
          <MessageSelectorContext value={isSelecting ? selector : null}>
            <RoomActionsHost onPressDelete={() => setSelectMode('delete')}>
              {room.state === 'failed' && room.items.length === 0 ? (
                <ListNotice
                  text={translations['ui.load_failed']}
                  action={translations['ui.retry']}
                  onPress={refresh}
                />
              ) : (
                <Conversation
                  room={room}
                  onReachOldest={loadOlder}
                  lastMessageId={thread?.lastMessage?.id}
                />
              )}
            </RoomActionsHost>
          </MessageSelectorContext>
          {drawComposer()}
        </KeyboardAvoidingView>
      </AppearanceSafeArea>
    </Drawer>
  );
}
