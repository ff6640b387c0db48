import { CDN_BASE_URL, PICTURE_STORE_ORIGINS } from '@/platform/settings';
import { isAtAny, type WebAddress } from '@/platform/webAddress';

import { httpClient } from '../client/HttpClient';

/**
 * Whether the service itself holds a picture. Any other host would learn from the request who reads
 * a text and when, and from the address whatever a character was told to write into it.
 */
export const isServicePicture = (address: WebAddress) =>
  isAtAny(address, [httpClient.getBaseUrl(), CDN_BASE_URL, ...PICTURE_STORE_ORIGINS]);
