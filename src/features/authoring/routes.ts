import type { Chatbot } from '@/api/chatbots/contract';
import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotCreate: { selectedHashtags?: string[] } | undefined;
      ChatbotEdit: { chatbotId: string; selectedHashtags?: string[] };
      ChatbotBackgroundStoryEdit: { chatbotId: string };
      EditChatbotStatusMessage: { chatbotId: string };
      HiddenChatbotList: undefined;
      AutoStatusMessageApplication: undefined;
      Event: { eventId: string };
      TranslateField: { chatbotId: string; fieldName: string; title: string };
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
      ChatbotFormPreview: { chatbot: Chatbot; type?: 'profile' | 'situation' };
      HashTagSelect: {
        defaultSelectedHashtags?: string[];
        isEditScreen?: boolean;
        chatbotId?: string;
      };
      ChatbotEventReorderScreen: { chatbotId: string; type: 'public' | 'private' };
    }
  }
}

export const authoringRoutes = {
  ChatbotCreate: { screen: 'ChatbotCreateScreen', keepsOnSwipe: true },
  ChatbotEdit: { screen: 'ChatbotEditScreen', keepsOnSwipe: true },
  ChatbotBackgroundStoryEdit: { screen: 'ChatbotBackgroundStoryEditScreen' },
  EditChatbotStatusMessage: { screen: 'EditChatbotStatusMessageScreen' },
  HiddenChatbotList: { screen: 'HiddenChatbotListScreen' },
  AutoStatusMessageApplication: { screen: comingScreen('app.status-message.edit-modal.title') },
  Event: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  TranslateField: { screen: comingScreen('app.TranslateFieldScreen.languageModal.title') },
  ChatbotScriptList: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotScriptCreate: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotEventList: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  ChatbotEventEditor: { screen: comingScreen('app.chatboteventform.edit.title') },
  ChatbotEventDetail: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  ChatbotFormPreview: { screen: 'ChatbotFormPreviewScreen', presentation: 'modal' },
  HashTagSelect: { screen: 'HashTagSelectScreen', presentation: 'verticalCard' },
  ChatbotEventReorderScreen: {
    screen: comingScreen('app.chatbotReorder.title'),
    presentation: 'modal',
  },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
