import { queryOptions, useQuery } from '@tanstack/react-query';

import type { askedAgainAtVisits } from '../cache/askedAgainAtVisits';
import { fetchList } from '../cache/fetchList';
import { nullIfGone } from '../client/ApiError';
import type { UserMultiProfile } from './contract';
import { personaChanges } from './patch';
import { personaQueryKeys } from './queryKeys';
import { getUserMultiProfile, getUserMultiProfiles } from './requests';

/** The personas of the signed-in person. Each is also cached under its own key. */
export const myMultiProfiles = queryOptions({
  queryKey: personaQueryKeys.myMultiProfiles(),
  queryFn: ({ client }) =>
    fetchList(client, personaChanges.newestList(client, getUserMultiProfiles()), ({ id }) =>
      personaQueryKeys.myMultiProfile(id),
    ),
});

export const useMyMultiProfiles = () => useQuery(myMultiProfiles);

/** Null for a deleted persona. Threads and messages may still have its id. */
export const useMyMultiProfileById = (profileId: string, options?: typeof askedAgainAtVisits) =>
  useQuery<UserMultiProfile | null>({
    queryKey: personaQueryKeys.myMultiProfile(profileId),
    queryFn: ({ client }) =>
      personaChanges.newest(client, getUserMultiProfile({ profileId })).catch(nullIfGone),
    enabled: profileId !== '',
    // Only the owner can change a persona. Changes on this phone are written into the cache, and
    // the list of personas and open rooms bring those of other phones.
    staleTime: Infinity,
    ...options,
  });
