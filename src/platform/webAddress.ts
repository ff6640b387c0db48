const webAddress =
  /^(?:(?:https?|ftp):\/\/)?(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}(?::\d{1,5})?(?:[/?#]\S*)?$/i;
const scheme = /^(https?|ftp):\/\//i;

/** An address with a full host name in plain letters; the scheme may be missing. */
export const isValidUrl = (text: string) => webAddress.test(text);

export function attachHttpsProtocol(text: string): string {
  if (scheme.test(text)) return text.replace(scheme, (found) => found.toLowerCase());
  return text.startsWith('//') ? `https:${text}` : `https://${text}`;
}

export const detachProtocol = (text: string) => text.replace(scheme, '');
