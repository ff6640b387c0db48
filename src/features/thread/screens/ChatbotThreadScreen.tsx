import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { askedAgainAtVisits } from '@/api/cache/askedAgainAtVisits';
import { useChatbotById } from '@/api/chatbots/queries';
import { isMissing } from '@/api/client/ApiError';
import { useRoomFact, useRoomFeed } from '@/api/messages/queries';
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
import { useMarkVisits } from '../hooks/useMarkVisits';
import { useRoomRecord } from '../hooks/useRoomRecord';

/** The room of a person and a character. It opens when both are loaded. */
export function ChatbotThreadScreen() {
  const { threadId, viewerMode = false } = useScreenParams('ChatbotThread');
  const { data: thread, isPending, error } = useRoomRecord(threadId);
  const isDeleted = isMissing(error);
  const chatbotId = thread?.chatbotId ?? '';
  const chatbot = useChatbotById({ chatbotId }, askedAgainAtVisits);

  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !isPending && !chatbot.isLoading) setOpen(true);
  // Starts loading the messages before the thread is loaded.
  useRoomFeed(threadId);
  const isLoaded = useRoomFact(threadId, ({ state }) => state === 'loaded');
  const canBegin = isOpen && isLoaded && !viewerMode;
  useMarkVisits({ threadId, canBegin });

  return (
    <AppearanceContext value={{ inheritThreadTheme: true, threadType: thread?.type }}>
      {!isOpen || isDeleted ? (
        <EmptyRoom isDeleted={isDeleted} />
      ) : (
        <ChatbotThreadStateContextsProvider
          // A link can lead from one room directly to another, on the same screen.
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

/** Shown while a room is loading, or if it was deleted. */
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
