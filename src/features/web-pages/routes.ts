import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Any web page. It can't control the app. */
      WebView: { url: string; title?: string };
      /** A page of the service. It may open screens of the app. */
      SorrelwickWebView: { url: string };
    }
  }
}

export const webPagesRoutes = {
  WebView: { screen: 'WebViewScreen', presentation: 'modal' },
  SorrelwickWebView: { screen: 'SorrelwickWebViewScreen', presentation: 'slide' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
