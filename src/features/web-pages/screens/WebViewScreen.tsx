import { useScreenParams } from '@/ui/layout/useScreenParams';

import { Page } from '../components/Page';

export function WebViewScreen() {
  const { url, title } = useScreenParams('WebView');
  return <Page route="WebView" url={url} title={title} />;
}
