import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotThreadList: { chatbotId: string };
      HiddenChatbotThreadList: undefined;
    }
  }
}

export const chatListRoutes = {
  ChatbotThreadList: { screen: 'ChatbotThreadListScreen' },
  HiddenChatbotThreadList: {
    screen: 'HiddenChatbotThreadListScreen',
  },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
