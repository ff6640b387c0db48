import { lazyScreen } from '@/ui/layout/lazyScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HiddenChatbotThreadList: undefined;
    }
  }
}

export const chatListRoutes = {
  HiddenChatbotThreadList: {
    screen: lazyScreen(() => import('./index'), 'HiddenChatbotThreadListScreen'),
  },
} satisfies Record<string, RouteRow>;
