import { lazyScreen } from '@/ui/layout/lazyScreen';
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
  ChatbotThreadList: { screen: lazyScreen(() => import('./index'), 'ChatbotThreadListScreen') },
  HiddenChatbotThreadList: {
    screen: lazyScreen(() => import('./index'), 'HiddenChatbotThreadListScreen'),
  },
} satisfies Record<string, RouteRow>;
