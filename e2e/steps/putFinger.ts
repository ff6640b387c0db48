import type { Page } from '@playwright/test';

/** Puts a finger on the screen, and returns functions that move and lift it. */
export async function putFinger(page: Page, x: number, y: number) {
  const hand = await page.context().newCDPSession(page);
  const place = { x, y };
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd') =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [place],
    });
  await touch('touchStart');
  return {
    async move({ right = 0, down = 0 }) {
      for (let step = 0; step < 10; step += 1) {
        place.x += right / 10;
        place.y += down / 10;
        await touch('touchMove');
      }
    },
    lift: () => touch('touchEnd'),
  };
}
