import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';

type AppearanceSafeAreaProps = {} & ViewProps & AppearanceProps;

/**
 * A screen's outer box in the colour of the appearance mode, clear of the status bar. Screen
 * readers jump to it.
 */
export function AppearanceSafeArea({
  style,
  inheritThreadTheme,
  threadType,
  ...view
}: AppearanceSafeAreaProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const { top: paddingTop } = useSafeAreaInsets();
  const backgroundColor = tokens['base-grayscale-background'];
  return <View role="main" {...view} style={[{ flex: 1, paddingTop, backgroundColor }, style]} />;
}
