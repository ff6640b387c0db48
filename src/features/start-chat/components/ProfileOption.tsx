import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ProfileOptionProps = {
  name: string;
  picture: ReactElement;
  isSelected: boolean;
  onSelect: () => void;
};

/** Someone as whom a person can chat. */
export function ProfileOption({ name, picture, isSelected, onSelect }: ProfileOptionProps) {
  const { tokens } = useAppearance();
  return (
    <Touchable role="radio" aria-checked={isSelected} onPress={onSelect} style={styles.row}>
      {picture}
      <ThemedText variant="Bd16" numberOfLines={1} style={styles.name}>
        {name}
      </ThemedText>
      <SvgIcon
        name={isSelected ? 'check-circle-filled' : 'check-circle-empty'}
        size={24}
        color={tokens[isSelected ? 'base-primary-strong' : 'base-grayscale-medium']}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  name: { flex: 1 },
});
