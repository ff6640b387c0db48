import { StyleSheet } from 'react-native';

type Weight = '400' | '500' | '600' | '700';

type TypographyStyle = {
  fontSize: number;
  fontWeight: Weight;
  lineHeight?: number;
};

const style = (fontSize: number, fontWeight: Weight, lineHeight?: number): TypographyStyle => ({
  fontSize,
  fontWeight,
  ...(lineHeight !== undefined && { lineHeight }),
});

/**
 * Sizes and weights; `useScriptFont` gives the typeface.
 *
 * A new screen takes h20, h16, h14, p16, p14 and p12; the others are for
 * screens that have them already.
 */
export const Typography = StyleSheet.create({
  h28: style(28, '700'),
  h24: style(24, '700'),
  h22: style(22, '700'),
  h20: style(20, '700'),
  h18: style(18, '700'),
  h16: style(16, '700'),
  h15: style(14, '700'),
  h14: style(14, '700'),
  h13: style(13, '700'),
  h12: style(12, '700'),
  h10: style(10, '700'),
  p18: style(18, '500'),
  p16: style(16, '500'),
  p15: style(15, '500'),
  p14: style(14, '500'),
  p13: style(13, '500'),
  p12: style(12, '500'),
  p10: style(10, '500'),
  p8: style(8, '500'),
  t11: style(11, '500'),
  Hd22: style(22, '700', 26.4),
  Hd20: style(20, '700', 24),
  Hd18: style(18, '700', 21.6),
  Hd16: style(16, '700', 19.2),
  Hd14: style(14, '700', 16.8),
  Hd13: style(13, '600', 20),
  Hd12: style(12, '600', 16.8),
  Hd10: style(10, '600', 14),
  Bd16: style(16, '500', 19.2),
  Bd14: style(14, '500', 20),
  Bd13: style(13, '500', 20),
  Bd12: style(12, '500', 16.8),
  Bd11: style(11, '400', 15.4),
  Cp12: style(12, '400', 16.8),
  Cp10: style(10, '500', 14),
  Tag11: style(11, '400', 15.4),
});

export type TypographyVariant = keyof typeof Typography;
