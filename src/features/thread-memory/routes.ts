import type { ChatbotThreadMemory } from '@/api/memories/contract';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotThreadMemory: { threadId: string };
      ChatbotThreadMemoryEdit: { threadId: string; memory: ChatbotThreadMemory };
      ChatbotThreadMemoryDaily: { threadId: string; summaryId: string };
      ChatbotThreadSearchMessage: { threadId: string };
      ChatbotThreadBookmarks: { threadId: string };
      ChatbotThreadMessageDetail: { threadId: string; messageId?: string; chatbotId: string };
      BriefMemoryList: { threadId: string };
    }
  }
}

export const threadMemoryRoutes = {
  ChatbotThreadMemory: { screen: 'ChatbotThreadMemoryScreen' },
  ChatbotThreadMemoryEdit: { screen: 'ChatbotThreadMemoryEditScreen', keepsOnSwipe: true },
  ChatbotThreadMemoryDaily: { screen: 'ChatbotThreadMemoryDailyScreen' },
  ChatbotThreadSearchMessage: { screen: 'ChatbotThreadSearchMessageScreen' },
  ChatbotThreadBookmarks: { screen: 'ChatbotThreadBookmarksScreen' },
  ChatbotThreadMessageDetail: { screen: 'ChatbotThreadMessageDetailScreen' },
  BriefMemoryList: { screen: 'BriefMemoryListScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
