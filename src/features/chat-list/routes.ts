import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotThreadList: { chatbotId: string };
      HiddenChatbotThreadList: undefined;
      SelectThreadType: {
        chatbotId: string;
        situationDescription?: string;
        isFromBestChallenge?: boolean;
      };
    }
  }
}

export const chatListRoutes = {
  ChatbotThreadList: { screen: comingScreen('chatting') },
  HiddenChatbotThreadList: { screen: comingScreen('app.HiddenChatbotThreadListScreen.title') },
  SelectThreadType: { screen: comingScreen('app.threadType.title') },
} satisfies Record<string, RouteRow>;
