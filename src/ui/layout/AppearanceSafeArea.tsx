import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';

import { BottomInset } from './BottomInset';

type AppearanceSafeAreaProps = {
  /**
   * The content goes on behind the phone's own buttons, and keeps what can be pressed clear of them
   * by itself.
   */
  reachesDown?: boolean;
} & ViewProps &
  AppearanceProps;

/**
 * A screen's outer box in the colour of the appearance mode, clear of the status bar and of
 * the phone's own buttons. Screen readers jump to it.
 */
export function AppearanceSafeArea({
  reachesDown = false,
  style,
  children,
  inheritThreadTheme,
  threadType,
  ...view
}: AppearanceSafeAreaProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const { top: paddingTop, bottom } = useSafeAreaInsets();
  const paddingBottom = reachesDown ? 0 : bottom;
  const backgroundColor = tokens['base-grayscale-background'];
  return (
    <View
      role="main"
      {...view}
      style={[{ flex: 1, paddingTop, paddingBottom, backgroundColor }, style]}
    >
      <BottomInset isTaken={!reachesDown}>{children}</BottomInset>
    </View>
  );
}
