import { StyleSheet } from 'react-native';

import type { User } from '@/api/users/contract';
import { ThemedText, type ThemedTextProps } from '@/ui/text/ThemedText';
import { UserBadgeIcon } from './UserBadgeIcon';
import { VerifiedUserButton } from './VerifiedUserButton';

type UserNameWithBadgesProps = {
  user: User;
  textProps?: Omit<ThemedTextProps, 'style'>;
  badgeSize?: number;
};

/** They stand side by side in the row around them, which the caller draws. */
export function UserNameWithBadges({
  user,
  textProps = { variant: 'h18' },
  badgeSize = 20,
}: UserNameWithBadgesProps) {
  return (
    <>
      <ThemedText {...textProps} style={styles.name}>
        {user.nickname}
      </ThemedText>
      {user.isVerified && <VerifiedUserButton size={badgeSize} />}
      {user.badges?.map((badge) => (
        <UserBadgeIcon key={badge} badge={badge} size={badgeSize} />
      ))}
    </>
  );
}

// A long name leaves the badges their room.
const styles = StyleSheet.create({ name: { flexShrink: 1 } });
