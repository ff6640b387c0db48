import { StyleSheet, View } from 'react-native';

import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';

import { AppearanceSafeArea } from './AppearanceSafeArea';
import { BackButton } from './BackButton';
import { ScreenHeader } from './ScreenHeader';

/** A screen that is not built yet: its title and a way back. */
export const comingScreen = (title: TextKey) =>
  function ComingScreen() {
    const { translations } = useTranslations();
    return (
      <AppearanceSafeArea>
        <ScreenHeader title={translations[title]} leftComponent={<BackButton />} />
        <View style={styles.body}>
          <ThemedText>{translations['ui.not_ready']}</ThemedText>
        </View>
      </AppearanceSafeArea>
    );
  };

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
