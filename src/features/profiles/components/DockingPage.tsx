import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLightStatusSigns } from '@/ui/layout/useLightStatusSigns';
import { useAppearance } from '@/ui/theme/useAppearance';

type DockingPageProps = {
  /** Begins with a picture under the bar, and scrolls away. */
  header: ReactNode;
  pictureHeight: number;
  /** At the top of the screen: over the picture, and later on a ground of its own. */
  bar: (isOverPicture: boolean) => ReactNode;
  /** Stay in sight below the bar. */
  tabs: ReactNode;
  /** The chosen one. Another one is shown from its beginning. */
  tab: string;
  /** What the chosen tab shows. */
  children: ReactNode;
};

const BAR_HEIGHT = 56;

export function DockingPage({ header, pictureHeight, bar, tabs, tab, children }: DockingPageProps) {
  const { tokens } = useAppearance();
  const { top, bottom } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowDimensions();
  const [headerHeight, setHeaderHeight] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollViewInstance>(null);

  const backgroundColor = tokens['base-grayscale-background'];
  const barHeight = top + BAR_HEIGHT;
  const dockedAt = Math.max(headerHeight - barHeight, 1);
  const { isOverPicture, isDocked, noteScroll } = usePlace(pictureHeight - barHeight, dockedAt);
  useLightStatusSigns(isOverPicture);
  const translateY = offset.interpolate({
    inputRange: [dockedAt, dockedAt + 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });

  const follow = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    useNativeDriver: Platform.OS !== 'web',
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      noteScroll(nativeEvent.contentOffset.y),
  });

  const showBeginning = useEffectEvent(() => {
    if (isDocked) page.current?.scrollTo({ y: dockedAt, animated: false });
  });
  useEffect(() => showBeginning(), [tab]);

  return (
    <View role="main" style={[styles.page, { backgroundColor }]}>
      {/* The first for keyboards and screen readers too. */}
      <View
        style={[
          styles.bar,
          { height: barHeight, paddingTop: top },
          !isOverPicture && { backgroundColor },
        ]}
      >
        {bar(isOverPicture)}
      </View>
      <Animated.ScrollView
        ref={page}
        onScroll={follow}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
          {header}
        </View>
        {/* A shorter tab would let the page jump when it is chosen. */}
        <View style={{ minHeight: windowHeight - barHeight }}>
          <Animated.View style={[styles.tabs, { backgroundColor, transform: [{ translateY }] }]}>
            {tabs}
          </Animated.View>
          {children}
        </View>
      </Animated.ScrollView>
    </View>
  );
}

/** Tells where the page is scrolled to, also when its parts get another height: phones are folded and turned. */
function usePlace(pictureEnd: number, dockedAt: number) {
  const scrolled = useRef(0);
  const [isOverPicture, setOverPicture] = useState(true);
  const [isDocked, setDocked] = useState(false);

  function noteScroll(y: number) {
    scrolled.current = y;
    setOverPicture(y < pictureEnd);
    // Phones round the place to which `showBeginning` scrolls. It must count as not docked, since
    // only a new render tells Android where the tabs are now, and it ignores taps elsewhere.
    setDocked(y > dockedAt + 1);
  }
  const locateAgain = useEffectEvent(() => noteScroll(scrolled.current));
  useLayoutEffect(() => locateAgain(), [pictureEnd, dockedAt]);

  return { isOverPicture, isDocked, noteScroll };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { zIndex: 1 },
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    pointerEvents: 'box-none',
  },
});
