import { ChatbotScreen } from '@/features/chat-list';

import { laterScreen } from './laterScreen';

export type TabParamList = { HomeTab: undefined; ChatbotTab: undefined; ProfileTab: undefined };

export const tabs = {
  HomeTab: laterScreen('HomeScreen'),
  ChatbotTab: ChatbotScreen,
  ProfileTab: laterScreen('ProfileScreen'),
};
