import { httpClient } from '../client/HttpClient';

type PublisherIdentity = { userId: string; identityToken: string; idp: string };

export function authUser({ userId, identityToken, idp }: PublisherIdentity) {
  return httpClient.post({ path: '/me', body: { id: userId, identityToken, idp } });
}
