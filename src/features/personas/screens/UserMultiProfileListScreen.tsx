import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { UserMultiProfile } from '@/api/personas/contract';
import { useMyMultiProfiles } from '@/api/personas/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { ListScreen } from '@/ui/lists/ListScreen';

import { MultiProfileCreateButton } from '../components/MultiProfileCreateButton';
import { UserMultiProfileListItem } from '../components/UserMultiProfileListItem';
import { settleNewPersona } from '../settleNewPersona';

const renderPersona = ({ id }: UserMultiProfile) => (
  <UserMultiProfileListItem multiProfileId={id} />
);

/** The personas of the signed-in person. */
export function UserMultiProfileListScreen() {
  const { translations } = useTranslations();
  const client = useQueryClient();
  const { data: personas, error, refetch } = useMyMultiProfiles();
  // All forms of personas are opened from this screen. While one is open, this waits, since the
  // stored data of that form must stay where they are.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && personas) void settleNewPersona(client, personas);
  }, [client, isFocused, personas]);
  return (
    <ListScreen
      title={translations['multiprofile.title']}
      items={personas}
      renderItem={renderPersona}
      itemHeight={64}
      error={error}
      refresh={refetch}
      // Without personas, only the row for a new one is shown. It explains itself.
      empty={null}
      footer={personas && <MultiProfileCreateButton myMultiProfiles={personas} />}
    />
  );
}
