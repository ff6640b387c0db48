import { doneIfMissing } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';
import { withId } from '../client/withId';
import type { BodyOf } from '../contract';

type Profile = { profileId: string };

export function getUserMultiProfiles() {
  return httpClient.get({ path: '/user-multi-profiles' });
}

export async function getUserMultiProfile({ profileId: id }: Profile) {
  return withId(await httpClient.get({ path: '/user-multi-profiles/:id', params: { id } }));
}

export async function createUserMultiProfile(fields: BodyOf<'POST /user-multi-profiles'>) {
  return withId(await httpClient.post({ path: '/user-multi-profiles', body: fields }));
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
