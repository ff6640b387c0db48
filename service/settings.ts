import type { SurveyBannerInfo } from '../src/api/operations/contract';
import { staticAddress } from './staticAddress';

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

const defaults: ServiceSettings = {
  restrictedTime: false,
  appVersion: { version: '1.0.0' },
  surveyBanners: [
    {
      shortLink: 'vantle.survey.favourites',
      backgroundImage: staticAddress('images/survey-favourites.svg'),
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
