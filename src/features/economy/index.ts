export { useUserInvitationCodeEnabled } from './banners';
export { IAPScreen } from './screens/IAPScreen';
export { JamQNAScreen } from './screens/JamQNAScreen';
export { UserInvitationCodeInputScreen } from './screens/UserInvitationCodeInputScreen';
export { UserRewardPointHistoryScreen } from './screens/UserRewardPointHistoryScreen';
