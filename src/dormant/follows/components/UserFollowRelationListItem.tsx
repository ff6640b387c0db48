/*
 * Shows one person of a follow list as a row with picture, nickname and introduction, and a follow
 * button where it applies. The user record comes from one query, the relation in both directions
 * from another hook. The button calls that hook's toggle, while a press on the row is left to the
 * parent.
 */
import { StyleSheet, View } from 'react-native';

import { useAuthUserId } from '@/api/session/authState';
import { useUserById } from '@/api/users/queries';
import { UserIcon } from '@/entities/person/UserIcon';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Row } from '@/ui/controls/Row';
import { ThemedText } from '@/ui/text/ThemedText';

import { useHandleMyFollowRelations } from '../api/useHandleFollowRelations';

type UserFollowRelationListItemProps = {
  userId: string;
  onPress?: () => void;
};

/**
 * Somebody who follows, or is followed. If the person does not follow them yet, there is a button
 * for it.
 */
export function UserFollowRelationListItem({ userId, onPress }: UserFollowRelationListItemProps) {
  const { translations } = useTranslations();
  const ownId = useAuthUserId();
  const { data: user } = useUserById({ userId });
  // `isFollower` only chooses the label, 'follow.back' instead of 'follow'. The button also waits
  // for `isInitialLoading` to end, because an `isFollowing` that is still undefined would look
  // like "not following" and make the button flash up.
  const { isFollowing, isInitialLoading, isFollower, toggleFollowStatus } =
    useHandleMyFollowRelations({ targetUid: userId });
  // Without a user record there is no nickname to show, so the whole row stays away.
  if (!user) return null;
  return (
    <View style={styles.line}>
      <Row
        picture={<UserIcon uid={userId} size={50} />}
        title={<ThemedText variant="h14">{user.nickname}</ThemedText>}
        text={
          user.introduction ? (
            <ThemedText variant="p12" numberOfLines={1}>
              {user.introduction}
            </ThemedText>
          ) : null
        }
        onPress={onPress}
        style={styles.person}
      />
      {userId !== ownId && !isInitialLoading && !isFollowing && (
        <Button
          variant="secondaryV2"
          size="medium"
          onPress={toggleFollowStatus}
          style={styles.follow}
        >
          {translations[isFollower ? 'follow.back' : 'follow']}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  person: { flex: 1 },
  follow: { minWidth: 80 },
});
