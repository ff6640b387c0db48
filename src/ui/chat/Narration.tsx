import { StyleSheet, Text } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import { Typography } from '@/ui/text/typography';
import type { MessageLook } from './messageLook';

interface NarrationProps {
  text: string;
  look: MessageLook;
  onOpenMenu?: () => void;
}

const FRAME = '***';

/** What happens in the scene, told by nobody in particular. */
export function Narration({ text, look, onOpenMenu }: NarrationProps) {
  const told = look.breaksNarration ? text.replaceAll('.', '.\n\n').trimEnd() : text;
  const style = [Typography[look.text], styles.line, { color: look.palette.narration }];
  return (
    <Touchable role="none" onLongPress={onOpenMenu} style={styles.narration}>
      <Text aria-hidden style={style}>
        {FRAME}
      </Text>
      <Text style={style}>{told}</Text>
      <Text aria-hidden style={style}>
        {FRAME}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  narration: { alignItems: 'center', gap: 8, paddingHorizontal: 32, paddingVertical: 12 },
  line: { lineHeight: 20, textAlign: 'center' },
});
