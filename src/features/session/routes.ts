import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AccountWithdrawal: undefined;
    }
  }
}

export const sessionRoutes = {
  AccountWithdrawal: { screen: comingScreen('settings.account_management') },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
