import { RemoteConfigService, showableLanguages } from '@/api/remote-config/RemoteConfigService';

/** The languages in which the page of free rewards shows, and each of its parts. */
export const useBenefitFactory = () => ({
  benefitFactoryShowableLanguages: showableLanguages(
    RemoteConfigService.benefitFactoryBannerShowableLanguages(),
    RemoteConfigService.showBenefitFactoryBannerOnlyKoJaTwTh(),
  ),
  dailyCheckInBannerShowableLanguages: showableLanguages(
    RemoteConfigService.dailyCheckInBannerShowableLanguages(),
  ),
  videoRewardBannerShowableLanguages: showableLanguages(
    RemoteConfigService.videoRewardBannerShowableLanguages(),
  ),
  offerwallBannerShowableLanguages: showableLanguages(
    RemoteConfigService.offerwallBannerShowableLanguages(),
  ),
});
