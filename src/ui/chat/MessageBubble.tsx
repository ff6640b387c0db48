import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Palette } from '@/ui/theme/palette';
import { backgroundColor } from '@/ui/theme/styleBy';

import { MessageMenuButton } from './MessageMenuButton';

export type BubbleActions = {
  onPress?: () => void;
  onDoublePress?: () => void;
  /**
   * Called after a long press, and by the context menu. Keyboards and screen readers have a button
   * for it.
   */
  onOpenMenu?: () => void;
};

type MessageBubbleProps = {
  background: string;
  /** The corner on this side is sharp, since the speaker is there. */
  side: 'left' | 'right';
  isBookmarked?: boolean;
  children: ReactNode;
} & BubbleActions;

export function MessageBubble({
  background,
  side,
  isBookmarked = false,
  onPress,
  onDoublePress,
  onOpenMenu,
  children,
}: MessageBubbleProps) {
  const { translations } = useTranslations();
  const mark = isBookmarked && (
    <SvgIcon
      name="bookmark-fill"
      label={translations['ui.bookmarked']}
      size={16}
      color={Palette.pink._100}
      style={[styles.mark, side === 'left' ? styles.markRight : styles.markLeft]}
    />
  );
  const look = [styles.bubble, styles[side], backgroundColor(background)];
  if (!onPress && !onDoublePress && !onOpenMenu) {
    return (
      <View style={look}>
        {children}
        {mark}
      </View>
    );
  }
  return (
    <View style={styles.shrinking}>
      <Touchable
        // Not a button: otherwise, screen readers could not read the text or reach its links.
        role="none"
        tabIndex={-1}
        pressedOpacity={0.8}
        onPress={onPress}
        onDoublePress={onDoublePress}
        onLongPress={onOpenMenu}
        style={look}
      >
        {children}
        {mark}
      </Touchable>
      <MessageMenuButton
        onOpenMenu={onOpenMenu}
        place={{ top: 2, [side === 'left' ? 'right' : 'left']: -32 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  bubble: {
    flexShrink: 1,
    minHeight: 36,
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 16,
  },
  left: { borderTopLeftRadius: 0 },
  right: { borderBottomRightRadius: 0 },
  mark: { position: 'absolute', top: -6 },
  markRight: { right: -8 },
  markLeft: { left: -8 },
});
