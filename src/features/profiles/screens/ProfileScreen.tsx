import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useAuthUserId } from '@/api/session/authState';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { IconButton } from '@/ui/controls/IconButton';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ProfileChatbotList } from '../components/ProfileChatbotList';

/** The tab of what a person owns: their profile, jam, personas and characters. */
export function ProfileScreen() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const uid = useAuthUserId();
  if (!uid) return null;

  return (
    <AppearanceSafeArea>
      <LinearGradient
        colors={[tokens['base-grayscale-background'], tokens['base-grayscale-light']]}
        style={StyleSheet.absoluteFill}
      />
      <ScreenHeader
        leftComponent={
          <ThemedText role="heading" variant="h22">
            {fixedTexts.tabs.profile}
          </ThemedText>
        }
        rightComponent={
          <View style={styles.buttons}>
            <IconButton
              name="notification"
              label={translations['ui.notice']}
              variant="naked"
              size={24}
              onPress={() => navigation.navigate('Notification', { type: 'notification' })}
            />
            <IconButton
              name="bullhorn"
              label={translations['web.notice.title']}
              variant="naked"
              size={24}
              onPress={() =>
                TesselSDKService.openAnnouncements({
                  profile: uid,
                  level: 0,
                  width: 100,
                  height: 100,
                })
              }
            />
            <IconButton
              name="setting"
              label={translations.settings}
              variant="naked"
              size={24}
              onPress={() => navigation.navigate('Settings')}
            />
          </View>
        }
      />
      <ProfileChatbotList uid={uid} />
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16 },
});
