import { useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';

import { isDevelopment } from '@/platform/settings';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';

import { PageFailure } from './PageFailure';
import type { PageFrameProps } from './PageFrameProps';

/** What a page writes to its console goes to the app's. */
const consoleBridge = `
  for (const type of ['log', 'debug', 'info', 'warn', 'error']) {
    console[type] = (log) => {
      try {
        window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'Console', data: { type, log } }));
      } catch {}
    };
  }
  true;
`;

/** Shows a page of the web, and those to which it leads. */
export function PageFrame({
  ref,
  address,
  title,
  hasBridge,
  mayOpen,
  onVisit,
  onMessage,
}: PageFrameProps) {
  const view = useRef<WebView<object>>(null);
  const [endings, setEndings] = useState(0);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }));
  return (
    <WebView
      // Where memory is short, Android ends pages in the background. Their view would stay white.
      key={endings}
      onRenderProcessGone={() => setEndings((count) => count + 1)}
      ref={view}
      aria-label={title}
      source={{
        uri: address,
        headers: hasBridge ? { 'Cache-Control': 's-maxage=31536000, max-age=0' } : undefined,
      }}
      cacheEnabled={!hasBridge}
      sharedCookiesEnabled={hasBridge}
      pullToRefreshEnabled={hasBridge}
      allowsBackForwardNavigationGestures={hasBridge}
      hideKeyboardAccessoryView={hasBridge}
      // On an iPhone, pulling to refresh needs the bounce at the upper end.
      bounces={!hasBridge}
      overScrollMode={hasBridge ? 'never' : 'always'}
      // The library would hand everything else to the system, whatever its scheme.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayOpen(url)}
      // Links that ask for a window of their own open in this one, and are asked for too.
      setSupportMultipleWindows={false}
      onNavigationStateChange={({ url, canGoBack }) => onVisit({ address: url, canGoBack })}
      onMessage={
        hasBridge ? ({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url) : undefined
      }
      injectedJavaScriptBeforeContentLoaded={hasBridge ? consoleBridge : undefined}
      webviewDebuggingEnabled={isDevelopment()}
      startInLoadingState
      renderLoading={() => <CustomActivityIndicator loading />}
      renderError={() => <PageFailure retry={() => view.current?.reload()} />}
    />
  );
}
