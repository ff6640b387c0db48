import { StyleSheet, View } from 'react-native';

import { useMyPointAmount } from '@/api/points/queries';
import { useAuthUser } from '@/api/session/authState';
import { ThemedText } from '@/ui/text/ThemedText';

export function AccountScreen() {
  const user = useAuthUser();
  const { currentLanguageAmount } = useMyPointAmount();
  return (
    <View style={styles.screen}>
      <ThemedText role="heading">{user?.nickname}</ThemedText>
      <ThemedText>{`보유 잼 ${currentLanguageAmount.toLocaleString()}`}</ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
