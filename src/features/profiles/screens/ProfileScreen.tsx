import { StyleSheet, View } from 'react-native';

import { useHasNewNotices } from '@/api/notices/queries';
import { useHasUnreadNotifications } from '@/api/notifications/queries';
import { useAuthUserId } from '@/api/session/authState';
import { openAnnouncements } from '@/api/session/openAnnouncements';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton, type IconButtonProps } from '@/ui/controls/IconButton';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { NotificationBadge } from '@/ui/layout/NotificationBadge';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useWithoutWaiting } from '@/ui/taps/useWithoutWaiting';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { verticalGradient } from '@/ui/theme/verticalGradient';

import { ProfileChatbotList } from '../components/ProfileChatbotList';

/** The tab with everything that belongs to the person: their profile, jam, personas and characters. */
export function ProfileScreen() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const withoutWaiting = useWithoutWaiting();
  const uid = useAuthUserId();
  const { hasUnreadNotifications, refetch } = useHasUnreadNotifications();
  const { data: hasNewNotices = false } = useHasNewNotices();
  if (!uid) return null;

  return (
    <AppearanceSafeArea
      style={verticalGradient(tokens['base-grayscale-background'], tokens['base-grayscale-light'])}
    >
      <ScreenHeader
        leftComponent={
          <ThemedText role="heading" variant="h22">
            {fixedTexts.tabs.profile}
          </ThemedText>
        }
        rightComponent={
          <View style={styles.buttons}>
            <HeaderButton
              name="notification"
              label={translations['ui.notice']}
              hasNews={hasUnreadNotifications}
              onPress={() => navigation.navigate('Notification', { type: 'notification' })}
            />
            <HeaderButton
              name="bullhorn"
              label={translations['web.notice.title']}
              hasNews={hasNewNotices}
              onPress={() => withoutWaiting(() => openAnnouncements(uid))}
            />
            <HeaderButton
              name="setting"
              label={translations.settings}
              onPress={() => navigation.navigate('Settings')}
            />
          </View>
        }
      />
      <ProfileChatbotList uid={uid} onRefresh={refetch} />
    </AppearanceSafeArea>
  );
}

/** Has a dot if there is something new behind it. */
function HeaderButton({
  hasNews = false,
  label,
  ...button
}: IconButtonProps & { hasNews?: boolean }) {
  const { translations } = useTranslations();
  return (
    <View>
      <IconButton
        {...button}
        label={hasNews ? `${label}, ${translations['ui.unread']}` : label}
        variant="naked"
        size={24}
      />
      {hasNews && <NotificationBadge aria-hidden borderVariant="border" />}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16 },
});
