import { httpClient } from '../client/HttpClient';

export async function getChatbotThreadSettings() {
  const answer = await httpClient.get({ path: '/operations/chatbot-thread-settings' });
  return answer.chatbotThreadSettings;
}

export function getRestrictedTime() {
  return httpClient.get({ path: '/operations/restricted-time' });
}

export async function getShowBetaTestBanner() {
  const answer = await httpClient.get({ path: '/operations/show-beta-test-banner' });
  return answer.showBetaTestBanner;
}

export async function getSurveyBanners() {
  const banners = await httpClient.get({ path: '/operations/survey-banners' });
  if (!Array.isArray(banners)) throw new Error('The answer holds no list');
  return banners;
}

export async function getInvitationLimit() {
  const answer = await httpClient.get({ path: '/operations/invitation-limit' });
  return answer.invitationLimit;
}
