/*
 * Scrolls sideways through pages that each fill the app's width, and tells the parent which page
 * is in view. The scroll position is the source of truth: swipes and calls to show both move the
 * scroll view, whose events reach follow, which updates the current page and calls onPage.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';
import { useAppWidth } from '@/ui/layout/useAppWidth';

export type PagerRef = {
  /**
   * Pages count from 0. The animation is on by default.
   */
  show: (page: number, isAnimated?: boolean) => void;
};

type Page = { key: string; content: ReactNode };

type PagerProps = {
  ref: Ref<PagerRef>;
  pages: readonly Page[];
  height: number;
  /** While this is true, swipes do nothing. */
  isHeld: boolean;
  onPage: (page: number) => void;
};

/**
 * Pages side by side, each as wide as the screen. Only the visible page and its neighbours are
 * drawn.
 */
export function Pager({ ref, pages, height, isHeld, onPage }: PagerProps) {
  const width = useAppWidth();
  const isMotionReduced = useReducedMotion();
  const view = useRef<ScrollViewInstance>(null);
  // Decides which contents are mounted. A page further away keeps its empty box, so the offsets
  // stay right, but its content loses its local state.
  const [current, setCurrent] = useState(0);
  // Reduced motion wins over isAnimated, so the jump is then immediate.
  useImperativeHandle(ref, () => ({
    show: (page, isAnimated = true) =>
      view.current?.scrollTo({ x: page * width, animated: isAnimated && !isMotionReduced }),
  }));

  // Switches at the halfway point: with a width of 400, an offset of 190 still rounds to page 0
  // and 210 gives page 1.
  function follow(offset: number) {
    const page = Math.round(offset / width);
    // Scroll events arrive many times during one swipe. This check makes onPage run on a change of
    // page only.
    if (page === current) return;
    setCurrent(page);
    onPage(page);
  }

  return (
    <ScrollView
      ref={view}
      horizontal
      pagingEnabled
      disableIntervalMomentum
      decelerationRate="fast"
      bounces={false}
      scrollEnabled={!isHeld}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={StyleSheet.absoluteFill}
    >
      {pages.map(({ key, content }, at) => (
        <View key={key} style={{ width, height }}>
          {Math.abs(at - current) <= 1 && content}
        </View>
      ))}
    </ScrollView>
  );
}
