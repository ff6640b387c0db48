import { View } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { useUpdateUserMutation } from '@/api/users/mutations';
import { useMyFollowRelationVisible } from '@/api/users/useUserFollowRelationVisible';
import { FollowStats } from '@/dormant/follows/components/FollowStats';
import { CommentRow } from '@/dormant/shared/components/CommentRow';
import { UserName } from '@/dormant/shared/components/UserName';
import { useTranslations } from '@/i18n/useTranslations';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';

import { UserIcon } from './UserIcon';
import { UserNameWithBadges } from './UserNameWithBadges';

const GONE = 'nobody-has-this-id';
const WORDS = 'Rainy days, cocoa, old friends';
const nothing = () => {};

function People() {
  const user = useAuthUser();
  const navigation = useScreenNavigation();
  const openRelations = (type: 'followers' | 'following') =>
    navigation.navigate('UserFollowRelationList', { type, userId: user?.id ?? '' });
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
      <Sample name="name, withdrawn" isRow>
        <UserName userId={user?.id} />
        <UserName userId={GONE} />
      </Sample>
      <Sample name="verified, with badges" isRow>
        <UserNameWithBadges user={creator} />
      </Sample>
      <Sample name="followers, hidden from others">
        {[true, false].map((isVisible) => (
          <FollowStats
            key={String(isVisible)}
            isMe
            isFollowRelationVisible={isVisible}
            followerCount={52_410}
            followingCount={16}
            onPressFollowers={() => openRelations('followers')}
            onPressFollowing={() => openRelations('following')}
          />
        ))}
      </Sample>
    </>
  );
}

const Comments = () => (
  <View style={{ marginHorizontal: -20 }}>
    <CommentRow userId="ao" pictureSize={28} onPress={nothing} onPressAuthor={nothing}>
      <ThemedText variant="p14">{WORDS}</ThemedText>
    </CommentRow>
    <CommentRow userId={GONE} pictureSize={40} time="2026/5/1 12:34">
      <ThemedText>{WORDS}</ThemedText>
    </CommentRow>
  </View>
);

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
  { title: 'CommentRow', render: () => <Comments /> },
];
