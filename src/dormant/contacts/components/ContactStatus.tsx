import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ContactStatusProps = {
  message: string;
  /** Only for people who may change it. */
  onEdit?: () => void;
};

/** The status message of a friend on their card. */
export function ContactStatus({ message, onEdit }: ContactStatusProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  if (!onEdit) {
    return message.trim() ? (
      <ThemedText variant="Bd14" color={tokens['text-grayscale-secondary']} style={styles.text}>
        {message.trim()}
      </ThemedText>
    ) : null;
  }
  return (
    <View style={styles.line}>
      <ThemedText
        variant="Bd14"
        color={tokens[message ? 'text-grayscale-secondary' : 'text-grayscale-placeholder']}
        style={styles.text}
      >
        {message || translations['app.contact.profile-modal.enter-status-message']}
      </ThemedText>
      <IconButton
        name="pencil1"
        label={translations['ui.edit']}
        variant="naked"
        size={24}
        onPress={onEdit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The same space on the left as the pencil needs on the right.
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 42 },
  text: { flexShrink: 1, textAlign: 'center' },
});
