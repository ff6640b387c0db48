import { useEffect, useState } from 'react';

import { after } from '@/platform/after';

/** After this time, in milliseconds, the visible rows have been drawn. */
const OPENING = 500;

/**
 * How far out of view a list draws its rows, in points. They are needed only for scrolling, so a list
 * that opens draws what is seen first. Undefined is the list's own distance.
 */
export function useDrawDistance(): number | undefined {
  const [hasOpened, setOpened] = useState(false);
  useEffect(() => after(OPENING, () => setOpened(true)), []);
  return hasOpened ? undefined : 50;
}
