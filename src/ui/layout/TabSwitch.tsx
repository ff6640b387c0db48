import {
  Animated,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import { useChosenInMiddle } from '@/ui/controls/useChosenInMiddle';
import { useSlidingValue } from '@/ui/controls/useSlidingValue';
import { ThemedText } from '@/ui/text/ThemedText';
import type { AppearanceMode } from '@/ui/theme/colorTokens';
import { legible } from '@/ui/theme/legible';
import { Palette } from '@/ui/theme/palette';

type TabSwitchProps<Tab extends string> = {
  tabs: readonly Tab[];
  /** Undefined if no tab is chosen. */
  activated: Tab | undefined;
  onPressTab: (tab: Tab) => void;
  /** Returns the label of a tab. By default, the label is the tab's value. */
  tabNameTransform?: (tab: Tab) => string;
  /**
   * With "default", all tabs have the same width. With "small", each is as wide as its label, and
   * the row scrolls if necessary. With large letters, the row always scrolls.
   */
  size?: 'default' | 'small';
  theme?: AppearanceMode;
  /** The colour of the line below the chosen tab. By default, it is the colour of the label. */
  lineColor?: string;
  animationDuration?: number;
  style?: StyleProp<ViewStyle>;
};

const { base } = Palette;
const colors = {
  light: { active: base._100, resting: legible(base._30, Palette.bg.pink), track: base._10 },
  dark: { active: base._0, resting: base._30, track: base._80 },
};

/** Letters above this relative size count as large. */
const LARGE_LETTERS = 1.15;

export function TabSwitch<Tab extends string>({
  tabs,
  activated,
  onPressTab,
  tabNameTransform,
  size = 'default',
  theme = 'light',
  lineColor,
  animationDuration,
  style,
}: TabSwitchProps<Tab>) {
  const { place, row, keepPlaceOf } = useChosenInMiddle(activated);
  const { active, resting, track } = colors[theme];
  const { fontScale } = useWindowDimensions();
  const isScrolling = size === 'small' || fontScale > LARGE_LETTERS;

  const tabList = (
    <>
      <View role="tablist" style={[styles.row, size === 'small' && styles.smallRow]}>
        {tabs.map((tab) => (
          <Touchable
            key={tab}
            role="tab"
            aria-selected={tab === activated}
            onPress={() => onPressTab(tab)}
            onLayout={keepPlaceOf(tab)}
            pressedOpacity={0.8}
            style={[
              styles.tab,
              isScrolling ? styles.whole : styles.share,
              size === 'default' && isScrolling && styles.large,
            ]}
          >
            <ThemedText
              variant="h16"
              color={tab === activated ? active : resting}
              style={styles.label}
            >
              {tabNameTransform ? tabNameTransform(tab) : tab}
            </ThemedText>
          </Touchable>
        ))}
      </View>
      <View style={[styles.track, { backgroundColor: track }]}>
        {place && (
          <Underline place={place} color={lineColor ?? active} duration={animationDuration} />
        )}
      </View>
    </>
  );
  if (!isScrolling) return <View style={[styles.box, style]}>{tabList}</View>;
  return (
    <ScrollView
      {...row}
      style={[styles.box, styles.scrolling, style]}
      contentContainerStyle={styles.whole}
    >
      <View style={styles.whole}>{tabList}</View>
    </ScrollView>
  );
}

type UnderlineProps = {
  place: LayoutRectangle;
  color: string;
  duration?: number;
};

/** Mounted only when its position is known. Otherwise, it would slide in from the left. */
function Underline({ place, color, duration }: UnderlineProps) {
  const translateX = useSlidingValue(place.x, { duration });
  return (
    <Animated.View
      style={[
        styles.underline,
        { width: place.width, backgroundColor: color, transform: [{ translateX }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', flexGrow: 1 },
  smallRow: { paddingHorizontal: 24 },
  // As wide as the labels need, and at least as wide as the screen.
  scrolling: { flexGrow: 0 },
  whole: { flexGrow: 1 },
  tab: { flexShrink: 1, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 12 },
  share: { flex: 1, paddingHorizontal: 2 },
  large: { paddingHorizontal: 6 },
  // If a label is too long for its tab, it continues in a second line.
  label: { maxWidth: '100%', textAlign: 'center' },
  track: { height: 2, borderRadius: 2 },
  underline: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
