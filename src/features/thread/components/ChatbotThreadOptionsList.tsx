import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/ui/controls/CloseButton';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

type ChatbotThreadOptionsListProps = {
  onClose: () => void;
};

/** What can be set for a whole room; it stands in the room's drawer. */
export function ChatbotThreadOptionsList({ onClose }: ChatbotThreadOptionsListProps) {
  const { screen } = useThreadAppTheme();
  return (
    <View style={styles.list}>
      <CloseButton size={24} color={screen.text._10} onPress={onClose} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 20 },
  close: { alignSelf: 'flex-end' },
});
