import { StyleSheet } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ChatbotIcon } from './ChatbotIcon';
import { ChatbotName } from './ChatbotName';
import { useChatbotName } from './useChatbotName';

type ChosenCharacterProps = {
  /** Empty until one is chosen. */
  chatbotId: string;
  /** What a press does. It stands in the place of the name until then. */
  prompt: string;
  disabled?: boolean;
  onPress: () => unknown;
};

/** The large picture of a character that was chosen, or is to be chosen, by a press on it. */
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
        <ThemedText variant="h16" color={tokens['text-pink-primary']} style={styles.text}>
          {prompt}
        </ThemedText>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  choice: { alignSelf: 'center', alignItems: 'center', gap: 10 },
  text: { textAlign: 'center' },
});
