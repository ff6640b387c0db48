export { ChatbotSocialProfileScreen } from './screens/ChatbotSocialProfileScreen';
export { ProfileScreen } from './screens/ProfileScreen';
