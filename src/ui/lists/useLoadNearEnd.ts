import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

/** So far from its end a list goes on loading. */
const NEAR_END = 100;

/**
 * For a scroll view that loads as it is scrolled. It also loads until it is filled, since what fits the
 * screen cannot be scrolled.
 */
export function useLoadNearEnd(
  load: () => void,
): Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll' | 'scrollEventThrottle'> {
  // A phone may measure the list before its content, which is no reason to load.
  const place = useRef({ offset: 0, height: 0, contentHeight: Infinity });

  function moveTo(change: Partial<typeof place.current>) {
    place.current = { ...place.current, ...change };
    const { offset, height, contentHeight } = place.current;
    if (height > 0 && contentHeight - offset - height <= NEAR_END) load();
  }

  return {
    scrollEventThrottle: 100,
    onLayout: ({ nativeEvent }) => moveTo({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width, contentHeight) => moveTo({ contentHeight }),
    onScroll: ({ nativeEvent }) => moveTo({ offset: nativeEvent.contentOffset.y }),
  };
}
