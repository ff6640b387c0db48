export { prepareProfile } from './prepareProfile';
export { ChatbotCallScreen } from './screens/ChatbotCallScreen';
export { ChatbotSocialProfileScreen } from './screens/ChatbotSocialProfileScreen';
export { ChatbotVoicesScreen } from './screens/ChatbotVoicesScreen';
export { EditProfileScreen } from './screens/EditProfileScreen';
export { ProfileScreen } from './screens/ProfileScreen';
export { UserProfileScreen } from './screens/UserProfileScreen';
