import { useQuery } from '@tanstack/react-query';

import { nullIfGone } from '../client/ApiError';
import type { UserMultiProfile } from './contract';
import { personaQueryKeys } from './queryKeys';
import { getUserMultiProfile, getUserMultiProfiles } from './requests';

/** The personas of the signed-in person. Each is also cached by itself. */
export const useMyMultiProfiles = () =>
  useQuery({
    queryKey: personaQueryKeys.myMultiProfiles(),
    async queryFn({ client, signal }) {
      const personas = await getUserMultiProfiles();
      // Called off, because the person has changed one of them meanwhile.
      if (signal.aborted) return personas;
      for (const persona of personas) {
        client.setQueryData(personaQueryKeys.myMultiProfile(persona.id), persona);
      }
      return personas;
    },
  });

/** Null for a deleted persona, which threads and messages may still name. */
export const useMyMultiProfileById = (profileId: string) =>
  useQuery<UserMultiProfile | null>({
    queryKey: personaQueryKeys.myMultiProfile(profileId),
    queryFn: () => getUserMultiProfile({ profileId }).catch(nullIfGone),
    enabled: profileId !== '',
    // Only their owner can change them: here, which is written into the cache, or on another phone,
    // which the list tells.
    staleTime: Infinity,
  });
