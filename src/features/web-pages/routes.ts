import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SorrelwickWebView: { url: string };
      WebView: { url: string; title?: string };
    }
  }
}

export const webPagesRoutes = {
  SorrelwickWebView: { screen: comingScreen('link'), presentation: 'slide' },
  WebView: { screen: comingScreen('link'), presentation: 'modal' },
} satisfies Record<string, RouteRow>;
