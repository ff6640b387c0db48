import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useRewardPoint } from '@/api/rewards/queries';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { fixedTexts } from '@/i18n/fixedTexts';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import { useQuietEntrance } from './useQuietEntrance';
import { useUserInvitationCodeEnabled } from './useUserInvitationCodeEnabled';

/** Leads newcomers to the field for a friend's code. */
export function NewbieInvitationCodeBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { invitationRewardAvailable, navigateToUserInvitationCodeInput } =
    useUserInvitationCodeEnabled();
  const { data: reward } = useRewardPoint('INVITATION', { enabled: invitationRewardAvailable });
  const amount = reward?.pointAmount ?? 0;
  const isShown = useQuietEntrance(invitationRewardAvailable && amount > 0);
  if (!isShown) return null;

  const { question, offer } = fixedTexts.economy.invitation;
  return (
    <View style={style}>
      <Touchable onPress={navigateToUserInvitationCodeInput} style={styles.banner}>
        <RemoteImage
          uri={`${CDN_IMAGE_URL}newbieBannerImage.png`}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.strut} />
        <View style={styles.words}>
          <ThemedText variant="h14" color={Palette.base._100}>
            {question}
          </ThemedText>
          <ThemedText variant="p12" color={Palette.base._100}>
            {fillPlaceholders(offer, { amount })}
          </ThemedText>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', borderRadius: 10, overflow: 'hidden' },
  // Gives the banner the shape of its picture, and lets a large text make it higher.
  strut: { width: '100%', marginRight: '-100%', aspectRatio: 4.77 },
  words: { width: '100%', gap: 4, paddingHorizontal: 20, paddingVertical: 8 },
});
