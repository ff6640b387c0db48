import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotSubThread: { subThreadId: string };
      ChatbotSubThreadHistory: { chatbotId: string };
      ChatbotSceneCreate: { threadId: string };
      ChatbotThreadSceneList: { threadId: string };
      ChatbotSceneDetail: { threadId: string; sceneId: string };
      ChatbotScriptList: { chatbotId: string; threadId?: string };
      ChatbotScriptCreate: {
        subjectId?: string;
        scriptId?: string;
        threadId?: string;
        chatbotId: string;
      };
      ChatbotEventList: { chatbotId: string; threadId?: string };
      ChatbotEventEditor: {
        chatbotId: string;
        defaultData?: Record<string, unknown>;
        mode: 'create' | 'update';
        scope: 'PUBLIC' | 'PRIVATE';
      };
      ChatbotEventDetail: { chatbotEvent: Record<string, unknown> };
      ChatbotEventReorderScreen: { chatbotId: string; type: 'public' | 'private' };
    }
  }
}

export const scenesRoutes = {
  ChatbotSubThread: { screen: 'ChatbotSubThreadScreen', presentation: 'slide' },
  ChatbotSubThreadHistory: { screen: 'ChatbotSubThreadHistoryScreen' },
  ChatbotSceneCreate: { screen: comingScreen('scene.create_scene_screen.title') },
  ChatbotThreadSceneList: { screen: 'ChatbotThreadSceneListScreen' },
  ChatbotSceneDetail: { screen: 'ChatbotThreadSceneDetailScreen' },
  ChatbotScriptList: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotScriptCreate: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotEventList: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  ChatbotEventEditor: { screen: comingScreen('app.chatboteventform.edit.title') },
  ChatbotEventDetail: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  ChatbotEventReorderScreen: {
    screen: comingScreen('app.chatbotReorder.title'),
    presentation: 'modal',
  },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
