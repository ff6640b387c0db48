import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';

interface MessageMenuButtonProps {
  side: 'left' | 'right';
  onPress: () => void;
}

/** For keyboards and screen readers: it shows while it has the focus, and lets a pointer through. */
export function MessageMenuButton({ side, onPress }: MessageMenuButtonProps) {
  const { translations } = useTranslations();
  const [isFocused, setFocused] = useState(false);
  return (
    <Touchable
      aria-label={translations['ui.message.menu']}
      onPress={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[
        styles.button,
        side === 'left' ? styles.right : styles.left,
        isFocused && styles.shown,
      ]}
    >
      {isFocused && <SvgIcon name="dots-vertical" size={18} color="#191919" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 2,
    padding: 4,
    borderRadius: 14,
    backgroundColor: '#ffffff',
    opacity: 0,
    pointerEvents: 'none',
  },
  left: { left: -30 },
  right: { right: -30 },
  shown: { opacity: 1 },
});
