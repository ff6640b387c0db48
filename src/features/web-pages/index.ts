export { SorrelwickWebViewScreen } from './screens/SorrelwickWebViewScreen';
export { WebViewScreen } from './screens/WebViewScreen';
