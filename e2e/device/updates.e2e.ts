import { chinese } from '../chinese';
import type { Service } from '../Service';
import {
  cancel,
  expect,
  letDialogSettle,
  letTimePass,
  openScreen,
  type Page,
  putClockBack,
  retry,
  stopClock,
  test,
} from '../test';

const dialog = (page: Page) => page.getByRole('dialog');
const offer = (page: Page) => page.getByRole('heading', { name: chinese.update });
const forcedOffer = (page: Page) => page.getByRole('heading', { name: chinese.forcedUpdate });
const percent = async (page: Page) =>
  Number(await dialog(page).getByRole('progressbar').getAttribute('aria-valuenow'));
const agree = (page: Page) => page.getByRole('button', { name: chinese.updateNow }).click();
const cancelled = (page: Page) =>
  page.getByRole('alert').filter({ hasText: chinese.downloadIsCancelled });

const publish = (service: Service, file: object = {}) =>
  service.configure({
    appVersion: {
      version: '99.0.0',
      downloadUrl: `${service.address}/static/vantle.apk`,
      ...file,
    },
  });

const installations = async (service: Service) =>
  (await service.sdkCalls()).filter(({ operation }) => operation === 'installApk').length;

/** Makes downloads ten times slower than the service sends them. */
async function slowDown(page: Page) {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 0,
    downloadThroughput: 100_000,
    uploadThroughput: -1,
  });
}

test('an update is offered at the start, and again at the next start if the person declines it', async ({
  page,
  service,
  signIn,
}) => {
  await publish(service);
  await signIn();
  await expect(offer(page)).toBeVisible();
  await cancel(dialog(page)).click();
  await expect(dialog(page)).toBeHidden();

  await page.reload();
  await agree(page);
  await expect(dialog(page)).toBeHidden();
  expect(await installations(service)).toBe(1);
});

test('the settings show that there is an update, and a press installs it', async ({
  page,
  service,
  signIn,
}) => {
  // The app reads the version at its start. An update that is published before that would be
  // offered at once.
  const told = page.waitForResponse(/app_version/);
  await signIn();
  await told;
  await openScreen(page, 'Settings');
  await expect(page.getByText(chinese.isNewestVersion)).toBeVisible();
  await page.keyboard.press('Escape');
  await publish(service);
  await openScreen(page, 'Settings');
  await expect(page.getByText(chinese.hasNewVersion)).toBeVisible();
  await page.getByRole('button', { name: chinese.currentVersion }).click();
  await agree(page);
  await expect.poll(() => installations(service)).toBe(1);
});

test('a download that the person cancels installs nothing', async ({ page, service, signIn }) => {
  await publish(service);
  await signIn();
  await slowDown(page);
  await agree(page);
  await expect.poll(() => percent(page)).toBeGreaterThan(0);
  await dialog(page).getByRole('button', { name: chinese.cancel }).click();
  await expect(cancelled(page)).toBeVisible();
  await expect(dialog(page)).toBeHidden();
  await letTimePass(page, 1500);
  expect(await installations(service)).toBe(0);
});

test('the progress of a download goes on after the clock was put back', async ({
  page,
  service,
  signIn,
}) => {
  await publish(service);
  await signIn();
  await slowDown(page);
  await agree(page);
  await expect.poll(() => percent(page)).toBeGreaterThan(0);
  await putClockBack(page);
  const shown = await percent(page);
  await expect.poll(() => percent(page)).toBeGreaterThan(shown);
});

test('a download that breaks off can be tried again', async ({ page, service, signIn }) => {
  await publish(service);
  await signIn();
  await service.fault({ path: '/static/vantle.apk', cut: 'before' });
  await agree(page);
  await expect(cancelled(page)).toBeVisible();
  await service.clearFaults();
  await retry(dialog(page)).click();
  await expect(dialog(page)).toBeHidden();
  expect(await installations(service)).toBe(1);
});

const app = { name: 'app.vantle.cn', certificates: ['ours'] };

for (const [maker, file] of [
  ['somebody else', { ...app, certificates: ['theirs'] }],
  ['the same people for another app', { ...app, name: 'app.vantle.notes' }],
] as const) {
  test(`a package from ${maker} never reaches the installer`, async ({ page, service, signIn }) => {
    await publish(service);
    await service.sdk('inspectPackage', { answer: { file, app } });
    await signIn();
    await agree(page);
    await expect(cancelled(page)).toBeVisible();
    await expect(retry(dialog(page))).toBeVisible();
    expect(await installations(service)).toBe(0);
  });
}

test('a forced update stays on the screen until it is installed', async ({
  page,
  service,
  signIn,
}) => {
  await publish(service, { force: true });
  await signIn();
  await expect(forcedOffer(page)).toBeVisible();
  await expect(dialog(page).getByRole('button')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(forcedOffer(page)).toBeVisible();

  // Another part of the app opens a dialog of the same kind. The back key closes it, but not the
  // update.
  await openScreen(page, 'Gallery', { section: 'Confirmations' });
  await page.getByText('AgreeModal').first().dispatchEvent('click');
  await expect(cancel(dialog(page))).toBeVisible();
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await expect(cancel(dialog(page))).toBeHidden();
  await expect(forcedOffer(page)).toBeVisible();

  await service.fault({ path: '/static/vantle.apk', cut: 'before' });
  await agree(page);
  await expect(cancelled(page)).toBeVisible();
  await service.clearFaults();
  await expect(dialog(page).getByRole('button')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await retry(dialog(page)).click();
  await expect.poll(() => installations(service)).toBe(1);

  // The person has come back from the installer, and the old version is still there.
  await expect(forcedOffer(page)).toBeVisible();
});

for (const [name, file] of [
  ['an equal version', { version: '1.0.0' }],
  ['an older version', { version: '0.99.9' }],
  ['a broken file', { version: undefined, message: 'NOT_FOUND' }],
  ['an address outside the web', { downloadUrl: 'file:///sdcard/app.apk' }],
] as const) {
  test(`${name} is not offered as an update`, async ({ page, service, signIn }) => {
    await publish(service, { force: true, ...file });
    const told = page.waitForResponse(/app_version/);
    await signIn();
    await told;
    await letTimePass(page, 500);
    await expect(dialog(page)).toBeHidden();
  });
}

test('an update waits until the person stops typing, and ignores keys that were meant for a text field', async ({
  page,
  service,
  signIn,
}) => {
  await publish(service);
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => (deliver = resolve));
  await page.route(/app_version/, async (route) => {
    await delivery;
    await route.continue();
  });
  const asked = page.waitForRequest(/app_version/);
  await signIn();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-yuzu' });
  // The request has a time limit of its own. So it must begin before this scenario sets the clock
  // forward.
  await asked;
  const field = page.getByRole('textbox');
  await expect(field).toBeVisible();
  await stopClock(page);
  await field.fill('Hello');
  const told = page.waitForResponse(/app_version/);
  deliver();
  await told;
  await page.clock.runFor(2500);
  await expect(field).toBeFocused();
  await page.clock.runFor(1000);
  await expect(offer(page)).toBeVisible();
  // The keys now go to the dialog, but the person still means the text field. So the dialog has to
  // ignore them.
  await expect(field).not.toBeFocused();

  await page.keyboard.press('Space');
  await page.keyboard.press('Escape');
  await expect(offer(page)).toBeVisible();
  await page.clock.runFor(500);
  await cancel(dialog(page)).click();
  await expect(dialog(page)).toBeHidden();
  await expect(field).toHaveValue('Hello');
});
