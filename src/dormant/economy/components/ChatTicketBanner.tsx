/*
 * Shows a banner that opens the roulette screen, wrapped in a check of the languages for which the
 * daily roulette is switched on. The picture is the same for everyone; the title is laid over it
 * as text, so it can be translated.
 */
import { StyleSheet, View } from 'react-native';

import { useChatTicketEnabled } from '@/api/wallet/queries';
import { PictureBanner } from '@/features/economy/banners/PictureBanner';
import { LangAwareContent } from '@/i18n/LangAwareContent';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

/** Leads to the wheel at which people win tickets. */
export function ChatTicketBanner() {
  // The list of languages comes from the ticket settings, so this component holds no list of its
  // own.
  const { dailyRouletteShowableLanguages } = useChatTicketEnabled();
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  // The fixed proportions let the height follow from the width: at 350 points wide, the banner is
  // about 77 high.
  return (
    <LangAwareContent availableLang={dailyRouletteShowableLanguages}>
      <PictureBanner
        uri={`${CDN_IMAGE_URL}daily-roulette-banner.png`}
        aspectRatio={141 / 31}
        onPress={() => navigation.navigate('Roulette')}
        style={styles.banner}
      >
        <View style={styles.words}>
          <ThemedText variant="h13" color={Palette.base._0} style={styles.title}>
            {translations['app.roulette.banner.title']}
          </ThemedText>
          <SvgIcon name="chevron-right" color={Palette.base._0} />
        </View>
      </PictureBanner>
    </LangAwareContent>
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: 20 },
  words: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  // The title ends before the wheel that is part of the picture.
  title: { width: '56%' },
});
