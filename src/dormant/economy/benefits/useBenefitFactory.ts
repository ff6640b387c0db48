import { RemoteConfigService, getShowableLanguages } from '@/api/remote-config/RemoteConfigService';

/** The languages in which the page of free rewards and its parts are shown. */
export const useBenefitFactory = () => ({
  benefitFactoryShowableLanguages: getShowableLanguages(
    RemoteConfigService.benefitFactoryBannerShowableLanguages(),
    RemoteConfigService.showBenefitFactoryBannerOnlyKoJaTwTh(),
  ),
  dailyCheckInBannerShowableLanguages: getShowableLanguages(
    RemoteConfigService.dailyCheckInBannerShowableLanguages(),
  ),
  videoRewardBannerShowableLanguages: getShowableLanguages(
    RemoteConfigService.videoRewardBannerShowableLanguages(),
  ),
  offerwallBannerShowableLanguages: getShowableLanguages(
    RemoteConfigService.offerwallBannerShowableLanguages(),
  ),
});
