import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';

import { useScreenNavigation } from './useScreenNavigation';

/** A screen that is not built yet: its title and a way back. */
export const comingScreen = (title: TextKey) =>
  function ComingScreen() {
    const { translations } = useTranslations();
    const navigation = useScreenNavigation();
    const { top } = useSafeAreaInsets();
    return (
      <View style={[styles.screen, { paddingTop: top }]}>
        <View style={styles.header}>
          <Touchable aria-label={translations['ui.back']} onPress={() => navigation.goBack()}>
            <SvgIcon name="chevron-left" size={24} />
          </Touchable>
          <ThemedText role="heading" variant="h20">
            {translations[title]}
          </ThemedText>
        </View>
        <View style={styles.body}>
          <ThemedText>{translations['ui.not_ready']}</ThemedText>
        </View>
      </View>
    );
  };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#ffffff' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
