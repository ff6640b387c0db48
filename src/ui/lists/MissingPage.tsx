import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ListNotice } from '@/ui/lists/ListNotice';

type MissingPageProps = { error: unknown; refetch: () => Promise<unknown> };

/** In place of a page that is still loading, or that could not be loaded. */
export function MissingPage({ error, refetch }: MissingPageProps) {
  const { translations } = useTranslations();
  if (!error) return <CustomActivityIndicator loading absoluteFill={false} style={styles.fill} />;
  return (
    <ListNotice
      text={translations['ui.load_failed']}
      action={translations['ui.retry']}
      onPress={refetch}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
