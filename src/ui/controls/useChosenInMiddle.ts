import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollViewInstance } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';

/**
 * For choices in a row that scrolls sideways. The chosen one moves into the middle, so that people can
 * read it and see its neighbours. The box around the choices must begin where the row's content begins.
 */
export function useChosenInMiddle(chosen: string | undefined) {
  const scroller = useRef<ScrollViewInstance>(null);
  const isPlaced = useRef(false);
  const isMotionReduced = useReducedMotion();
  const [width, setWidth] = useState(0);
  const [places, setPlaces] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const place = chosen === undefined ? undefined : places[chosen];
  const middle = place && place.x + place.width / 2;

  useEffect(() => {
    if (middle === undefined || width === 0) return;
    // What is chosen from the start is in the middle from the start.
    const animated = isPlaced.current && !isMotionReduced;
    scroller.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated });
    isPlaced.current = true;
  }, [middle, width, isMotionReduced]);

  return {
    /** The place of the chosen one, once it is known. */
    place,
    /** For the `ScrollView`. */
    row: {
      ref: scroller,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
      horizontal: true,
      showsHorizontalScrollIndicator: false,
      // A choice works at the first tap, even while the keyboard is open.
      keyboardShouldPersistTaps: 'handled',
    } as const,
    /** For each choice, as its `onLayout`. */
    keepPlaceOf:
      (choice: string) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        // In browsers, a screen that is covered by another one has no size.
        if (layout.width > 0) setPlaces((known) => ({ ...known, [choice]: layout }));
      },
  };
}
