import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppearance } from '@/ui/theme/useAppearance';

type DividerProps = {
  height?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  inheritThreadTheme?: boolean;
};

export function Divider({ height = 1, backgroundColor, style, inheritThreadTheme }: DividerProps) {
  const { tokens } = useAppearance({ inheritThreadTheme });
  return (
    <View
      style={[
        { height, backgroundColor: backgroundColor ?? tokens['base-grayscale-light'] },
        style,
      ]}
    />
  );
}
