import { useScreenParams } from '@/ui/layout/useScreenParams';

import { Page } from '../components/Page';

export function OfferWallWebViewScreen() {
  const { url } = useScreenParams('OfferWallWebView');
  return <Page route="OfferWallWebView" url={url} />;
}
