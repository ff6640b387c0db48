import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColors } from '@/ui/theme/primitiveColors';
import { useAppearance } from '@/ui/theme/useAppearance';
import { ModalCard } from './ModalCard';
import { ModalTitle } from './ModalWindow';

type BadgeCardProps = {
  picture: ReactNode;
  title: string;
  subtitle?: string;
  description: string;
  onClose: () => void;
};

/** The dialog that explains a badge. */
export function BadgeCard({ picture, title, subtitle, description, onClose }: BadgeCardProps) {
  const { tokens } = useAppearance();
  return (
    <ModalCard
      width={320}
      backdropColor={PrimitiveColors.etc.black30}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      style={styles.card}
    >
      {picture}
      <View>
        <ModalTitle variant="h20" style={styles.text}>
          {title}
        </ModalTitle>
        {subtitle ? (
          <ThemedText variant="h20" style={styles.text}>
            {subtitle}
          </ThemedText>
        ) : null}
      </View>
      <ThemedText variant="p14" color={tokens['text-grayscale-secondary']} style={styles.text}>
        {description}
      </ThemedText>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 20, paddingHorizontal: 24, paddingVertical: 30 },
  text: { textAlign: 'center' },
});
