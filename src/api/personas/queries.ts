import { useQuery } from '@tanstack/react-query';

import type { askedAgainIfGone } from '../cache/askedAgainIfGone';
import { fetchList } from '../cache/fetchList';
import { nullIfGone } from '../client/ApiError';
import type { UserMultiProfile } from './contract';
import { personaChanges } from './patch';
import { personaQueryKeys } from './queryKeys';
import { getUserMultiProfile, getUserMultiProfiles } from './requests';

/** The personas of the signed-in person. Each is also cached by itself. */
export const useMyMultiProfiles = () =>
  useQuery({
    queryKey: personaQueryKeys.myMultiProfiles(),
    queryFn: ({ client }) =>
      fetchList(client, personaChanges.newestList(client, getUserMultiProfiles()), ({ id }) =>
        personaQueryKeys.myMultiProfile(id),
      ),
  });

/** Null for a deleted persona, which threads and messages may still name. */
export const useMyMultiProfileById = (profileId: string, options?: typeof askedAgainIfGone) =>
  useQuery<UserMultiProfile | null>({
    queryKey: personaQueryKeys.myMultiProfile(profileId),
    queryFn: ({ client }) =>
      personaChanges.newest(client, getUserMultiProfile({ profileId })).catch(nullIfGone),
    enabled: profileId !== '',
    // Only their owner can change them: here, which is written into the cache, or on another phone,
    // which the list tells.
    staleTime: Infinity,
    ...options,
  });
