import { Pressable, StyleSheet, View } from 'react-native';

import { ThemedText } from '@/ui/text/ThemedText';

import { useSignIn } from '../hooks/useSignIn';

export function SignInScreen() {
  const { signIn, isBusy, hasFailed } = useSignIn();
  return (
    <View style={styles.screen}>
      <ThemedText role="heading">소렐윅</ThemedText>
      {hasFailed ? (
        <ThemedText role="alert">로그인하지 못했어요. 다시 시도해 주세요.</ThemedText>
      ) : null}
      <Pressable role="button" disabled={isBusy} onPress={signIn} style={styles.button}>
        <ThemedText>로그인</ThemedText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 160, minHeight: 48 },
});
