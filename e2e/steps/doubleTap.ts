import type { Locator } from '@playwright/test';

/**
 * Taps twice, as quickly as a finger does. Every event has its own time, and all are sent at once, so
 * that a busy machine puts no pause between them.
 */
export async function doubleTap(target: Locator) {
  // Waits until the target can be tapped.
  await target.click({ trial: true });
  const page = target.page();
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const hand = await page.context().newCDPSession(page);
  const end = Date.now() / 1_000;
  const events = [
    { type: 'mousePressed', clickCount: 1, before: 0.16 },
    { type: 'mouseReleased', clickCount: 1, before: 0.11 },
    { type: 'mousePressed', clickCount: 2, before: 0.05 },
    { type: 'mouseReleased', clickCount: 2, before: 0 },
  ] as const;
  await Promise.all(
    events.map(({ before, ...event }) =>
      hand.send('Input.dispatchMouseEvent', {
        ...event,
        x: x + width / 2,
        y: y + height / 2,
        button: 'left',
        timestamp: end - before,
      }),
    ),
  );
  await hand.detach();
}
