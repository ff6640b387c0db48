import { comingScreen } from '@/ui/layout/comingScreen';
import { lazyScreen } from '@/ui/layout/lazyScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotThreadList: { chatbotId: string };
      SelectThreadType: {
        chatbotId: string;
        situationDescription?: string;
        isFromBestChallenge?: boolean;
      };
    }
  }
}

export const startChatRoutes = {
  ChatbotThreadList: { screen: comingScreen('chatting') },
  SelectThreadType: {
    screen: lazyScreen(() => import('./screens/SelectThreadTypeScreen'), 'SelectThreadTypeScreen'),
  },
} satisfies Record<string, RouteRow>;
