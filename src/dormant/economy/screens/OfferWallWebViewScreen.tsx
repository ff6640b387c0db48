/*
 * Passes the address from the route params to the shared web page component.
 */
import { Page } from '@/features/web-pages/components/Page';
import { useScreenParams } from '@/ui/layout/useScreenParams';

export function OfferWallWebViewScreen() {
  const { url } = useScreenParams('OfferWallWebView');
  return <Page route="OfferWallWebView" url={url} />;
}
