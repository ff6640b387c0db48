import type { LegendListRef } from '@legendapp/list/react-native';
import { useScrollToTop } from '@react-navigation/native';
import { type RefObject, useImperativeHandle, useRef } from 'react';

import { useReducedMotion } from '@/platform/useReducedMotion';

/** If people press the tab that is already open, its list returns to the top. */
export function useTopOnTabPress(list: RefObject<LegendListRef | null>) {
  const isMotionReduced = useReducedMotion();
  const target = useRef<{ scrollToTop: () => void }>(null);
  useImperativeHandle(target, () => ({
    scrollToTop: () => void list.current?.scrollToOffset({ offset: 0, animated: !isMotionReduced }),
  }));
  useScrollToTop(target);
}
