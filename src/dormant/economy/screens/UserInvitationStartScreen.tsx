/*
 * Invites a friend by asking the service for a short link and passing it, with the person's own
 * code, to the share function. The card and the button below it both start the same `invite`. The
 * texts are templates from `economyTexts`, filled with the month, the code and the link.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { useRequestInvitationDynamicLink } from '@/api/users/mutations';
import { economyTexts } from '@/features/economy/texts';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { shareLetter } from '@/platform/shareLink';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

const texts = economyTexts.invitation;

/** The event always ends in the next month, from 1 to 12. */
const nextMonth = () => ((new Date().getMonth() + 1) % 12) + 1;

/** The screen on which people invite friends with a link. Both get jam for it. */
export function UserInvitationStartScreen() {
  const { tokens } = useAppearance();
  // The month is worked out once for each mount, so the period and the notes name the same one
  // even if the month changes while the screen is open. `getMonth` counts from 0: December is 11,
  // and (11 + 1) % 12 + 1 gives 1, while January is 0 and gives 2.
  const [month] = useState(nextMonth);
  const user = useAuthUser();
  const { mutateAsync: requestLink } = useRequestInvitationDynamicLink();

  async function invite() {
    // Without a signed-in user there is no code to share, so a press does nothing. The screen
    // itself still renders, with an undefined code for the card.
    if (!user) return;
    const { id, languageCode, myInviteCode } = user;
    // This is outside the `try`, so a failed request for the link ends `invite` without recording
    // a click.
    const { shortURL } = await requestLink({ id, languageCode, myInviteCode });
    const { title, message } = texts.letter;
    // From here on there is a link, and the click is recorded whether the sharing succeeds or
    // throws. An error still reaches the caller, since nothing catches it.
    try {
      const text = fillPlaceholders(message, { code: myInviteCode, link: shortURL });
      await shareLetter({ title, text, url: shortURL });
    } finally {
      AnalyticsService.track('ClickButton', { buttonName: '초대 링크 복사하기', myInviteCode });
    }
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader title={texts.title} leftComponent={<BackButton />} />
      <ScrollView contentContainerStyle={styles.page}>
        <ThemedText variant="h14" color={tokens['text-pink-primary']}>
          {fillPlaceholders(texts.period, { month })}
        </ThemedText>
        <ThemedText variant="h20" style={styles.centred}>
          {texts.headline}
        </ThemedText>
        <ThemedText variant="Bd14" style={styles.centred}>
          {texts.explanation}
        </ThemedText>
        <Touchable
          onPress={invite}
          style={[styles.card, { backgroundColor: tokens['base-primary-vague'] }]}
        >
          <ThemedText variant="p14">{texts.reward}</ThemedText>
          <View style={styles.amount}>
            <ThemedText variant="h24">{texts.amount}</ThemedText>
            <SvgIcon name="jam" size={28} />
          </View>
          <Divider style={styles.wide} />
          <ThemedText variant="p12" style={styles.centred}>
            {fillPlaceholders(texts.code, { code: user?.myInviteCode })}
          </ThemedText>
        </Touchable>
        <Button onPress={invite}>{texts.share}</Button>
        <Divider style={styles.wide} />
        <ThemedText variant="Cp12" color={tokens['text-grayscale-tertiary']} style={styles.wide}>
          {fillPlaceholders(texts.notes, { month })}
        </ThemedText>
      </ScrollView>
    </AppearanceSafeArea>
  );
}

/**
 * `page` centres its children, which then take only the width they need. `wide` overrides this for
 * the dividers and the notes, so they fill the row.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, padding: 20, paddingBottom: 40 },
  centred: { textAlign: 'center' },
  card: { width: '70%', alignItems: 'center', gap: 12, padding: 20, borderRadius: 16 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { alignSelf: 'stretch' },
});
