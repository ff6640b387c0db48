import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotThreadMemory: { threadId: string };
      ChatbotThreadMemoryEdit: {
        threadId: string;
        memoryId: string;
        summary: string;
        importance: number;
        isSummarizedMemory?: boolean;
      };
      ChatbotThreadMemoryDaily: { threadId: string; summaryId: string };
      ChatbotThreadBookmarks: { threadId: string };
    }
  }
}

export const threadMemoryRoutes = {
  ChatbotThreadMemory: { screen: 'ChatbotThreadMemoryScreen' },
  ChatbotThreadMemoryEdit: { screen: 'ChatbotThreadMemoryEditScreen', keepsOnSwipe: true },
  ChatbotThreadMemoryDaily: { screen: 'ChatbotThreadMemoryDailyScreen' },
  ChatbotThreadBookmarks: { screen: 'ChatbotThreadBookmarksScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
