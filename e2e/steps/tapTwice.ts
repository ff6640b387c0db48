import type { Locator } from '@playwright/test';

/**
 * Taps something twice within 300 milliseconds. Only the page's clock measures them, so it is a
 * double tap on a slow machine, too. It stands still while `untilSeen` waits for what the first tap
 * opens. The second tap hits whatever is there by then. Returns a function that taps the same place
 * once more.
 */
export async function tapTwice(target: Locator, untilSeen?: () => Promise<unknown>) {
  const page = target.page();
  async function tap() {
    await page.mouse.down();
    await page.mouse.up();
  }
  await target.hover();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await tap();
  await untilSeen?.();
  await page.clock.runFor(300);
  await tap();
  // Later than this, another tap is no longer a part of the double tap.
  await page.clock.runFor(500);
  await page.clock.resume();
  return tap;
}
