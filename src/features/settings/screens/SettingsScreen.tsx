import { StyleSheet } from 'react-native';

import { useLogout } from '@/api/session/useLogout';
import { useTranslations } from '@/i18n/useTranslations';
import { Row } from '@/ui/controls/Row';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

export function SettingsScreen() {
  const { translations } = useTranslations();
  const confirm = useConfirm();
  const logout = useLogout();

  async function signOut() {
    const isMeant = await confirm({
      title: translations['settings.logout_alert_title'],
      confirmTitle: translations['settings.logout'],
    });
    if (isMeant) await logout();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations.settings} leftComponent={<BackButton />} />
      <Row title={translations['settings.logout']} onPress={signOut} style={styles.row} />
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20 },
});
