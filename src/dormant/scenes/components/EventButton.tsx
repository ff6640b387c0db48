import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/controls/Button';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type EventButtonProps = {
  title: string;
  eventCount: number;
  eventLimit: number;
  rightIcon: IconName;
  rightIconColor: string;
  /** The creator has two of these buttons side by side, so the texts are one below the other. */
  isChatbotOwner: boolean;
  onPress: () => unknown;
};

/** The button for a new event. It also says how many events there may be. */
export function EventButton({
  title,
  eventCount,
  eventLimit,
  rightIcon,
  rightIconColor,
  isChatbotOwner,
  onPress,
}: EventButtonProps) {
  const { tokens } = useAppearance();
  return (
    <Button
      type="box"
      color="primary"
      size="M"
      onPress={onPress}
      style={[
        styles.button,
        { borderColor: tokens['base-grayscale-medium'] },
        isChatbotOwner && styles.start,
      ]}
    >
      <SvgIcon name="plus" size={16} />
      <SvgIcon name={rightIcon} size={16} color={rightIconColor} />
      <View style={[styles.words, !isChatbotOwner && styles.oneLine]}>
        <ThemedText variant="Bd14">{title}</ThemedText>
        <ThemedText variant="Bd12" color={tokens['text-grayscale-secondary']}>
          ({eventCount}/{eventLimit})
        </ThemedText>
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { gap: 6, minHeight: 48, borderWidth: 1, borderRadius: 10 },
  start: { justifyContent: 'flex-start' },
  words: { flexShrink: 1 },
  oneLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
