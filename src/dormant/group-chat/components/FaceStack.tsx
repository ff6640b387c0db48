import { StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';

const SIZE = 60;
const STEP = 14;

/** The characters of a room in one round frame. Each is a little further to the right. */
export function FaceStack({ chatbots }: { chatbots: readonly Chatbot[] }) {
  const size = chatbots.length > 1 ? 40 : SIZE;
  return (
    <View style={styles.frame}>
      {chatbots.map(({ id }, index) => (
        <ChatbotIcon
          key={id}
          chatbotId={id}
          size={size}
          style={{ position: 'absolute', top: (SIZE - size) / 2, left: index * STEP }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
});
