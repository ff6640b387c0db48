/*
 * Provides a gallery section that shows the follow counts of the signed-in person twice, once open
 * to everybody and once hidden from others. A press on a count opens the relation list at the
 * matching tab.
 */
import { useAuthUserId } from '@/api/session/authState';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { FollowStats } from './components/FollowStats';

function Stats() {
  const userId = useAuthUserId();
  const navigation = useScreenNavigation();
  const open = (type: 'followers' | 'following') =>
    navigation.navigate('UserFollowRelationList', { type, userId });
  // `isMe` is set for both samples, because hidden counts of somebody else would draw nothing.
  return (
    <Sample name="open to all, hidden from others">
      {[true, false].map((isVisible) => (
        <FollowStats
          key={String(isVisible)}
          isMe
          isFollowRelationVisible={isVisible}
          followerCount={52_410}
          followingCount={16}
          onPressFollowers={() => open('followers')}
          onPressFollowing={() => open('following')}
        />
      ))}
    </Sample>
  );
}

export const gallery: GallerySection[] = [{ title: 'FollowStats', render: () => <Stats /> }];
