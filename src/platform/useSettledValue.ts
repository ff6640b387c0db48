import { useEffect, useState } from 'react';

import { after } from './after';

const PAUSE = 300;

/** Follows a value once it has stood still: what somebody types, when they pause. */
export function useSettledValue<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => after(PAUSE, () => setSettled(value)), [value]);
  return settled;
}
