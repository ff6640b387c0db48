import { useMutation } from '@tanstack/react-query';

import type { MutationMeta } from '../cache/mutationMeta';
import { queryKeys } from '../cache/queryKeys';
import { getAuthUser } from '../session/authState';
import type { UserUpdate } from './contract';
import { updateUser } from './requests';

function signedInId(): string {
  const id = getAuthUser()?.id;
  if (!id) throw new Error('User not found');
  return id;
}

/**
 * Saves fields of the signed-in person. The session's own copy is not written: the saved record
 * comes back as a live event.
 */
export function useUpdateUserMutation(meta?: MutationMeta) {
  return useMutation({
    meta,
    mutationFn: async (data: UserUpdate) => updateUser({ id: signedInId(), data }),
    onSuccess: (_answer, _data, _result, { client }) =>
      client.invalidateQueries({ queryKey: queryKeys.user(getAuthUser()?.id) }),
    onError: (error) => console.error('[User] The changes could not be saved', error),
  });
}
