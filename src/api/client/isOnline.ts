import { after } from '@/platform/after';
import { CDN_BASE_URL } from '@/platform/settings';
import { withinLimit } from '@/platform/withinLimit';

import { atEachReturn } from './atEachReturn';
import { growingPause } from './growingPause';

/** People wait for it. */
const LIMIT = 5_000;

/**
 * For looks that nobody waits for. Longer than `LONGEST_SILENCE` of `modules/app-lifecycle`: only then
 * does the next look take a new connection, which a slow line needs some seconds to open.
 */
const PATIENT_LIMIT = 10_000;

const FIRST_PAUSE = 3_000;
const LONGEST_PAUSE = 30_000;

/** Whether anything answers at all. If not, a failed request says nothing about the service. */
export const isOnline = (limit = LIMIT) =>
  withinLimit(
    (signal) => fetch(`${CDN_BASE_URL}api_config.json?t=${Date.now()}`, { signal }),
    limit,
  ).then(
    () => true,
    () => false,
  );

/**
 * Runs something as soon as there is a network again, or whatever else `look` looks for. It looks ever
 * more rarely, and at once when the person or the network comes back. The returned function calls it off.
 */
export function whenOnline(run: () => void, look = () => isOnline(PATIENT_LIMIT)): () => void {
  let failures = 0;
  let isOver = false;
  let callOffLook = () => {};

  const end = () => {
    isOver = true;
    callOffLook();
    stopListening();
  };
  const lookLater = () => {
    callOffLook();
    const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
    callOffLook = after(pause, () => void lookNow());
    failures += 1;
  };
  const lookNow = async () => {
    callOffLook();
    const isFound = await look();
    if (isOver) return;
    if (!isFound) return lookLater();
    end();
    run();
  };

  const stopListening = atEachReturn(() => {
    failures = 0;
    void lookNow();
  });
  lookLater();
  return end;
}
