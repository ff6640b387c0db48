import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      GroupChatThread: { threadId: string; isDeveloperMode?: boolean };
      GroupChatThreadEnter: { threadId: string };
      GroupChatCreate: undefined;
      GroupChatUserMessages: { threadId: string; isDeveloperMode?: boolean };
      GroupChatRelationship: { groupChatId: string };
      GroupChatThreadSessionList: { threadId: string };
    }
  }
}

export const groupChatRoutes = {
  GroupChatThread: { screen: 'GroupChatThreadScreen' },
  GroupChatThreadEnter: { screen: 'GroupChatThreadEnterScreen' },
  GroupChatCreate: { screen: 'GroupChatCreateScreen' },
  GroupChatUserMessages: { screen: 'GroupChatUserMessagesScreen' },
  GroupChatRelationship: { screen: 'GroupChatRelationshipScreen' },
  GroupChatThreadSessionList: { screen: 'GroupChatThreadSessionListScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
