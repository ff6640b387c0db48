import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

/** Where one will write, once the scene can be entered. It takes no touch. */
export function FirstSceneComposer() {
  const { translations } = useTranslations();
  return (
    <View aria-hidden style={styles.pill}>
      <ThemedText variant="p14" numberOfLines={1} color={Palette.base._30} style={styles.text}>
        {translations['app.recommendation.input.placeholder']}
      </ThemedText>
      <SvgIcon name="send" size={24} color={Palette.pink._100} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    left: 16,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 100,
    backgroundColor: Palette.base._100,
    pointerEvents: 'none',
  },
  text: { flex: 1 },
});
