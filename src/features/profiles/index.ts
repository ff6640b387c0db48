export { ChatbotSocialProfileScreen } from './screens/ChatbotSocialProfileScreen';
export { EditProfileScreen } from './screens/EditProfileScreen';
export { ProfileScreen } from './screens/ProfileScreen';
export { UserProfileScreen } from './screens/UserProfileScreen';
