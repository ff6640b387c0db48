import type { LanguageCode } from '../client/contract';

export const FALLBACK_LANGUAGES_JSON = '{"languageCodes": []}';

const off = () => false;
const nowhere = () => FALLBACK_LANGUAGES_JSON;

/** Switches and banners that operators could once set from afar. All are off by now. */
export const RemoteConfigService = {
  enableLabSceneContext: off,
  enableLabChatTopping: off,
  enableLabStoryPro: off,
  enableLabPreferenceTest: off,
  show0jamTo1Jam: off,
  showDailyRouletteBannerOnlyKoJaTwTh: off,
  showBenefitFactoryBannerOnlyKoJaTwTh: off,
  showFanCommunityBanner: off,
  showEarlyVoiceBanner: off,
  showJaOfferwallBanner: off,
  hideInvitationSection: off,
  amba_banner_language: () => '{}',
  dailyRouletteBannerShowableLanguages: nowhere,
  benefitFactoryBannerShowableLanguages: nowhere,
  dailyCheckInBannerShowableLanguages: nowhere,
  videoRewardBannerShowableLanguages: nowhere,
  offerwallBannerShowableLanguages: nowhere,
  enableForbiddenWordsSection: off,
};

const koJaTwTh: readonly LanguageCode[] = ['ko', 'ja', 'zh_Hant_TW', 'th'];

/**
 * The languages in which a banner shows, from its text of the configuration. Some banners have a
 * switch beside it that names four languages instead.
 */
export function showableLanguages(json: string, onlyKoJaTwTh = false): readonly LanguageCode[] {
  if (onlyKoJaTwTh) return koJaTwTh;
  const { languageCodes } = JSON.parse(json || FALLBACK_LANGUAGES_JSON) as {
    languageCodes: LanguageCode[];
  };
  return languageCodes;
}
