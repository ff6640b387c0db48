import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Chatbot } from '@/api/chatbots/contract';
import { useAuthUserId } from '@/api/session/authState';
import { useOpenChatbotForm } from '@/entities/character/useOpenChatbotForm';
import {
  CARD_STYLE,
  PlainRecommendationListItem,
} from '@/entities/first-scene/PlainRecommendationListItem';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { ThemedText } from '@/ui/text/ThemedText';

/** The beginning of a chat with the character. If there is none, its creator is invited to write it. */
export function ChatbotFirstSceneSection({ chatbot }: { chatbot?: Chatbot }) {
  const { translations } = useTranslations();
  const openForm = useOpenChatbotForm();
  const userId = useAuthUserId();
  const width = useAppWidth();
  const { bottom } = useSafeAreaInsets();

  if (!chatbot) return null;
  if (chatbot.initSituation && chatbot.greetingMessage) {
    return (
      <View style={[styles.frame, { marginBottom: -bottom }]}>
        <View style={styles.whole}>
          <View style={CARD_STYLE(width)}>
            <PlainRecommendationListItem chatbot={chatbot} isPreview hideInput />
          </View>
        </View>
      </View>
    );
  }
  if (chatbot.uid !== userId) {
    return (
      <View style={styles.nothing}>
        <ThemedText variant="p14" style={styles.text}>
          {translations['chatbotProfile.tab.initSituation.empty.other.description']}
        </ThemedText>
      </View>
    );
  }
  return (
    <View style={styles.nothing}>
      <ThemedText variant="h16" style={styles.text}>
        {translations['chatbotProfile.tab.initSituation.empty.creator.title']}
      </ThemedText>
      <ThemedText variant="p14" style={styles.text}>
        {translations['chatbotProfile.tab.initSituation.empty.creator.description']}
      </ThemedText>
      <Button
        variant="thirdly"
        onPress={() =>
          openForm(chatbot.id, chatbot.initSituation ? 'greetingMessage' : 'initSituation')
        }
        style={styles.button}
      >
        {translations['chatbotProfile.tab.initSituation.empty.creator.button']}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  // The frame goes on to the end of the page, below the button and the phone's own bar.
  frame: { flexGrow: 1, marginTop: 5, boxShadow: '0 0 7px rgba(0,0,0,0.05)' },
  whole: StyleSheet.absoluteFill,
  nothing: { alignItems: 'center', gap: 10, paddingTop: 50, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  button: { marginTop: 10 },
});
