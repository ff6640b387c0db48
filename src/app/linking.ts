import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import * as Linking from 'expo-linking';
import { Platform } from 'react-native';

/** Wait this long before opening a link in the running app, until the app is in front. */
const DELIVERY_PAUSE = 200;

const prefixes = ['vantle://', 'vantle-dev://'];

type Links = LinkingOptions<ReactNavigation.RootParamList>;

const config: Links['config'] = {
  // Lies below the screen of a link that has started the app.
  initialRouteName: 'MainTab',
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
};

/** No record has such an id, and the service is never asked for it. */
const dotSegment = /(^|\/)(\.|%2e){1,2}(\/|$)/i;

/**
 * Anybody can make a link. A screen gets the parameters that its path names; those of a query could
 * be any of the screen's others.
 */
const stateOfPath: typeof getStateFromPath = (link, options) => {
  const path = link.replace(/[?#].*$/s, '');
  return dotSegment.test(path) ? undefined : getStateFromPath(path, options);
};

/** Where a link of the app leads, given whole or as its path; nothing where no screen is meant. */
export function stateOfLink(link: string) {
  const prefix = prefixes.find((each) => link.startsWith(each));
  if (!prefix && !link.startsWith('/')) return undefined;
  return stateOfPath(link.slice(prefix?.length ?? 0), config);
}

/** The link for which the first screens are made. */
let firstLink: string | null = null;

export const linking: Links = {
  // In a browser React Navigation would take the screen from the address, and call neither
  // `getInitialURL` nor `subscribe`. There `openLink` delivers the links.
  enabled: Platform.OS !== 'web',
  prefixes,
  config,
  getStateFromPath: stateOfPath,

  // Knows also a link that is pressed after Android has ended the app in the background, unlike the
  // `getInitialURL` of React Native.
  getInitialURL: () => (firstLink = Linking.getLinkingURL()),

  subscribe(listener) {
    const pending = new Set<ReturnType<typeof setTimeout>>();
    function handleDeeplink({ url }: { url: string }) {
      Linking.clearInitialURL();
      console.info('[Link]', url);
      const timer = setTimeout(() => {
        pending.delete(timer);
        listener(url);
      }, DELIVERY_PAUSE);
      pending.add(timer);
    }
    const subscription = Linking.addEventListener('url', handleDeeplink);
    // Where the app still runs without its window, Android opens a new one, and may hand over the link
    // only while the screens are made.
    const newestLink = Linking.getLinkingURL();
    if (newestLink && newestLink !== firstLink) handleDeeplink({ url: newestLink });
    // The first is open by now. Screens that are made anew must not open it again.
    Linking.clearInitialURL();
    return () => {
      subscription.remove();
      pending.forEach(clearTimeout);
    };
  },
};
