import { StyleSheet } from 'react-native';

import { useLogout } from '@/api/session/useLogout';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';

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
      <Touchable onPress={signOut} style={styles.row}>
        <ThemedText>{translations['settings.logout']}</ThemedText>
      </Touchable>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 52, paddingHorizontal: 20 },
});
