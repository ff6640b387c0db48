import { useAuthUser } from '../session/authState';
import type { User } from './contract';
import { useUserById } from './queries';

/** Visible unless the person has said otherwise. */
export const isFollowRelationVisible = ({ privacySettings }: User) =>
  privacySettings?.isFollowRelationVisible !== false;

/** Whether others see whom somebody follows, and by whom they are followed. */
export const useUserFollowRelationVisible = ({ user }: { user: User | null | undefined }) => ({
  data: user ? isFollowRelationVisible(user) : undefined,
});

export const useMyFollowRelationVisible = () =>
  useUserFollowRelationVisible({ user: useAuthUser() });

export function useUserFollowRelationVisibleByUserId({ userId }: { userId: string }) {
  const { data: user, isLoading, error, refetch } = useUserById({ userId });
  return { ...useUserFollowRelationVisible({ user }), isLoading, error, refetch };
}
