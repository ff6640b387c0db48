import { useScreenParams } from '@/ui/layout/useScreenParams';

import { Page } from '../components/Page';

export function SorrelwickWebViewScreen() {
  const { url } = useScreenParams('SorrelwickWebView');
  return <Page route="SorrelwickWebView" url={url} />;
}
