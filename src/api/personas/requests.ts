import { doneIfMissing } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';
import type { BodyOf } from '../contract';

type Profile = { profileId: string };

export function getUserMultiProfiles() {
  return httpClient.get({ path: '/user-multi-profiles' });
}

export function getUserMultiProfile({ profileId }: Profile) {
  return httpClient.get({ path: '/user-multi-profiles/:id', params: { id: profileId } });
}

export function createUserMultiProfile(fields: BodyOf<'POST /user-multi-profiles'>) {
  return httpClient.post({ path: '/user-multi-profiles', body: fields });
}

export function updateUserMultiProfile({
  profileId,
  profile,
}: Profile & { profile: BodyOf<'PUT /user-multi-profiles/:id'> }) {
  return httpClient.put({
    path: '/user-multi-profiles/:id',
    params: { id: profileId },
    body: profile,
  });
}

export const deleteUserMultiProfile = ({ profileId: id }: Profile) =>
  httpClient.delete({ path: '/user-multi-profiles/:id', params: { id } }).catch(doneIfMissing);
