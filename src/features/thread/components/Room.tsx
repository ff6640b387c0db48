import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { askedAgainAtVisits } from '@/api/cache/askedAgainAtVisits';
import { useComposer } from '@/api/messages/useComposer';
import { useMyMultiProfileById } from '@/api/personas/queries';
import { useThreadTitle } from '@/entities/room/useThreadTitle';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { messageLimit } from '@/ui/chat/messageLimit';
import { useTextLimit } from '@/ui/controls/useTextLimit';
import { BlockableArea } from '@/ui/dialogs/BlockableArea';
import { RoomPage } from '@/ui/layout/RoomPage';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { Drawer } from '@/ui/sheets/Drawer';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { CapturePanel } from '../capture/CapturePanel';
import { ChatbotThreadCaptureSection } from '../capture/ChatbotThreadCaptureSection';
import { useCapture } from '../capture/useCapture';
import { useIsRoomLocked } from '../hooks/useIsRoomLocked';
import { useMessageSelector } from '../hooks/useMessageSelector';
import { useTextsOfDeletedRooms } from '../hooks/useTextsOfDeletedRooms';
import { ChatbotThreadLevelButton } from '../intimacy/ChatbotThreadLevelButton';
import { CharacterGoneNote } from './CharacterGoneNote';
import { ChatbotThreadFooter } from './ChatbotThreadFooter';
import { ChatbotThreadKeyboardArea } from './ChatbotThreadKeyboardArea';
import { ChatbotThreadOptionsList } from './ChatbotThreadOptionsList';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';
import { Conversation } from './Conversation';
import { DeleteMessagesPanel } from './DeleteMessagesPanel';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';
import { MissingModeQuestion } from './MissingModeQuestion';
import { PersonaGoneFooter } from './PersonaGoneFooter';
import { RoomActionsHost } from './RoomActionsHost';
import { RoomHeader } from './RoomHeader';
import { MessageSelectorContext, SELECTION_SHADE } from './SelectableMessage';
import { SelectionHeader } from './SelectionHeader';

/**
 * The frame of a room. It does not read the messages, so that a new message draws only the
 * conversation again.
 */
export function Room() {
  const { viewerMode = false, from } = useScreenParams('ChatbotThread');
  const { threadId, chatbotId, threadType } = useChatbotThreadStateContext();
  const { isGone: isCharacterGone } = useThreadTitle({ chatbotId });
  const { screen } = useThreadAppTheme();
  const selector = useMessageSelector();
  const { selectMode, setSelectMode } = selector;
  const isSelecting = selectMode !== null;
  const capture = useCapture(selector);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const openDrawer = () => setDrawerOpen(true);
  const closeDrawer = () => setDrawerOpen(false);

  // Keeps the draft loaded while another panel replaces the text field.
  useComposer(threadId);
  useTextsOfDeletedRooms(threadId);

  function beginCapture() {
    AnalyticsService.track('ClickButton', { buttonName: 'capture' });
    setSelectMode('capture');
  }

  function drawFooter() {
    if (selectMode === 'capture') return <CapturePanel capture={capture} />;
    if (isSelecting) return <DeleteMessagesPanel selector={selector} />;
    if (isCharacterGone) return <CharacterGoneNote />;
    return !viewerMode && <RoomFooter />;
  }

  return (
    <Drawer
      isOpen={isDrawerOpen}
      onClose={closeDrawer}
      backgroundColor={screen.background._10}
      panel={<ChatbotThreadOptionsList onClose={closeDrawer} />}
    >
      {!viewerMode && !isCharacterGone && <MissingModeQuestion />}
      <RoomPage reachesDown>
        {isSelecting ? (
          <SelectionHeader selector={selector} />
        ) : (
          <RoomHeader from={from} onOpenDrawer={openDrawer} />
        )}
        <KeyboardAvoidingView
          KeyboardAreaView={<ChatbotThreadKeyboardArea onPressCapture={beginCapture} />}
        >
          {chatbotId !== '' && threadType !== 'LITE' && !isSelecting && (
            <ChatbotThreadLevelButton />
          )}
          <MessageSelectorContext value={isSelecting ? selector : null}>
            <RoomActionsHost onPressDelete={() => setSelectMode('delete')}>
              <View style={[styles.conversation, isSelecting && styles.shaded]}>
                <BlockableArea isBlocked={capture.isSheetShown}>
                  <Conversation />
                </BlockableArea>
                {capture.isSheetShown && (
                  <ChatbotThreadCaptureSection
                    selectedMessageIds={selector.selectedMessageIds}
                    hideUserMessage={capture.hideUserMessage}
                    captureRef={capture.captureRef}
                  />
                )}
              </View>
            </RoomActionsHost>
          </MessageSelectorContext>
          {drawFooter()}
        </KeyboardAvoidingView>
      </RoomPage>
    </Drawer>
  );
}

function RoomFooter() {
  const { multiProfileId = '' } = useChatbotThreadStateContext();
  // Null means that the persona was deleted. Undefined means that it is still loading.
  const isPersonaGone = useMyMultiProfileById(multiProfileId, askedAgainAtVisits).data === null;
  const relatedDisabled = useIsRoomLocked();
  const maxMessageLength = useTextLimit(messageLimit);
  const Footer = isPersonaGone ? PersonaGoneFooter : ChatbotThreadFooter;
  return <Footer relatedDisabled={relatedDisabled} maxMessageLength={maxMessageLength} />;
}

const styles = StyleSheet.create({
  conversation: { flex: 1 },
  shaded: { backgroundColor: SELECTION_SHADE },
});
