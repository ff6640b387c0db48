/** What stands on the first screen. It is apart from the shop, so that it loads without it. */
export { DailyCheckInBanner } from './DailyCheckInBanner';
export { NewbieInvitationCodeBanner } from './NewbieInvitationCodeBanner';
export { useAreBannersKnown } from './useAreBannersKnown';
export { useUserInvitationCodeEnabled } from './useUserInvitationCodeEnabled';
