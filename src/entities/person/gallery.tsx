import { useAuthUser } from '@/api/session/authState';
import { useUpdateUserMutation } from '@/api/users/mutations';
import { useMyFollowRelationVisible } from '@/api/users/useUserFollowRelationVisible';
import { useTranslations } from '@/i18n/useTranslations';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { UserIcon } from './UserIcon';
import { UserNameWithBadges } from './UserNameWithBadges';

const GONE = 'nobody-has-this-id';

function People() {
  const user = useAuthUser();
  const creator = {
    id: '',
    nickname: user?.nickname,
    isVerified: true,
    badges: ['CREATOR', 'ORIGINAL_CREATOR'],
  };
  return (
    <>
      <Sample name="known, unknown" isRow>
        <UserIcon uid={user?.id} size={44} />
        <UserIcon uid={GONE} size={44} />
      </Sample>
      <Sample name="verified, with badges" isRow>
        <UserNameWithBadges user={creator} />
      </Sample>
    </>
  );
}

/** A switch that is saved at once. It changes the record of the person who opened the gallery. */
function OwnRecord() {
  const { translations } = useTranslations();
  const { data: isVisible } = useMyFollowRelationVisible();
  const { mutate } = useUpdateUserMutation();
  return (
    <ToggleButton
      label={translations['profile.privacy.follow.label']}
      value={isVisible}
      onChange={(isFollowRelationVisible) =>
        mutate({ privacySettings: { isFollowRelationVisible } })
      }
    />
  );
}

export const gallery: GallerySection[] = [
  { title: 'People', render: () => <People /> },
  { title: 'Own record', render: () => <OwnRecord /> },
];
