import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AccountWithdrawal: undefined;
    }
  }
}

export const sessionRoutes = {
  AccountWithdrawal: { screen: 'AccountWithdrawalScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
