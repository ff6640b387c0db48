import { type QueryClient, useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { removeRecord } from '../cache/patchRecord';
import { isRefusal } from '../client/ApiError';
import { unlessDone } from '../client/unlessDone';
import type { UserMultiProfile } from './contract';
import { personaChanges } from './patch';
import { personaQueryKeys } from './queryKeys';
import { createUserMultiProfile, deleteUserMultiProfile, getUserMultiProfiles } from './requests';

const listKey = personaQueryKeys.myMultiProfiles();

/**
 * After a failure, because the answer may have been lost although the change was made; else because
 * a list that was asked for before it would undo it.
 */
const refresh = (client: QueryClient) => void client.invalidateQueries({ queryKey: listKey });

type NewPersona = Parameters<typeof createUserMultiProfile>[0];

/** The persona as it was ordered: it was made, though the answer was lost. */
async function findMade(fields: NewPersona) {
  const names = Object.keys(fields) as (keyof NewPersona)[];
  const personas = await getUserMultiProfiles();
  return personas.find((persona) =>
    names.every((name) => (persona[name] ?? '') === (fields[name] ?? '')),
  );
}

/** Makes one persona, however often it is called after an answer was lost. */
export function useCreateMyMultiProfileMutation() {
  const isUnanswered = useRef(false);

  async function create(fields: NewPersona) {
    const earlier = isUnanswered.current ? await findMade(fields) : undefined;
    if (earlier) return earlier;
    return unlessDone(
      () => createUserMultiProfile(fields),
      async (error) => {
        if (isRefusal(error)) return undefined;
        isUnanswered.current = true;
        return findMade(fields);
      },
    );
  }

  return useMutation({
    meta: { failure: 'multiprofile.add.failed.message' },
    mutationFn: create,
    onSuccess(persona, _fields, _result, { client }) {
      client.setQueryData(personaQueryKeys.myMultiProfile(persona.id), persona);
      client.setQueryData<UserMultiProfile[]>(listKey, (personas) =>
        personas?.filter(({ id }) => id !== persona.id).concat(persona),
      );
    },
    onSettled: (_persona, _error, _fields, _result, { client }) => refresh(client),
  });
}

type PersonaChange = { profileId: string; changes: Partial<UserMultiProfile> };

export const useUpdateMyMultiProfileMutation = () =>
  useMutation({
    mutationFn: ({ profileId: id, changes }: PersonaChange, { client }) =>
      personaChanges.of(client, { id }).make(changes),
    onSettled: (_answer, _error, _change, _result, { client }) => refresh(client),
  });

export const useDeleteMyMultiProfileMutation = () =>
  useMutation({
    meta: { blocksScreen: true },
    mutationFn: (profileId: string) => deleteUserMultiProfile({ profileId }),
    onSuccess(_answer, profileId, _result, { client }) {
      removeRecord(client, listKey, profileId);
      client.setQueryData(personaQueryKeys.myMultiProfile(profileId), null);
    },
    onSettled: (_answer, _error, _profileId, _result, { client }) => refresh(client),
  });
