import { OFFER_WALL_ORIGINS, SERVICE_PAGE_ORIGINS } from '@/platform/settings';
import { readWebAddress, type WebAddress } from '@/platform/webAddress';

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

function isAtOrigin(address: WebAddress, origin: string, withSubdomains: boolean): boolean {
  const [page, trusted] = [new URL(address), new URL(origin)];
  if (page.protocol !== trusted.protocol) return false;
  return page.host === trusted.host || (withSubdomains && page.host.endsWith(`.${trusted.host}`));
}

const isAtAny = (address: WebAddress, origins: readonly string[], withSubdomains = false) =>
  origins.some((origin) => isAtOrigin(address, origin, withSubdomains));

/**
 * What becomes of an address that one of the page screens was given, or to which its page leads.
 * Nothing, if it is none of the web.
 */
export function readPage(route: PageRoute, given: string): Readable | undefined {
  // Some links carry the whole address escaped once more.
  const address = readWebAddress(given) ?? readWebAddress(unescaped(given));
  if (!address) return undefined;
  if (route === 'OfferWallWebView') {
    return { opens: isAtAny(address, OFFER_WALL_ORIGINS, true) ? 'bridge' : 'browser', address };
  }
  const isTrusted = route === 'SorrelwickWebView' && isAtAny(address, SERVICE_PAGE_ORIGINS);
  return { opens: isTrusted ? 'bridge' : 'page', address };
}
