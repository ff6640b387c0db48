import { type QueryClient, useMutation } from '@tanstack/react-query';

import { patchRecord, removeRecord } from '../cache/patchRecord';
import type { UserMultiProfile } from './contract';
import { personaQueryKeys } from './queryKeys';
import { createUserMultiProfile, deleteUserMultiProfile, updateUserMultiProfile } from './requests';

const listKey = personaQueryKeys.myMultiProfiles();

/**
 * After a failure, because the answer may have been lost although the change was made; else because
 * a list that was asked for before it would undo it.
 */
const refresh = (client: QueryClient) => void client.invalidateQueries({ queryKey: listKey });

export const useCreateMyMultiProfileMutation = () =>
  useMutation({
    meta: { failure: 'multiprofile.add.failed.message' },
    mutationFn: createUserMultiProfile,
    onSuccess(persona, _fields, _result, { client }) {
      client.setQueryData(personaQueryKeys.myMultiProfile(persona.id), persona);
      client.setQueryData<UserMultiProfile[]>(listKey, (personas) =>
        personas ? [...personas, persona] : personas,
      );
    },
    onSettled: (_persona, _error, _fields, _result, { client }) => refresh(client),
  });

export const useUpdateMyMultiProfileMutation = () =>
  useMutation({
    mutationFn: ({ profileId, data }: { profileId: string; data: UserMultiProfile }) =>
      updateUserMultiProfile({ profileId, profile: data }),
    onSuccess(_answer, { profileId, data }, _result, { client }) {
      patchRecord(client, personaQueryKeys.myMultiProfile(profileId), profileId, data);
      patchRecord(client, listKey, profileId, data);
    },
    onSettled: (_answer, _error, _change, _result, { client }) => refresh(client),
  });

export const useDeleteMyMultiProfileMutation = () =>
  useMutation({
    meta: { blocksScreen: true, failure: 'error' },
    mutationFn: (profileId: string) => deleteUserMultiProfile({ profileId }),
    onSuccess(_answer, profileId, _result, { client }) {
      removeRecord(client, listKey, profileId);
      client.setQueryData(personaQueryKeys.myMultiProfile(profileId), null);
    },
    onSettled: (_answer, _error, _profileId, _result, { client }) => refresh(client),
  });
