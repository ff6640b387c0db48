import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUserIsBlockedChatbot } from '@/api/blocks/queries';
import { useFreshChatbotById } from '@/api/chatbots/queries';
import { StartChatButton } from '@/features/start-chat';
import { useTranslations } from '@/i18n/useTranslations';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { ThemedText } from '@/ui/text/ThemedText';

import { BlockedChatbotNotice } from '../components/BlockedChatbotNotice';
import { ChatbotPage } from '../components/ChatbotPage';
import { PlainPage } from '../components/PlainPage';

/** The public page of a character. Every chat with the character begins here. */
export function ChatbotSocialProfileScreen() {
  const { chatbotId } = useScreenParams('ChatbotSocialProfile');
  // A link can lead from one character to another on the same screen.
  return <SocialProfile key={chatbotId} chatbotId={chatbotId} />;
}

function SocialProfile({ chatbotId }: { chatbotId: string }) {
  const { translations } = useTranslations();
  const { bottom } = useSafeAreaInsets();
  const { known: chatbot, error, refetch } = useFreshChatbotById({ chatbotId });
  const { isUserBlockedChatbot } = useUserIsBlockedChatbot({ chatbotId });

  if (isUserBlockedChatbot) return <BlockedChatbotNotice chatbotId={chatbotId} />;
  if (chatbot === undefined && error) {
    return (
      <PlainPage>
        <LoadFailure error={error} retry={refetch} />
      </PlainPage>
    );
  }
  return (
    <View style={styles.screen}>
      {chatbot === null ? (
        <PlainPage>
          <ThemedText role="heading" variant="h16">
            {translations['chatbotname.deletedcharactername']}
          </ThemedText>
        </PlainPage>
      ) : (
        <ChatbotPage chatbotId={chatbotId} chatbot={chatbot} />
      )}
      <StartChatButton chatbotId={chatbotId} style={[styles.chat, { bottom: bottom + 10 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  chat: { position: 'absolute', right: 24, left: 24 },
});
