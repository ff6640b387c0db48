import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      IAP: undefined;
      JamQNAScreen: undefined;
      ReferrerCodeInput: { referrerCode?: string } | undefined;
      UserInvitationFailed: { reason?: string } | undefined;
      UserInvitationStart: undefined;
      Roulette: undefined;
      ChatTickets: { transactionType?: 'DEPOSIT' | 'WITHDRAWAL' } | undefined;
      BenefitFactory: undefined;
      Event: { eventId: string };
      UserRewardPointHistory: undefined;
      UserInvitationCodeInput: undefined;
    }
  }
}

export const economyRoutes = {
  IAP: { screen: 'IAPScreen', presentation: 'slide' },
  JamQNAScreen: { screen: 'JamQNAScreen' },
  ReferrerCodeInput: { screen: 'ReferrerCodeInputScreen' },
  UserInvitationFailed: { screen: 'UserInvitationFailedScreen' },
  UserInvitationStart: { screen: 'UserInvitationStartScreen' },
  Roulette: { screen: 'RouletteScreen' },
  ChatTickets: { screen: 'ChatTicketsScreen' },
  BenefitFactory: { screen: 'BenefitFactoryScreen' },
  Event: { screen: 'EventScreen' },
  UserRewardPointHistory: { screen: 'UserRewardPointHistoryScreen' },
  UserInvitationCodeInput: { screen: 'UserInvitationCodeInputScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
