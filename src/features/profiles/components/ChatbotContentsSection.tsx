import { StyleSheet, View } from 'react-native';

import { useChatbotVoices } from '@/api/voices/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';

import { ChatbotProfileVoiceListItem } from './ChatbotProfileVoiceListItem';

/** What a character offers beside the chat: its first calls, and the way to all of them. */
export function ChatbotContentsSection({ chatbotId }: { chatbotId: string }) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { data: voices = [] } = useChatbotVoices(chatbotId);
  return (
    <View style={styles.section}>
      <Touchable
        onPress={() => navigation.navigate('ChatbotVoiceRoom', { chatbotId })}
        style={styles.heading}
      >
        <ThemedText variant="h16">{translations['characterCall.menu.title']}</ThemedText>
        <SvgIcon name="chevron-right" size={16} />
      </Touchable>
      {voices.slice(0, 3).map((voice) => (
        <ChatbotProfileVoiceListItem key={voice.id} chatbotVoice={voice} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 8 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 20,
  },
});
