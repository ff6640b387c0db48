import type { Route } from '@playwright/test';

import { expect, heading, test } from '../test';

test('a start on a network that lets nothing through goes on by itself when the phone changes to another one', async ({
  page,
  service,
  signIn,
}) => {
  const chats = heading(page, 'Chats');
  await page.clock.install();
  await signIn();
  await expect(chats).toBeVisible();
  await page.goto('about:blank');

  let isDead = true;
  const open: Route[] = [];
  await page.route('**', async (route) => {
    const request = route.request();
    // The publisher's SDK starts without a network.
    const isStart = request.postData()?.includes('"start"');
    if (!isDead || isStart || request.resourceType() !== 'fetch') return route.continue();
    open.push(route);
  });
  await page.goto(service.address);
  await expect.poll(() => open.length).toBeGreaterThan(0);
  // After three seconds without an answer, the app also asks the publisher.
  await page.clock.runFor(3_000);
  await expect.poll(() => open.map((route) => route.request().url()).join()).toContain('_sdk');
  isDead = false;
  await Promise.all(open.map((route) => route.abort()));
  await expect(chats).toBeVisible();
});
