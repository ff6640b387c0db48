import { StyleSheet, View } from 'react-native';

import { StartChatButton } from '@/features/start-chat';
import { ChatbotIcon } from '@/ui/identity/ChatbotIcon';
import { ChatbotName } from '@/ui/identity/ChatbotName';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';

export function ChatbotSocialProfileScreen() {
  const { chatbotId } = useScreenParams('ChatbotSocialProfile');
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <View style={styles.character}>
        <ChatbotIcon chatbotId={chatbotId} size={160} />
        <ChatbotName chatbotId={chatbotId} role="heading" variant="h22" style={styles.name} />
        <StartChatButton chatbotId={chatbotId} />
      </View>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  character: { alignItems: 'center', gap: 20, padding: 24 },
  name: { textAlign: 'center' },
});
