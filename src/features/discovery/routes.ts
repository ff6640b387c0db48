import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotSelect: { initialStep?: number } | undefined;
    }
  }
}

export const discoveryRoutes = {
  ChatbotSelect: { screen: 'ChatbotSelectScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
