import { StyleSheet, View } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { UserMultiProfileButton } from '@/features/personas';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { UserIcon } from '@/ui/identity/UserIcon';
import { UserPointButton } from '@/ui/identity/UserPointButton';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';

export function ProfileScreen() {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const user = useAuthUser();
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        leftComponent={<UserPointButton onPress={() => navigation.navigate('IAP')} />}
        rightComponent={
          <IconButton
            name="setting"
            label={translations.settings}
            variant="naked"
            size={24}
            onPress={() => navigation.navigate('Settings')}
          />
        }
      />
      <View style={styles.person}>
        <UserIcon uid={user?.id} size={96} />
        <ThemedText role="heading" variant="h20" style={styles.name}>
          {user?.nickname}
        </ThemedText>
        <UserMultiProfileButton />
      </View>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: 16, padding: 24 },
  name: { textAlign: 'center' },
});
