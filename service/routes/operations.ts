import type { Handlers } from '../requests/handlers';
import { intimacyLevels } from '../rules/intimacy';
import { serviceSettings } from '../settings';
import { inLanguage } from '../wording';

export const operationRoutes = {
  'GET /operations/chatbot-thread-settings': () => ({
    chatbotThreadSettings: { levels: intimacyLevels },
  }),
  'GET /operations/restricted-time': () => ({ isRestrictedTime: serviceSettings.restrictedTime }),
  'GET /operations/show-beta-test-banner': () => ({ showBetaTestBanner: false }),
  'GET /operations/survey-banners': ({ language }) =>
    serviceSettings.surveyBanners.map((banner) => inLanguage(language, banner)),
  'GET /operations/invitation-limit': () => ({ invitationLimit: serviceSettings.invitationLimit }),
} satisfies Handlers;
