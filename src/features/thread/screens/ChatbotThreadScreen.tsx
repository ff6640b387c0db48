import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { askedAgainIfGone } from '@/api/cache/askedAgainIfGone';
import { useChatbotById } from '@/api/chatbots/queries';
import { isMissing } from '@/api/client/ApiError';
import { useRoomFact, useRoomFeed } from '@/api/messages/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { RoomPage } from '@/ui/layout/RoomPage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { accentOf } from '@/ui/theme/accentOf';
import { AppearanceContext, useThreadAppTheme } from '@/ui/theme/useAppearance';

import { ChatbotThreadStateContextsProvider } from '../components/ChatbotThreadStateContext';
import { DeletedRoomNote } from '../components/DeletedRoomNote';
import { Room } from '../components/Room';
import { useSessionMarks } from '../hooks/useSessionMarks';

/** The room of a person and a character, once it is known who they are. */
export function ChatbotThreadScreen() {
  const { threadId, viewerMode = false } = useScreenParams('ChatbotThread');
  const { data: thread, isPending, error, refetch } = useChatbotThread(threadId);
  const isDeleted = isMissing(error);
  const chatbotId = thread?.chatbotId ?? '';
  const chatbot = useChatbotById({ chatbotId }, askedAgainIfGone);

  // If the messages cannot be loaded, the whole room may have been deleted.
  const askForThread = useEffectEvent(() => void refetch());
  const roomState = useRoomFact(threadId, ({ state }) => state);
  const hasFailed = roomState === 'failed';
  useEffect(() => {
    if (hasFailed) askForThread();
  }, [hasFailed]);

  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !isPending && !chatbot.isLoading) setOpen(true);
  // Starts loading the messages before the thread is known.
  useRoomFeed(threadId);
  const canBegin = isOpen && roomState === 'loaded' && !viewerMode;
  useSessionMarks({ threadId, canBegin });

  return (
    <AppearanceContext value={{ inheritThreadTheme: true, threadType: thread?.type }}>
      {!isOpen || isDeleted ? (
        <EmptyRoom isDeleted={isDeleted} />
      ) : (
        <ChatbotThreadStateContextsProvider
          // A link can lead from one room straight to another, on the same screen.
          key={threadId}
          threadId={threadId}
          chatbotId={chatbotId}
          multiProfileId={thread?.multiProfileId}
          threadType={thread?.type}
        >
          <Room />
        </ChatbotThreadStateContextsProvider>
      )}
    </AppearanceContext>
  );
}

/** A room that is not there yet, or no more. */
function EmptyRoom({ isDeleted }: { isDeleted: boolean }) {
  const { threadId, from } = useScreenParams('ChatbotThread');
  const theme = useThreadAppTheme();
  return (
    <RoomPage>
      <ScreenHeader leftComponent={<BackButton from={from} color={theme.screen.text._10} />} />
      {isDeleted ? (
        <DeletedRoomNote threadId={threadId} />
      ) : (
        <CustomActivityIndicator
          loading
          absoluteFill={false}
          iconColor={accentOf(theme)}
          style={styles.belowHeader}
        />
      )}
    </RoomPage>
  );
}

const styles = StyleSheet.create({
  belowHeader: { flex: 1 },
});
