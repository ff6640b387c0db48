import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HiddenChatbotThreadList: undefined;
    }
  }
}

export const chatListRoutes = {
  HiddenChatbotThreadList: { screen: comingScreen('app.HiddenChatbotThreadListScreen.title') },
} satisfies Record<string, RouteRow>;
