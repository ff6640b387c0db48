import { ChatbotScreen } from '@/features/chat-list';

import { lazyScreen } from './lazyScreen';

export type TabParamList = { HomeTab: undefined; ChatbotTab: undefined; ProfileTab: undefined };

export const tabs = {
  HomeTab: lazyScreen('HomeScreen'),
  ChatbotTab: ChatbotScreen,
  ProfileTab: lazyScreen('ProfileScreen'),
};
