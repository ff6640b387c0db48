/*
 * Drives the notification list and the notices from the outside and compares what is on the screen
 * with the requests and records that the service has kept. The tests sign in, reach a screen
 * through a tab or openScreen, and put a fault in place just before the step it should hit. Such a
 * fault stays in force until clearFaults, even across a reload, so the order of faults and clicks
 * matters.
 */
import { chinese } from '../chinese';
import { roomTools, forgetCloseness } from '../steps/room';
import {
  back,
  confirm,
  expect,
  heading,
  letTimePass,
  openScreen,
  retry,
  showApp,
  test,
} from '../test';

test('people read their notifications, and each one opens the right screen', async ({
  page,
  service,
  signIn,
}) => {
  await forgetCloseness(service, 'room-miho');
  await signIn();
  const ownTab = page.getByRole('tab', { name: chinese.profile });
  const unreadTab = page.getByRole('tab', { name: /Unread/ });
  // A locator is looked up again at each use, so the same constant can prove that the bell is
  // there now and gone later.
  const unreadBell = page.getByRole('button', { name: 'Notifications, Unread' });
  await ownTab.click();
  await expect(unreadTab).toBeVisible();

  await unreadBell.click();
  await page.getByRole('button', { name: /You got 10 jam/ }).click();
  await confirm(page.getByRole('dialog')).click();
  await page.getByRole('button', { name: /The winter theatre/ }).click();
  // This row leads only to a message. The list stays open under it, because the next step presses
  // another row.
  await expect(page.getByRole('alert')).toContainText('Please update the app');
  await page.getByRole('button', { name: /Miho/ }).click();
  await expect(roomTools(page)).toBeVisible();
  await back(page).click();

  // The list loads its second page when people reach the end of the first one.
  await page.getByRole('button', { name: /The winter theatre/ }).hover();
  // One turn of the wheel may come before the list has its full height, so the turn is repeated
  // until the request for the second page is there. The hover above puts the pointer over the
  // list, where the wheel takes effect.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    const asked = await service.requests('GET', '/notifications');
    expect(asked.map(({ query }) => query.from)).toContain('20');
  }).toPass();

  await page.keyboard.press('Escape');
  await expect(ownTab).toBeVisible();
  await expect(unreadTab).toBeHidden();
  await expect(unreadBell).toBeHidden();

  // When people come back to the app, it only checks whether there is a new notification. It
  // doesn't load the old ones again.
  await service.clearRequests();
  await showApp(page, 'hidden');
  await showApp(page, 'visible');
  const asked = () => service.requests('GET', '/notifications');
  // Waits for the first request, then leaves half a second for surplus ones. The comparison below
  // is exact, so a second request of any kind would fail it.
  await expect.poll(asked).not.toHaveLength(0);
  await letTimePass(page, 500);
  expect((await asked()).map(({ query }) => query)).toEqual([{ limit: '1', from: '0' }]);
});

test('the dot for unread notifications disappears when people open them, before they are loaded', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await page.getByRole('tab', { name: chinese.profile }).click();
  const unreadBell = page.getByRole('button', { name: 'Notifications, Unread' });
  await expect(unreadBell).toBeVisible();
  // The answer is held back for a minute, so the dot has to go without it.
  await service.fault({ method: 'GET', path: '/notifications', delayMs: 60_000 });
  await unreadBell.click();
  await expect(unreadBell).toBeHidden();
  await page.keyboard.press('Escape');
  // Without exact, this name would also match "Notifications, Unread", and the test would pass
  // with the dot still there.
  await expect(page.getByRole('button', { name: 'Notifications', exact: true })).toBeVisible();
});

test('the dot for unread notifications disappears, also on a phone whose clock is behind', async ({
  page,
  service,
  signIn,
}) => {
  // 86,400,000 ms are 24 hours. If the time of reading came from this clock, it would be a day too
  // early and could lie before the newest notification.
  await page.clock.install({ time: Date.now() - 86_400_000 });
  await signIn();
  await openScreen(page, 'Notification');
  await expect(page.getByRole('button', { name: /Miho/ })).toBeVisible();
  const newest = await service.record<{ createdAt: number }>('notifications', 'notification-1');
  await expect
    .poll(async () => {
      const user = await service.record<{ lastNotificationReadAt: number }>('users', 'demo');
      return user.lastNotificationReadAt;
    })
    .toBeGreaterThanOrEqual(newest.createdAt);
});

test('notices open at once, stay visible if they cannot be loaded again, and load to the end of their list', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  // The service says that the list does not exist. But a list is never deleted, so the app has to
  // offer a retry.
  await service.fault({ method: 'GET', path: '/notices', status: 404, message: 'NOT_FOUND' });
  await openScreen(page, 'Notice');
  await expect(page.getByText('Couldn’t load this')).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  const first = page.getByRole('button', { name: /3\.2\.0/ });
  await expect(first).toContainText('v3.2.0');

  // The slash at the end aims at single notices. The list itself still has to load, as the
  // scrolling below needs its further pages.
  await service.fault({ method: 'GET', path: '/notices/', status: 500 });
  await first.click();
  await expect(heading(page, 'What has changed?')).toBeVisible();
  // The text must survive the failed request, so the test first makes sure that the request was
  // sent and then gives the failure time to arrive.
  await expect.poll(() => service.requests('GET', '/notices/notice-4')).not.toHaveLength(0);
  await letTimePass(page, 500);
  await expect(heading(page, 'What has changed?')).toBeVisible();
  await back(page).click();

  await first.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    // The short limit lets a failed look end soon, so that the wheel turns again.
    await expect(page.getByRole('button', { name: /1\.0\.0/ })).toBeVisible({
      timeout: 300,
    });
  }).toPass();

  // After this restart the app has not loaded the list. So it has nothing to show before the
  // service answers.
  await page.reload();
  await openScreen(page, 'NoticeDetail', { noticeId: 'notice-5' });
  await expect(retry(page)).toBeVisible();
  // Until here the fault for single notices was still active, which is why the screen could only
  // offer a retry.
  await service.clearFaults();
  await retry(page).click();
  await expect(heading(page, /Maintenance/)).toBeVisible();
});
