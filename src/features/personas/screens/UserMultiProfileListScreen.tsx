import type { UserMultiProfile } from '@/api/personas/contract';
import { useMyMultiProfiles } from '@/api/personas/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { RecordList } from '@/ui/lists/RecordList';

import { MultiProfileCreateButton } from '../components/MultiProfileCreateButton';
import { UserMultiProfileListItem } from '../components/UserMultiProfileListItem';

const renderPersona = ({ id }: UserMultiProfile) => (
  <UserMultiProfileListItem multiProfileId={id} />
);

/** The personas of the signed-in person. */
export function UserMultiProfileListScreen() {
  const { translations } = useTranslations();
  const { data: personas, error, refetch } = useMyMultiProfiles();
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations['multiprofile.title']} leftComponent={<BackButton />} />
      <RecordList
        items={personas}
        renderItem={renderPersona}
        itemHeight={64}
        error={error}
        refresh={refetch}
        footer={<MultiProfileCreateButton myMultiProfiles={personas ?? []} />}
      />
    </AppearanceSafeArea>
  );
}
