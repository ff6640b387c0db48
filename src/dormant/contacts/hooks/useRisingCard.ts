import { useState } from 'react';
import { PanResponder, useWindowDimensions } from 'react-native';

import { useSlidingValue } from '@/ui/controls/useSlidingValue';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';

const DURATION = { opening: 250, closing: 150 };

/** How far from the edge a swipe can begin, in points. */
const EDGE = 100;

/** The movement of a card above the screen below it, and the function that closes the card. */
export function useRisingCard() {
  const remove = useCloseScreen();
  const { width, height } = useWindowDimensions();
  const [isClosing, setClosing] = useState(false);
  const progress = useSlidingValue(isClosing ? 0 : 1, {
    from: 0,
    duration: isClosing ? DURATION.closing : DURATION.opening,
    onArrive: () => isClosing && remove(),
  });

  const close = () => setClosing(true);

  // A swipe from the left edge goes back, as everywhere on the phone.
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { x0, dx, dy }) =>
      x0 < EDGE && dx > 10 && dx > 2 * Math.abs(dy),
    onPanResponderRelease: (_event, { dx, vx }) => {
      if (dx > width / 3 || vx > 0.5) close();
    },
  });

  return {
    close,
    panHandlers,
    dimming: {
      opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0.3, 0.5] }),
    },
    rising: {
      opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0.8, 1] }),
      transform: [
        {
          translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height * 0.08, 0] }),
        },
      ],
    },
  };
}
