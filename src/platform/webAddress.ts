const webAddress =
  /^(?:(?:https?|ftp):\/\/)?(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}(?::\d{1,5})?(?:[/?#]\S*)?$/i;
const scheme = /^(https?|ftp):\/\//i;

/** Accepts an address with a full host name in ASCII letters, with or without a scheme. */
export const isValidUrl = (text: string) => webAddress.test(text);

export function attachHttpsProtocol(text: string): string {
  if (scheme.test(text)) return text.replace(scheme, (found) => found.toLowerCase());
  return text.startsWith('//') ? `https:${text}` : `https://${text}`;
}

export const detachProtocol = (text: string) => text.replace(scheme, '');
