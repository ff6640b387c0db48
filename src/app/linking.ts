import type { LinkingOptions } from '@react-navigation/native';
import * as Linking from 'expo-linking';
import { Platform } from 'react-native';

/** A link that the phone reports later than this no longer belongs to the start. */
const LAUNCH_LINK_LIMIT = 150;
/** A link that comes while the app runs waits until the app has settled in front. */
const DELIVERY_PAUSE = 200;

export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  // In a browser the app plays a phone: the page's address says nothing about the screen.
  enabled: Platform.OS !== 'web',
  prefixes: ['vantle://', 'vantle-dev://'],
  config: {
    screens: {
      MainTab: {
        screens: { ChatbotTab: { path: 'chatbot', alias: [''] }, ProfileTab: 'profile' },
      },
      ChatbotThread: 'chatbot/:threadId',
      WebView: 'webview/:url',
      SorrelwickWebView: 'sorrelwick-webview/:url',
      ChatbotSocialProfile: 'social/:chatbotId',
      ChatbotCall: 'call/:chatbotId/:voiceId/:from',
      IAP: 'iap',
      Notice: 'notice/:noticeId',
    },
  },

  getInitialURL: () =>
    Promise.race([
      Linking.getInitialURL(),
      new Promise<null>((resolve) => setTimeout(() => resolve(null), LAUNCH_LINK_LIMIT)),
    ]),

  subscribe(listener) {
    const pending = new Set<ReturnType<typeof setTimeout>>();
    const subscription = Linking.addEventListener('url', ({ url }) => {
      const timer = setTimeout(() => {
        pending.delete(timer);
        listener(url);
      }, DELIVERY_PAUSE);
      pending.add(timer);
    });
    return () => {
      subscription.remove();
      pending.forEach(clearTimeout);
    };
  },
};
