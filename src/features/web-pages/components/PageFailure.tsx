import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ListNotice } from '@/ui/lists/ListNotice';
import { Palette } from '@/ui/theme/palette';

/** Lies above a page that could not be loaded. */
export function PageFailure({ retry }: { retry: () => void }) {
  const { translations } = useTranslations();
  return (
    <View style={styles.cover}>
      <ListNotice
        text={translations['ui.load_failed']}
        action={translations['ui.retry']}
        onPress={async () => retry()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Palette.base._0 },
});
