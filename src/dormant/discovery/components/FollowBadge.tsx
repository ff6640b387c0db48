/*
 * Draws a small plus button that follows a creator, and draws nothing once the person follows them
 * or when the creator is the person.
 */
import { StyleSheet } from 'react-native';

import { useAuthUserId } from '@/api/session/authState';
import { useHandleMyFollowRelations } from '@/dormant/follows/api/useHandleFollowRelations';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';

/** Shown at the picture of a creator whom the person does not follow yet. */
export function FollowBadge({ creatorId }: { creatorId: string }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const isOwn = useAuthUserId() === creatorId;
  // While the relation is still loading, the button is disabled, so a press cannot toggle a state
  // that is not known yet.
  const { isFollowing, isInitialLoading, toggleFollowStatus } = useHandleMyFollowRelations({
    targetUid: creatorId,
  });
  // This return has to stay below the hooks, because React needs them to run in the same order in
  // each render.
  if (isFollowing || isOwn) return null;
  return (
    <IconButton
      name="plus"
      label={translations.follow}
      size={16}
      iconSize={12}
      color={Palette.base._0}
      disabled={isInitialLoading}
      onPress={toggleFollowStatus}
      style={[styles.disc, { backgroundColor: tokens['base-primary-strong'] }]}
    />
  );
}

/**
 * Half of the button's size of 16, which makes it a circle.
 */
const styles = StyleSheet.create({ disc: { borderRadius: 8 } });
