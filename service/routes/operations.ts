import type { Handlers } from '../requests/handlers';
import { intimacyLevels } from '../rules/intimacy';
import { serviceSettings } from '../settings';

export const operationRoutes = {
  'GET /operations/chatbot-thread-settings': () => ({
    chatbotThreadSettings: { levels: intimacyLevels },
  }),
  'GET /operations/restricted-time': () => ({ isRestrictedTime: serviceSettings.restrictedTime }),
  'GET /operations/show-beta-test-banner': () => ({ showBetaTestBanner: false }),
  'GET /operations/survey-banners': () => serviceSettings.surveyBanners,
  'GET /operations/invitation-limit': () => ({ invitationLimit: serviceSettings.invitationLimit }),
} satisfies Handlers;
