export { useUserInvitationCodeEnabled } from './banners';
export { IAPScreen } from './screens/IAPScreen';
export { UserInvitationCodeInputScreen } from './screens/UserInvitationCodeInputScreen';
