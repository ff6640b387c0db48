import { type QueryClient, useMutation } from '@tanstack/react-query';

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

/** One persona comes of it, also where an answer was lost and the app was started anew since. */
async function create(fields: NewPersona) {
  const made = await findMade(fields);
  if (made) return made;
  return unlessDone(
    () => createUserMultiProfile(fields),
    async (error) => (isRefusal(error) ? undefined : findMade(fields)),
  );
}

export const useCreateMyMultiProfileMutation = () =>
  useMutation({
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
