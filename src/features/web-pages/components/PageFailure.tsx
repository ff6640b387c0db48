import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { Palette } from '@/ui/theme/palette';

/** Covers a page whose server has not answered. If it answers with an error, that page is shown. */
export function PageFailure({ retry }: { retry: () => void }) {
  const { translations } = useTranslations();
  return (
    <View style={styles.cover}>
      <LoadFailure text={translations['ui.no_connection']} retry={async () => retry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Palette.base._0 },
});
