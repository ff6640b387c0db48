import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      IAP: undefined;
      UserInvitationCodeInput: undefined;
    }
  }
}

export const economyRoutes = {
  IAP: { screen: 'IAPScreen', presentation: 'slide' },
  UserInvitationCodeInput: { screen: 'UserInvitationCodeInputScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
