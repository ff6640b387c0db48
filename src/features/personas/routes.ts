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
    screen: 'UserMultiProfileListScreen',
  },
  UserMultiProfileForm: {
    screen: 'UserMultiProfileFormScreen',
  },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
