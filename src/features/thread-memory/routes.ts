import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotSubThread: { subThreadId: string };
      ChatbotSubThreadHistory: { chatbotId: string };
      ChatbotThreadMemory: { threadId: string };
      ChatbotThreadMemoryEdit: {
        threadId: string;
        memoryId: string;
        summary?: string;
        importance?: number;
        isSummarizedMemory?: boolean;
      };
      ChatbotThreadMemoryDaily: { threadId: string; summaryId: string };
      ChatbotThreadSearchMessage: { threadId: string };
      ChatbotThreadBookmarks: { threadId: string };
      ChatbotThreadMessageDetail: { threadId: string; messageId: string; chatbotId: string };
      BriefMemoryList: { threadId: string };
      ChatbotSceneCreate: { threadId: string };
      ChatbotThreadSceneList: { threadId: string };
      ChatbotSceneDetail: { threadId: string; sceneId: string };
    }
  }
}

export const threadMemoryRoutes = {
  ChatbotSubThread: {
    screen: comingScreen('app.ChatbotScriptCreateScreen.title'),
    presentation: 'slide',
  },
  ChatbotSubThreadHistory: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotThreadMemory: { screen: 'ChatbotThreadMemoryScreen' },
  ChatbotThreadMemoryEdit: { screen: 'ChatbotThreadMemoryEditScreen', keepsOnSwipe: true },
  ChatbotThreadMemoryDaily: { screen: 'ChatbotThreadMemoryDailyScreen' },
  ChatbotThreadSearchMessage: { screen: 'ChatbotThreadSearchMessageScreen' },
  ChatbotThreadBookmarks: { screen: 'ChatbotThreadBookmarksScreen' },
  ChatbotThreadMessageDetail: { screen: 'ChatbotThreadMessageDetailScreen' },
  BriefMemoryList: { screen: 'BriefMemoryListScreen' },
  ChatbotSceneCreate: { screen: comingScreen('scene.create_scene_screen.title') },
  ChatbotThreadSceneList: { screen: comingScreen('scene.scene_list_screen.title') },
  ChatbotSceneDetail: { screen: comingScreen('scene.scene_list_screen.title') },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
