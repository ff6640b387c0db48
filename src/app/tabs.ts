import { lazyScreen } from '@/ui/layout/lazyScreen';

export type TabParamList = { HomeTab: undefined; ChatbotTab: undefined; ProfileTab: undefined };

export const tabs = {
  HomeTab: lazyScreen(() => import('@/features/discovery'), 'HomeScreen'),
  ChatbotTab: lazyScreen(() => import('@/features/chat-list'), 'ChatbotScreen'),
  ProfileTab: lazyScreen(() => import('@/features/profiles'), 'ProfileScreen'),
};
