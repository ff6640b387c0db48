import { StyleSheet, View } from 'react-native';

import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ChosenCharacterProps = {
  /** Empty until a character is chosen. */
  chatbotId: string;
  /** Says what a press does. Shown in place of the name until a character is chosen. */
  prompt: string;
  disabled?: boolean;
  onPress: () => unknown;
};

/** The large picture of the chosen character. A press lets the person choose one. */
export function ChosenCharacter({ chatbotId, prompt, disabled, onPress }: ChosenCharacterProps) {
  const { tokens } = useAppearance();
  const name = useChatbotName(chatbotId);
  return (
    <Touchable
      aria-label={`${prompt} ${name}`.trim()}
      disabled={disabled}
      onPress={onPress}
      style={styles.choice}
    >
      <ChatbotIcon chatbotId={chatbotId} size={100} />
      {chatbotId ? (
        <ChatbotName chatbotId={chatbotId} variant="h16" style={styles.text} />
      ) : (
        <View style={styles.across}>
          <ThemedText variant="h16" color={tokens['text-pink-primary']} style={styles.text}>
            {prompt}
          </ThemedText>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  choice: { alignSelf: 'center', alignItems: 'center', gap: 10 },
  across: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 200,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: { textAlign: 'center' },
});
