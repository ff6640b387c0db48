import { useEffect, useState } from 'react';

import { after } from './after';

/** Whether the component has been there for so many milliseconds. */
export function useHasPassed(milliseconds: number): boolean {
  const [hasPassed, setPassed] = useState(false);
  useEffect(() => after(milliseconds, () => setPassed(true)), [milliseconds]);
  return hasPassed;
}
