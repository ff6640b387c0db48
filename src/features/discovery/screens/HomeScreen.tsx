import { usePublicChatbots } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { ChatbotDefaultListItem } from '@/ui/identity/ChatbotDefaultListItem';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { RecordList } from '@/ui/lists/RecordList';
import { ThemedText } from '@/ui/text/ThemedText';

/** Characters to meet. */
export function HomeScreen() {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const characters = usePublicChatbots();
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={
          <ThemedText role="heading" variant="h22">
            {translations.home}
          </ThemedText>
        }
      />
      <RecordList
        {...characters}
        renderItem={(chatbot) => (
          <ChatbotDefaultListItem
            chatbot={chatbot}
            onPress={() => navigation.navigate('ChatbotSocialProfile', { chatbotId: chatbot.id })}
            style={{ marginHorizontal: 20 }}
          />
        )}
        itemHeight={108}
      />
    </AppearanceSafeArea>
  );
}
