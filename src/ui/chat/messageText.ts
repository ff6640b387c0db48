import type { TextStyle } from 'react-native';

import { Typography, type TypographyVariant } from '@/ui/text/typography';

/** A text style with the space between lines that longer texts need. */
export function messageText(variant: TypographyVariant, spacing = 1.45): TextStyle {
  const style = Typography[variant];
  return { ...style, lineHeight: Math.round(style.fontSize * spacing) };
}
