import { lazyScreen } from '@/ui/layout/lazyScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SelectThreadType: {
        chatbotId: string;
        situationDescription?: string;
        isFromBestChallenge?: boolean;
      };
    }
  }
}

export const startChatRoutes = {
  SelectThreadType: {
    screen: lazyScreen(() => import('./screens/SelectThreadTypeScreen'), 'SelectThreadTypeScreen'),
  },
} satisfies Record<string, RouteRow>;
