import { View, type ViewProps } from 'react-native';

import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';

interface AppearanceSafeAreaProps extends ViewProps, AppearanceProps {}

/** A screen's outer box in the colour of the appearance mode. */
export function AppearanceSafeArea({
  style,
  inheritThreadTheme,
  threadType,
  ...view
}: AppearanceSafeAreaProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const backgroundColor = tokens['base-grayscale-background'];
  return <View {...view} style={[{ flex: 1, backgroundColor }, style]} />;
}
