import { useEffect, useState } from 'react';

import { after } from '@/platform/after';

/** Slow double taps take as long. */
const LONGEST_DOUBLE_TAP = 400;

/**
 * For what has just opened: false as long as the second tap of a double tap may come. It was meant
 * for what opened this, and would choose or close something that nobody has seen yet.
 */
export function useDoubleTapOver(): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => after(LONGEST_DOUBLE_TAP, () => setOver(true)), []);
  return isOver;
}
