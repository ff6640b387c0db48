import { OFFER_WALL_ORIGINS, SERVICE_PAGE_ORIGINS } from '@/platform/settings';
import { isAtAny, readWebAddress, type WebAddress } from '@/platform/webAddress';

export type PageRoute = 'WebView' | 'SorrelwickWebView' | 'OfferWallWebView';

/** A page with our bridge, one that can only be read, or one for the phone's browser. */
type Readable = { opens: 'bridge' | 'page' | 'browser'; address: WebAddress };

/** Nothing where an escape is broken. */
export const unescaped = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
};

/**
 * What becomes of an address that one of the page screens was given, or to which its page leads.
 * Nothing, if it is none of the web.
 */
export function readPage(route: PageRoute, given: string): Readable | undefined {
  // Some links carry the whole address escaped once more.
  const address = readWebAddress(given) ?? readWebAddress(unescaped(given));
  if (!address) return undefined;
  if (route === 'OfferWallWebView') {
    const isOfWall = isAtAny(address, OFFER_WALL_ORIGINS, { withSubdomains: true });
    return { opens: isOfWall ? 'bridge' : 'browser', address };
  }
  const isTrusted = route === 'SorrelwickWebView' && isAtAny(address, SERVICE_PAGE_ORIGINS);
  return { opens: isTrusted ? 'bridge' : 'page', address };
}
