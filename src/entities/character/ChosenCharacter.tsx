import { StyleSheet, View } from 'react-native';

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
