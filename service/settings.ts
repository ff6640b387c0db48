import type { SurveyBannerInfo } from '../src/api/operations/contract';
import { staticAddress } from './staticAddress';
import { inEachLanguage, type Written } from './wording';

type AppVersion = { version: string; downloadUrl?: string; force?: boolean };

/** What an operator of the real service would set, and scenarios set by the control road. */
export type ServiceSettings = {
  restrictedTime: boolean;
  /** Answers for the CDN's api_config.json; without one it names the host it was asked on. */
  apiConfig?: Record<string, unknown> | null;
  appVersion: AppVersion;
  surveyBanners: SurveyBannerInfo[];
  invitationLimit: number;
  /** In which of two forms it answers where nobody knows how the real service does. */
  manner: 'usual' | 'hard';
};

const surveyPicture = (language: Written) =>
  staticAddress(`images/survey-favourites.svg?language=${language}`);

const defaults: ServiceSettings = {
  restrictedTime: false,
  appVersion: { version: '1.0.0' },
  surveyBanners: [
    {
      shortLink: 'vantle.survey.favourites',
      backgroundImage: inEachLanguage({
        ko: surveyPicture('ko'),
        zh_CN: surveyPicture('zh_CN'),
        zh_Hant_TW: surveyPicture('zh_Hant_TW'),
        ja: surveyPicture('ja'),
        en: surveyPicture('en'),
      }),
      show: true,
    },
  ],
  invitationLimit: 20,
  manner: 'usual',
};

export const serviceSettings: ServiceSettings = { ...defaults };

export function resetSettings() {
  delete serviceSettings.apiConfig;
  Object.assign(serviceSettings, defaults);
}
