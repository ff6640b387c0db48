import { View } from 'react-native';

import { useMyPointAmount } from '@/api/points/queries';
import { useAuthUser } from '@/api/session/authState';
import { ThemedText } from '@/ui/text/ThemedText';

export function ChatbotScreen() {
  const user = useAuthUser();
  const { currentLanguageAmount } = useMyPointAmount();
  return (
    <View style={{ flex: 1, padding: 24 }}>
      <ThemedText role="heading">{user?.nickname}</ThemedText>
      <ThemedText>{currentLanguageAmount.toLocaleString()}</ThemedText>
    </View>
  );
}
