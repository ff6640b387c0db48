import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Palette } from '@/ui/theme/palette';
import { PrimitiveColors } from '@/ui/theme/primitiveColors';

interface MessageFooterProps {
  isLiked?: boolean;
  isRight: boolean;
  children?: ReactNode;
}

/** Under the bubble: a heart, and what can be done about the message. */
export function MessageFooter({ isLiked = false, isRight, children }: MessageFooterProps) {
  const { translations } = useTranslations();
  if (!isLiked && !children) return null;
  return (
    <View style={[styles.footer, isRight && styles.right]}>
      {isLiked && (
        <View role="img" aria-label={translations['ui.message.liked']} style={styles.like}>
          <SvgIcon name="heart-filled" size={14} color={PrimitiveColors.etc.red} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  right: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  like: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: Palette.pink._10,
  },
});
