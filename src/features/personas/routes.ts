import { lazyScreen } from '@/ui/layout/lazyScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UserMultiProfileList: undefined;
      UserMultiProfileForm: { profileId?: string } | undefined;
    }
  }
}

export const personasRoutes = {
  UserMultiProfileList: {
    screen: lazyScreen(
      () => import('./screens/UserMultiProfileListScreen'),
      'UserMultiProfileListScreen',
    ),
  },
  UserMultiProfileForm: {
    screen: lazyScreen(
      () => import('./screens/UserMultiProfileFormScreen'),
      'UserMultiProfileFormScreen',
    ),
  },
} satisfies Record<string, RouteRow>;
