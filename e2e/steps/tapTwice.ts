import type { Locator } from '@playwright/test';

import { stopClock } from '../test';

/**
 * Taps twice, as quickly as a finger does. The second tap hits whatever is there by then. Only the
 * page's clock measures the time between the two, and it stands still while `untilSeen` waits for what
 * the first tap opens. So the taps are quick on a slow machine, too. Returns a function that taps the
 * same place once more.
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
  await page.clock.runFor(240);
  await tap();
  // From now on, another tap counts as a new one.
  await page.clock.runFor(500);
  await page.clock.resume();
  return tap;
}
