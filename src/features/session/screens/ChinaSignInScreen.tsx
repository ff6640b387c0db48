import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';

import { openSession } from '../openSession';

export function ChinaSignInScreen() {
  const { translations } = useTranslations();
  const [hasFailed, setFailed] = useState(false);
  const signIn = () =>
    openSession().catch((error: unknown) => {
      console.error('[SignIn]', error);
      setFailed(true);
    });
  return (
    <View style={styles.screen}>
      {hasFailed ? <ThemedText role="alert">{translations['ui.sign_in_failed']}</ThemedText> : null}
      <Touchable onPress={signIn}>
        <ThemedText>{translations['ui.sign_in']}</ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});
