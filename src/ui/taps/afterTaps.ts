import { after } from '@/platform/after';

/** How long a browser that was busy needs to deliver a tap, in milliseconds. */
const DELIVERY = 50;

/**
 * Runs something after all taps that people make until then, however busy the app is. The returned
 * function cancels it. The last step begins when the app is free, so the taps come during it.
 */
export function afterTaps(milliseconds: number, run: () => void) {
  let cancel = after(milliseconds - DELIVERY, () => {
    cancel = after(DELIVERY, run);
  });
  return () => cancel();
}
