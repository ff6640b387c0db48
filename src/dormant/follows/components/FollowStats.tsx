/*
 * Draws two pressable counts, followers and followed people, side by side. Visibility and
 * ownership together choose one of three results: nothing, the bare counts, or the counts in a
 * tinted box with a lock and an explanation. The counts element is built once and serves both
 * visible results, so these differ only in colour and surroundings.
 */
import { StyleSheet, View } from 'react-native';

import { humanize } from '@/i18n/humanize';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type FollowStatsProps = {
  isMe: boolean;
  isFollowRelationVisible: boolean;
  followerCount: number;
  followingCount: number;
  onPressFollowers: () => unknown;
  onPressFollowing: () => unknown;
};

/**
 * The numbers of followers and of followed people. If they are hidden, only the person themselves
 * sees them.
 */
export function FollowStats({
  isMe,
  isFollowRelationVisible,
  followerCount,
  followingCount,
  onPressFollowers,
  onPressFollowing,
}: FollowStatsProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // The hooks above have to run on each render, so this return comes after them. Past this line,
  // hidden counts mean that the viewer is their owner.
  if (!isFollowRelationVisible && !isMe) return null;

  const color =
    tokens[isFollowRelationVisible ? 'text-grayscale-primary' : 'text-grayscale-secondary'];
  const counts = (
    <View style={styles.counts}>
      <FollowCount
        label={translations.followers}
        count={followerCount}
        textColor={color}
        onPress={onPressFollowers}
      />
      <FollowCount
        label={translations.following}
        count={followingCount}
        textColor={color}
        onPress={onPressFollowing}
      />
    </View>
  );
  if (isFollowRelationVisible) return counts;
  return (
    <View style={[styles.hidden, { backgroundColor: tokens['base-grayscale-light'] }]}>
      {counts}
      <View style={styles.reason}>
        <SvgIcon name="lock" size={12} color={tokens['text-grayscale-tertiary']} />
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']} style={styles.words}>
          {translations['userprofile.privatefollowstats.description']}
        </ThemedText>
      </View>
    </View>
  );
}

type FollowCountProps = {
  label: string;
  count: number;
  textColor: string;
  onPress: () => unknown;
};

/**
 * The number is nested in the label's text, so both flow as one line. `{' '}` keeps the space
 * between them, which JSX would drop at the line break.
 */
const FollowCount = ({ label, count, textColor, onPress }: FollowCountProps) => (
  <Touchable onPress={onPress}>
    <ThemedText variant="p14" color={textColor}>
      {label}{' '}
      <ThemedText variant="h14" color={textColor}>
        {humanize(count)}
      </ThemedText>
    </ThemedText>
  </Touchable>
);

/**
 * `words` may shrink, so a long explanation wraps beside the lock instead of running out of the
 * box.
 */
const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  hidden: { gap: 8, padding: 12, borderRadius: 10 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
});
