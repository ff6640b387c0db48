import { StyleSheet, View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { BackgroundStory } from '@/entities/character/BackgroundStory';
import { useAppearance } from '@/ui/theme/useAppearance';

/** What happened before the character and the person meet. */
export function ChatbotBackgroundStoryList({ chatbotId }: { chatbotId: string }) {
  const { tokens } = useAppearance();
  const { data: chatbot } = useChatbotById({ chatbotId });
  if (!chatbot) return null;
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
      <BackgroundStory chatbotId={chatbotId} numberOfLines={6} />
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
