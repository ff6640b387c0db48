import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Any page, only to be read. */
      WebView: { url: string; title?: string };
      /** A page of the service, which may open screens of the app. */
      SorrelwickWebView: { url: string };
      /** The wall of offers, which may do the same. */
      OfferWallWebView: { url: string };
    }
  }
}

export const webPagesRoutes = {
  WebView: { screen: 'WebViewScreen', presentation: 'modal' },
  SorrelwickWebView: { screen: 'SorrelwickWebViewScreen', presentation: 'slide' },
  OfferWallWebView: { screen: 'OfferWallWebViewScreen', presentation: 'slide' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
