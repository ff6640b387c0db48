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
      ChatbotFormPreview: { chatbot: Record<string, unknown>; type?: string };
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
  ChatbotCreate: { screen: comingScreen('create_character') },
  ChatbotEdit: { screen: comingScreen('edit') },
  ChatbotBackgroundStoryEdit: {
    screen: comingScreen('chatbotbackgroundstoryeditscreen.edittitle'),
  },
  EditChatbotStatusMessage: { screen: comingScreen('app.status-message.edit-modal.title') },
  HiddenChatbotList: { screen: comingScreen('hidden_character.menu.title') },
  AutoStatusMessageApplication: { screen: comingScreen('app.status-message.edit-modal.title') },
  Event: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  TranslateField: { screen: comingScreen('app.TranslateFieldScreen.languageModal.title') },
  ChatbotScriptList: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotScriptCreate: { screen: comingScreen('app.ChatbotScriptCreateScreen.title') },
  ChatbotEventList: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  ChatbotEventEditor: { screen: comingScreen('app.chatboteventform.edit.title') },
  ChatbotEventDetail: { screen: comingScreen('app.ChatbotEventListScreen.Title') },
  ChatbotFormPreview: { screen: comingScreen('preview'), presentation: 'modal' },
  HashTagSelect: { screen: comingScreen('hashtagSelect.header'), presentation: 'verticalCard' },
  ChatbotEventReorderScreen: {
    screen: comingScreen('app.chatbotReorder.title'),
    presentation: 'modal',
  },
} satisfies Record<string, RouteRow>;
