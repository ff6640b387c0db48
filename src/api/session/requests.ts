import { httpClient } from '../client/HttpClient';
import type { BodyOf } from '../contract';

type PublisherIdentity = { userId: string; identityToken: string; idp: string };

export function authUser({ userId, identityToken, idp }: PublisherIdentity) {
  return httpClient.post({ path: '/me', body: { id: userId, identityToken, idp } });
}

/** The changed identity comes back with the live record of the person. */
export function updateIdentity({ identityToken }: { identityToken: string }) {
  return httpClient.put({ path: '/me/identity', body: { identityToken } });
}

export function deleteMe() {
  return httpClient.delete({ path: '/me' });
}

export function registerRestrictedModePassword({
  oldPassword,
  password,
}: BodyOf<'POST /me/restricted-mode/password'>) {
  return httpClient.post({
    path: '/me/restricted-mode/password',
    body: oldPassword ? { oldPassword, password } : { password },
  });
}

export function toggleRestrictedMode(body: BodyOf<'POST /me/restricted-mode'>) {
  return httpClient.post({ path: '/me/restricted-mode', body });
}
