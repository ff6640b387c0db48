import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { isMissing } from '../client/ApiError';
import type { UserMultiProfile } from './contract';
import { getUserMultiProfile, getUserMultiProfiles } from './requests';

/** The personas of the signed-in person. Each is at hand afterwards for whoever shows it alone. */
export const useMyMultiProfiles = () =>
  useQuery({
    queryKey: queryKeys.myMultiProfiles(),
    async queryFn({ client }) {
      const personas = await getUserMultiProfiles();
      for (const persona of personas) {
        client.setQueryData(queryKeys.myMultiProfile(persona.id), (known) => known ?? persona);
      }
      return personas;
    },
  });

/** Null stands for a persona that was deleted; threads and messages may still name it. */
export const useMyMultiProfileById = (profileId: string) =>
  useQuery<UserMultiProfile | null>({
    queryKey: queryKeys.myMultiProfile(profileId),
    queryFn: () =>
      getUserMultiProfile({ profileId }).catch((error: unknown) => {
        if (isMissing(error)) return null;
        throw error;
      }),
    enabled: profileId !== '',
    // Only their owner changes them, and that puts them here.
    staleTime: Infinity,
  });
