import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotThread: { threadId: string; viewerMode?: boolean; from?: string };
      InnerThoughtsList: { chatbotThreadId: string };
      ChatbotThreadCreateSceneModal: { threadId: string; from?: 'scene' };
    }
  }
}

export const threadRoutes = {
  ChatbotThread: {
    screen: 'ChatbotThreadScreen',
    presentation: 'slide',
  },
  InnerThoughtsList: { screen: 'InnerThoughtsListScreen' },
  ChatbotThreadCreateSceneModal: {
    screen: 'ChatbotThreadCreateSceneModalScreen',
    presentation: 'verticalCard',
    keepsOnSwipe: true,
  },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
