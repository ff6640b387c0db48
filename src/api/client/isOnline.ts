import { onlineManager } from '@tanstack/react-query';

import { after } from '@/platform/after';
import { CDN_BASE_URL } from '@/platform/settings';
import { withinLimit } from '@/platform/withinLimit';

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

/** Waits so long, or until the phone has a connection again. True then. */
const reconnectedWithin = (pause: number) =>
  new Promise<boolean>((resolve) => {
    const end = (isReconnected: boolean) => {
      callOff();
      leave();
      resolve(isReconnected);
    };
    const callOff = after(pause, () => end(false));
    const leave = onlineManager.subscribe((isConnected) => isConnected && end(true));
  });

/**
 * Runs something as soon as there is a network again, or whatever else `look` looks for. It looks ever
 * more rarely. The returned function calls it off.
 */
export function whenOnline(run: () => void, look = () => isOnline(PATIENT_LIMIT)): () => void {
  let isOver = false;
  async function wait() {
    let failures = 0;
    while (!isOver) {
      const pause = growingPause(failures, FIRST_PAUSE, LONGEST_PAUSE);
      failures = (await reconnectedWithin(pause)) ? 0 : failures + 1;
      if (isOver || !(await look()) || isOver) continue;
      isOver = true;
      run();
    }
  }
  void wait();
  return () => {
    isOver = true;
  };
}
