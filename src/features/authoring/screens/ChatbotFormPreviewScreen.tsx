import { ScrollView, StyleSheet, View } from 'react-native';

import { ChatbotDefaultListItem } from '@/entities/character/ChatbotDefaultListItem';
import { ChatbotProfileHeader } from '@/entities/character/ChatbotProfileHeader';
import {
  CARD_STYLE,
  PlainRecommendationListItem,
} from '@/entities/first-scene/PlainRecommendationListItem';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';

/** A character as others will see it, before it is saved. */
export function ChatbotFormPreviewScreen() {
  const { chatbot, type } = useScreenParams('ChatbotFormPreview');
  const { translations } = useTranslations();
  const width = useAppWidth();
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations.preview} leftComponent={<BackButton />} />
      {type === 'profile' ? (
        <ScrollView>
          <View style={styles.untouched}>
            {chatbot.id !== '' && (
              <View style={styles.row}>
                <ThemedText variant="h16">
                  {translations['character-preview.list-profile.title']}
                </ThemedText>
                <ChatbotDefaultListItem chatbot={chatbot} />
              </View>
            )}
            <ThemedText variant="h16" style={styles.title}>
              {translations['character-preview.profile.title']}
            </ThemedText>
            <ChatbotProfileHeader chatbot={chatbot} isPreviewMode />
          </View>
        </ScrollView>
      ) : (
        <View style={CARD_STYLE(width)}>
          <PlainRecommendationListItem chatbot={chatbot} isPreview />
        </View>
      )}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  untouched: { paddingBottom: 40, pointerEvents: 'none' },
  row: { gap: 16, paddingHorizontal: 20, paddingTop: 20 },
  title: { padding: 20 },
});
