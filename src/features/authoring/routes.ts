import type { Chatbot } from '@/api/chatbots/contract';
import type { RouteRow } from '@/ui/layout/RouteRow';

import type { WantedField } from './form/chatbotFormRules';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotCreate: { selectedHashtags?: string[] } | undefined;
      ChatbotEdit: { chatbotId: string; selectedHashtags?: string[]; wanted?: WantedField };
      HiddenChatbotList: undefined;
      ChatbotFormPreview: { chatbot: Chatbot; type?: 'profile' | 'situation' };
      HashTagSelect: {
        defaultSelectedHashtags?: string[];
        isEditScreen?: boolean;
        chatbotId?: string;
      };
    }
  }
}

export const authoringRoutes = {
  ChatbotCreate: { screen: 'ChatbotCreateScreen', keepsOnSwipe: true },
  ChatbotEdit: { screen: 'ChatbotEditScreen', keepsOnSwipe: true, screenFor: 'chatbotId' },
  HiddenChatbotList: { screen: 'HiddenChatbotListScreen' },
  ChatbotFormPreview: { screen: 'ChatbotFormPreviewScreen', presentation: 'modal' },
  HashTagSelect: { screen: 'HashTagSelectScreen', presentation: 'verticalCard' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
