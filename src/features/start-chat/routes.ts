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
    screen: 'SelectThreadTypeScreen',
  },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
