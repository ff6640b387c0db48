/*
 * Builds the page of free rewards in three steps, each of which mounts the next. The outer screen
 * compares the language of the app with the permitted ones, `Page` waits for the setting from the
 * service, and `Benefits` lays out the sections from that setting. Each section then has its own
 * list of languages, so two people who both reach the page can see different rewards.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RemoteConfigService } from '@/api/remote-config/RemoteConfigService';
import { type BenefitFactorySetting, useBenefitFactorySetting } from '@/api/rewards/benefitFactory';
import { useIsDailyCheckedIn } from '@/api/rewards/queries';
import { useChatTicketEnabled } from '@/api/wallet/queries';
import { useCheckIn } from '@/features/economy/banners/useCheckIn';
import { LangAwareContent } from '@/i18n/LangAwareContent';
import { useTranslations } from '@/i18n/useTranslations';
import { OFFER_WALL_URL } from '@/platform/settings';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { MissingPage } from '@/ui/lists/MissingPage';
import { ThemedText } from '@/ui/text/ThemedText';

import { OfferWallBanner } from '../benefits/OfferWallBanner';
import { TranslatedBanner } from '../benefits/TranslatedBanner';
import { useBenefitFactory } from '../benefits/useBenefitFactory';
import { VideoReward } from '../benefits/VideoReward';
import { ChatTicketBanner } from '../components/ChatTicketBanner';
import { SwitchedOffScreen } from '../components/SwitchedOffScreen';

/** All free rewards on one page. */
export function BenefitFactoryScreen() {
  const { translations, appLanguage } = useTranslations();
  const { benefitFactoryShowableLanguages } = useBenefitFactory();
  const title = translations['benefitfactory.title'];
  // This gate comes before `Page` is mounted, so for a language outside the list the setting hook
  // below does not run at all.
  if (!benefitFactoryShowableLanguages.includes(appLanguage)) {
    return <SwitchedOffScreen title={title} />;
  }
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={title} leftComponent={<BackButton />} />
      <Page />
    </AppearanceSafeArea>
  );
}

function Page() {
  const { data: setting, error, refetch } = useBenefitFactorySetting();
  // The setting counts first: if there is both a setting and an error, the benefits stay visible.
  // `MissingPage` covers the time without a setting, whether or not there is an error yet.
  return setting ? <Benefits {...setting} /> : <MissingPage error={error} refetch={refetch} />;
}

/**
 * The props are the fields of the setting, spread by `Page`. `headerImage` can be missing, or have
 * no picture for the current language; the optional chains then pass undefined as the address
 * instead of throwing.
 */
function Benefits({ headerImage, dailyJam, mission }: BenefitFactorySetting) {
  const { translations, appLanguage } = useTranslations();
  const languages = useBenefitFactory();
  // The languages of the roulette come from the chat ticket query, while those of the other
  // sections come from `useBenefitFactory`.
  const { dailyRouletteShowableLanguages } = useChatTicketEnabled();
  // Until the status arrives, `isFaded` is undefined. The fading does not remove `onPress`, so
  // `checkIn` also has to cope with a press after today's check-in.
  const { data: status } = useIsDailyCheckedIn();
  const checkIn = useCheckIn();
  // This is one of several conditions. The offer wall also needs a configured `OFFER_WALL_URL`,
  // and its section still passes through `offerwallBannerShowableLanguages`, so 'ja' must be in
  // that list too.
  const hasOfferWall = RemoteConfigService.showJaOfferwallBanner() && appLanguage === 'ja';

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <RemoteImage
        uri={headerImage?.[appLanguage]?.src}
        style={{ width: '100%', aspectRatio: headerImage?.aspectRatio }}
      />
      <ThemedText role="heading" variant="h20" style={styles.edges}>
        {translations['benefitfactory.dailyquest.title']}
      </ThemedText>
      <Benefit
        title={translations['benefitfactory.dailyjam.title']}
        languages={languages.dailyCheckInBannerShowableLanguages}
      >
        <TranslatedBanner
          picture={dailyJam}
          label={translations['benefitfactory.dailyjam.title']}
          isFaded={status?.isTodayCheckedIn}
          onPress={checkIn}
        />
      </Benefit>
      <Benefit
        title={translations['benefitfactory.dailyroulette.title']}
        languages={dailyRouletteShowableLanguages}
      >
        <ChatTicketBanner />
      </Benefit>
      <Benefit
        title={translations['benefitfactory.adview.title']}
        languages={languages.videoRewardBannerShowableLanguages}
      >
        <VideoReward />
      </Benefit>
      {hasOfferWall && OFFER_WALL_URL && (
        <Benefit
          title={translations['benefitfactory.mission.title']}
          languages={languages.offerwallBannerShowableLanguages}
        >
          <OfferWallBanner picture={mission} />
        </Benefit>
      )}
    </ScrollView>
  );
}

type BenefitProps = { title: string; languages: readonly string[]; children: ReactNode };

/**
 * The title is inside `LangAwareContent` together with the children, so a section that is hidden
 * for a language leaves no lone heading behind.
 */
const Benefit = ({ title, languages, children }: BenefitProps) => (
  <LangAwareContent availableLang={languages}>
    <View style={[styles.benefit, styles.edges]}>
      <ThemedText variant="h16">{title}</ThemedText>
      {children}
    </View>
  </LangAwareContent>
);

/**
 * The side margins are in `edges` and not in `page`, so the header picture can fill the whole
 * width while the headings and sections stay 20 points from the sides.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingBottom: 40 },
  edges: { marginHorizontal: 20 },
  benefit: { gap: 10 },
});
