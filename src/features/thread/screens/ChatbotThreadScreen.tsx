import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { useChatbotMessages } from '@/api/messages/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { ChatbotThreadStateContextsProvider } from '../components/ChatbotThreadStateContext';
import { Room } from '../components/Room';

/** The room of a person and a character, once it is known who they are and what they said last. */
export function ChatbotThreadScreen() {
  const { threadId, from } = useScreenParams('ChatbotThread');
  const { data: thread, isPending } = useChatbotThread(threadId);
  const { room } = useChatbotMessages({ threadId });
  const chatbotId = thread?.chatbotId ?? '';
  const chatbot = useChatbotById({ chatbotId });
  const { screen } = useThreadAppTheme(thread?.type);

  const [isOpen, setOpen] = useState(false);
  if (!isOpen && !isPending && !chatbot.isLoading && room.state !== 'loading') setOpen(true);

  if (!isOpen) {
    return (
      <AppearanceSafeArea style={{ backgroundColor: screen.background._10 }}>
        <ScreenHeader leftComponent={<BackButton from={from} color={screen.text._10} />} />
        <CustomActivityIndicator
          loading
          absoluteFill={false}
          iconColor={screen.text._50}
          style={styles.belowHeader}
        />
      </AppearanceSafeArea>
    );
  }
  return (
    <ChatbotThreadStateContextsProvider
      threadId={threadId}
      chatbotId={chatbotId}
      multiProfileId={thread?.multiProfileId}
      threadType={thread?.type}
    >
      <Room />
    </ChatbotThreadStateContextsProvider>
  );
}

const styles = StyleSheet.create({
  belowHeader: { flex: 1 },
});
