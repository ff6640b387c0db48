import type { NavigatorScreenParams } from '@react-navigation/native';

import { dormantRoutes } from '@/dormant/routes';
import { authoringRoutes } from '@/features/authoring/routes';
import { chatListRoutes } from '@/features/chat-list/routes';
import { discoveryRoutes } from '@/features/discovery/routes';
import { economyRoutes } from '@/features/economy/routes';
import { personasRoutes } from '@/features/personas/routes';
import { profilesRoutes } from '@/features/profiles/routes';
import { settingsRoutes } from '@/features/settings/routes';
import { threadRoutes } from '@/features/thread/routes';
import { threadMemoryRoutes } from '@/features/thread-memory/routes';
import { webPagesRoutes } from '@/features/web-pages/routes';
import { isProduction } from '@/platform/settings';
import type { RouteRow } from '@/ui/layout/RouteRow';

import { MainTab } from './MainTab';
import type { TabParamList } from './tabs';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MainTab: NavigatorScreenParams<TabParamList> | undefined;
      Gallery: { section: string } | undefined;
    }
  }
}

export type LazyRow = RouteRow<typeof import('./lazyScreens')>;

const Gallery = { screen: 'GalleryScreen' } satisfies LazyRow;

/** Every screen of a signed-in person, by the name that opens it. The app starts with the first one. */
export const routes: Record<Exclude<keyof ReactNavigation.RootParamList, 'Gallery'>, LazyRow> = {
  MainTab: { screen: MainTab, presentation: 'slide' },
  ...authoringRoutes,
  ...chatListRoutes,
  ...discoveryRoutes,
  ...economyRoutes,
  ...personasRoutes,
  ...profilesRoutes,
  ...settingsRoutes,
  ...threadMemoryRoutes,
  ...threadRoutes,
  ...webPagesRoutes,
  ...dormantRoutes,
  ...(!isProduction() && { Gallery }),
};
