import { StyleSheet, View } from 'react-native';

import { getChatbotFieldByLanguage } from '@/api/chatbots/getChatbotFieldByLanguage';
import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUser } from '@/api/session/authState';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { fitParticlesByNickname } from '@/i18n/koreanParticles';
import { useTranslations } from '@/i18n/useTranslations';
import { ExpandableText } from '@/ui/display/ExpandableText';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/** What happened before the character and the person meet. */
export function ChatbotBackgroundStoryList({ chatbotId }: { chatbotId: string }) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const nickname = useAuthUser()?.nickname;
  const { data: chatbot } = useChatbotById({ chatbotId });
  if (!chatbot) return null;

  const characterName = getChatbotFieldByLanguage(chatbot, appLanguage, 'name') ?? '';
  const story = fitParticlesByNickname(
    nickname,
    getChatbotFieldByLanguage(chatbot, appLanguage, 'backgroundStory') ?? '',
  );
  return (
    <View
      style={[
        styles.card,
        {
          borderColor: tokens['base-primary-light'],
          backgroundColor: tokens['base-grayscale-background'],
        },
      ]}
    >
      <ThemedText role="heading" variant="h16">
        {fillPlaceholders(translations['chatbotprofile.backgroundStory.title'], { characterName })}
      </ThemedText>
      {story ? (
        <ExpandableText variant="p14" color={tokens['text-grayscale-secondary']} numberOfLines={6}>
          {story}
        </ExpandableText>
      ) : (
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
          {translations['chatbotProfile.tab.backgroundStory.empty.description']}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The floating button must not cover the last line.
  card: {
    gap: 10,
    margin: 20,
    marginBottom: 150,
    padding: 20,
    borderWidth: 1,
    borderRadius: 20,
  },
});
