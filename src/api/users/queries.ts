import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { nullIfGone } from '../client/ApiError';
import { unlessGone } from '../client/unlessGone';
import { legacyUserApi } from '../retired/legacyUserApi';
import { getAuthUser, useAuthUserId } from '../session/authState';
import type { User } from './contract';
import { userQueryKeys } from './queryKeys';
import { getUser } from './requests';

const ONE_MINUTE = 60_000;

/** Null stands for somebody whose account is gone. */
export function useUserById({ userId }: { userId: string }) {
  const ownId = useAuthUserId();
  // Both are empty while the person signs in, and nobody's record is theirs.
  const isOwn = userId !== '' && userId === ownId;
  return useQuery<User | null>({
    queryKey: queryKeys.user(userId),
    queryFn: () => unlessGone(() => getUser({ id: userId })).catch(nullIfGone),
    // The person's own record came with the session, which keeps it current.
    enabled: userId !== '' && !isOwn,
    initialData: () => (isOwn ? (getAuthUser() ?? undefined) : undefined),
    // The rows of a list that appear one after the other often show the same person.
    staleTime: ({ state }) => (state.data === null ? 0 : ONE_MINUTE),
  });
}

/** Creators whom the service has checked. */
export const useVerifiedUsers = () =>
  useQuery({
    queryKey: userQueryKeys.verifiedUsers(),
    queryFn: () => legacyUserApi.getVerifiedUser(),
  });

/** Whether the person has chosen to have the app light or dark. */
export const useUserHasAppearanceMode = () =>
  useQuery({
    queryKey: userQueryKeys.userHasAppearanceMode(),
    queryFn: () => legacyUserApi.hasAppearanceMode(),
  });

/** Whether the app follows the system's colour scheme. */
export const useUserSystemAppearanceMode = () =>
  useQuery({
    queryKey: userQueryKeys.userSystemAppearanceMode(),
    queryFn: () => legacyUserApi.getSystemAppearanceMode(),
  });
