/*
 * Shows the first text it finds among the novel's description, the setting of the contest entry
 * and the chatbot's background story. If there is none, a notice takes its place.
 */
import { StyleSheet } from 'react-native';

import { useBestChallengeChatbotByChatbotId } from '@/api/best-challenge/queries';
import { useChatbotById } from '@/api/chatbots/queries';
import type { ChatbotNovel } from '@/api/novels/records';
import { useReader } from '@/features/novels/hooks/useReader';
import { useTranslations } from '@/i18n/useTranslations';
import { ListNotice } from '@/ui/lists/ListNotice';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';

const tokens = PrimitiveColorsMapping.dark;

/** A text about the novel, or else about its main character. */
export function NovelIntroduction({ novel }: { novel: ChatbotNovel }) {
  const { description, chatbotId } = novel;
  const { translations } = useTranslations();
  const { toReader } = useReader();
  // Both queries run even if the novel has a description, since hooks cannot be skipped.
  const { data: contestEntry } = useBestChallengeChatbotByChatbotId(chatbotId);
  const { data: chatbot } = useChatbotById({ chatbotId });
  // With ||, an empty description is passed over too, which ?? would not do. The choice is made
  // anew on each render: a background story that arrives first gives way to a setting that arrives
  // later.
  const text = description || contestEntry?.setting || chatbot?.backgroundStory;
  if (!text) {
    return <ListNotice text={translations['ui.empty']} color={tokens['text-grayscale-tertiary']} />;
  }
  return (
    <ThemedText variant="Bd14" color={tokens['text-grayscale-primary']} style={styles.text}>
      {toReader(text)}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ text: { padding: 20 } });
