export { ChatbotCallScreen } from './screens/ChatbotCallScreen';
export { ChatbotContactProfileScreen } from './screens/ChatbotContactProfileScreen';
export { ChatbotSocialProfileScreen } from './screens/ChatbotSocialProfileScreen';
export { ChatbotVoicesScreen } from './screens/ChatbotVoicesScreen';
export { EditProfileScreen } from './screens/EditProfileScreen';
export { ProfileScreen } from './screens/ProfileScreen';
export { UserFollowRelationListScreen } from './screens/UserFollowRelationListScreen';
export { UserProfileScreen } from './screens/UserProfileScreen';
