import { comingScreen } from '@/ui/layout/comingScreen';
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
  UserMultiProfileList: { screen: comingScreen('multiprofile.title') },
  UserMultiProfileForm: { screen: comingScreen('multiprofile.title') },
} satisfies Record<string, RouteRow>;
