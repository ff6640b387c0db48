import { changedRecords } from '../cache/changedRecords';
import { findRecord, patchRecord } from '../cache/patchRecord';
import type { UserMultiProfile } from './contract';
import { personaQueryKeys } from './queryKeys';
import { getUserMultiProfile, updateUserMultiProfile } from './requests';

const keysOf = (id: string) => [
  personaQueryKeys.myMultiProfile(id),
  personaQueryKeys.myMultiProfiles(),
];

/** What the person changes in personas. One travels whole, so changes are laid over the newest one. */
export const personaChanges = changedRecords<Partial<UserMultiProfile>, { id: string }>(
  (client, { id: profileId }) => ({
    shown: () => findRecord<UserMultiProfile>(client, keysOf(profileId), profileId),
    show: (fields) =>
      keysOf(profileId).forEach((queryKey) =>
        patchRecord<UserMultiProfile>(client, queryKey, profileId, fields),
      ),
    async send(fields, options) {
      const newest = await getUserMultiProfile({ profileId }, options);
      await updateUserMultiProfile({ profileId, profile: { ...newest, ...fields } }, options);
    },
    ask: () => getUserMultiProfile({ profileId }),
  }),
);
