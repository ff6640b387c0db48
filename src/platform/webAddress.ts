const webAddress =
  /^(?:(?:https?|ftp):\/\/)?(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}(?::\d{1,5})?(?:[/?#]\S*)?$/i;
const scheme = /^(https?|ftp):\/\//i;

/** Accepts an address with a full host name in ASCII letters, with or without a scheme. */
export const isValidUrl = (text: string) => webAddress.test(text);

export function attachHttpsProtocol(text: string): string {
  if (scheme.test(text)) return text.replace(scheme, (found) => found.toLowerCase());
  return text.startsWith('//') ? `https:${text}` : `https://${text}`;
}

/** A host with or without a port, and nothing around it. */
export const isHost = (value: unknown): value is string =>
  typeof value === 'string' &&
  /^([\p{L}\p{M}\p{N}_.-]+|\[[\da-f:]+\])(:\d+)?$/iu.test(value) &&
  readWebAddress(`https://${value}`) !== undefined;

export const detachProtocol = (text: string) => text.replace(scheme, '');

/** An address that `readWebAddress` has passed: of the web, and written as it will be loaded. */
export type WebAddress = string & { readonly isWebAddress: true };

/** Longer ones do not fit through Android's way from app to app. */
const MOST_LETTERS = 16_000;

/** Readers differ about them, and no honest address has any. */
const controlCharacter = /\p{Cc}/u;

/**
 * Reads an address that somebody else wrote: a creator, a page, a link. Nothing but http and https
 * opens anything.
 */
export function readWebAddress(text: string): WebAddress | undefined {
  const written = text.trim();
  if (written.length > MOST_LETTERS || controlCharacter.test(written)) return undefined;
  try {
    const { protocol, href } = new URL(written);
    return /^https?:$/.test(protocol) ? (href as WebAddress) : undefined;
  } catch {
    return undefined;
  }
}

function isAtOrigin(address: WebAddress, origin: string, withSubdomains: boolean): boolean {
  const [page, trusted] = [new URL(address), new URL(origin)];
  if (page.protocol !== trusted.protocol) return false;
  return page.host === trusted.host || (withSubdomains && page.host.endsWith(`.${trusted.host}`));
}

/** Whether one of these origins answers the address, with the same encryption. */
export const isAtAny = (
  address: WebAddress,
  origins: readonly string[],
  { withSubdomains = false } = {},
) => origins.some((origin) => isAtOrigin(address, origin, withSubdomains));
