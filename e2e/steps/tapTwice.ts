import type { Locator } from '@playwright/test';

import { stopClock } from '../test';

/**
 * Taps twice within 300 milliseconds, where one tap was enough: the second one hits what the first
 * has opened. Only the page's clock measures this time, and it stands still while `untilSeen` waits
 * for what must be there by then. So the taps are quick on a slow machine, too. Returns a function
 * that taps the same place once more.
 */
export async function tapTwice(target: Locator, untilSeen?: () => Promise<unknown>) {
  const page = target.page();
  async function tap() {
    await page.mouse.down();
    await page.mouse.up();
  }
  await target.hover();
  await stopClock(page);
  await tap();
  await untilSeen?.();
  await page.clock.runFor(300);
  await tap();
  // From now on, another tap counts as a new one.
  await page.clock.runFor(500);
  await page.clock.resume();
  return tap;
}
