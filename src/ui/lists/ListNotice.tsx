import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/controls/Button';
import { ThemedText } from '@/ui/text/ThemedText';
import { usePageText } from '@/ui/theme/pageText';

type ListNoticeProps = {
  text: string;
  action?: string;
  onPress?: () => Promise<unknown>;
  /** In the middle of the space that is left. */
  isCentred?: boolean;
  /** On a page with colours of its own. */
  color?: string;
};

/** Stands where a list has nothing to show. With an action it is a failure. */
export function ListNotice({ text, action, onPress, isCentred = false, color }: ListNoticeProps) {
  const { softColor } = usePageText();
  return (
    <View style={[styles.notice, isCentred && styles.middle]}>
      <ThemedText
        role={action ? 'alert' : undefined}
        variant="Bd14"
        color={color ?? softColor}
        style={styles.text}
      >
        {text}
      </ThemedText>
      {action && (
        <Button size="M" onPress={onPress}>
          {action}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingHorizontal: 32, paddingVertical: 64 },
  middle: { flex: 1, justifyContent: 'center', paddingVertical: 24 },
  text: { textAlign: 'center' },
});
