import { chinese } from '../chinese';
import type { Service } from '../Service';
import {
  button,
  confirm,
  expect,
  letTimePass,
  logOut,
  openScreen,
  type Page,
  passTimeUntil,
  retry,
  showApp,
  test,
  untilStored,
} from '../test';

const chats = (page: Page) => page.getByRole('heading', { name: 'Chats', exact: true });
const failure = { error: { code: 'NETWORK', message: 'no answer' } };
const closed = { error: { code: 'CANCELLED', message: 'closed' } };
const silence = { delayMs: 3_600_000 };

const calls = async (service: Service, name: string) =>
  (await service.sdkCalls()).filter(({ operation }) => operation === name).length;

test.beforeEach(async ({ page, signIn }) => {
  await page.clock.install();
  await signIn();
  await expect(chats(page)).toBeVisible();
});

/** Restarts the app, and the publisher doesn't sign the person in. */
async function openWithoutPublisher(
  page: Page,
  service: Service,
  [operation, ...outcomes]: readonly [string, ...object[]],
) {
  const before = await calls(service, operation);
  for (const outcome of outcomes) await service.sdk(operation, outcome);
  await page.reload();
  await expect(chats(page)).toBeVisible();
  await expect.poll(() => calls(service, operation)).toBe(before + outcomes.length);
}

// After a failure, the app calls the SDK a second time. So this call has to fail, too.
const absences = {
  'it did not start': ['start', failure, failure],
  'its sign-in failed': ['login', failure, failure],
  'the person closed its dialog': ['login', closed],
} as const;

for (const [name, absence] of Object.entries(absences)) {
  test(`after a start without the publisher (${name}), people can buy, send feedback and sign out`, async ({
    page,
    service,
  }) => {
    await openWithoutPublisher(page, service, absence);
    await openScreen(page, 'IAP');
    await button(page, /700/).click();
    await button(page, 'Pay').click();
    await expect(page.getByText('1,980', { exact: true })).toBeVisible();

    await openWithoutPublisher(page, service, absence);
    await openScreen(page, 'Settings');
    await button(page, chinese.feedback).click();
    await button(page, 'Close').click();

    await openWithoutPublisher(page, service, absence);
    await openScreen(page, 'Settings');
    await logOut(page).click();
    await logOut(page.getByRole('dialog')).click();
    // The SDK has to forget the account. Otherwise it would sign in the same account again, without
    // asking.
    await expect(button(page, 'Robin')).toBeVisible();
  });
}

/** Restarts the app and opens a screen, while the publisher does not answer one of its calls. */
async function openWhilePublisherIsSilent(
  page: Page,
  service: Service,
  operation: 'start' | 'login',
  screen: 'IAP' | 'Settings',
) {
  const before = await calls(service, operation);
  await service.sdk(operation, silence);
  await page.reload();
  await openScreen(page, screen);
  await expect.poll(() => calls(service, operation)).toBe(before + 1);
}

test('while the publisher is slow to sign the person in, a second press on a product says to try again in a moment', async ({
  page,
  service,
}) => {
  await openWhilePublisherIsSilent(page, service, 'login', 'IAP');
  const card = button(page, /700/);
  await card.dblclick();
  await page.clock.runFor(10_000);
  // In a shop that was opened again, too, a press must not begin a second purchase.
  await page.keyboard.press('Escape');
  await openScreen(page, 'IAP');
  await card.click();
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await service.clearFaults();
  await button(page, 'Pay').click();
  await expect(page.getByText('1,980', { exact: true })).toBeVisible();
});

test('a page of the publisher that never reports its end does not lock the app', async ({
  page,
  service,
}) => {
  await service.patchRecord('users', 'demo', { identity: undefined });
  await openScreen(page, 'Settings');
  await service.sdk('openShortLink', silence);
  await button(page, chinese.feedback).click();
  await expect.poll(() => calls(service, 'openShortLink')).toBe(1);
  await page.clock.runFor(10_000);
  await button(page, 'Identity verification').click();
  await expect(button(page, '18 or older')).toBeVisible();
});

test('a button works again, although the page that it opened has never reported its end', async ({
  page,
  service,
}) => {
  await service.patchRecord('users', 'demo', { identity: undefined });
  async function pressTwice(name: string, operation: string) {
    await service.sdk(operation, silence);
    await button(page, name).click();
    await expect.poll(() => calls(service, operation)).toBe(1);
    await page.clock.runFor(1_000);
    await button(page, name).click();
    await expect.poll(() => calls(service, operation)).toBe(2);
  }
  await page.getByRole('tab', { name: chinese.profile }).click();
  await pressTwice('Announcements', 'openAnnouncements');
  await button(page, 'Close').click();
  await openScreen(page, 'Settings');
  await pressTwice('Identity verification', 'authRealName');
  await button(page, 'Cancel').click();
});

test('the app says that an account is deleted, although the publisher never answers the sign-out', async ({
  page,
  service,
}) => {
  await openScreen(page, 'AccountWithdrawal');
  await page.getByRole('textbox').fill('Hannah');
  await service.sdk('logout', silence);
  await confirm(page).click();
  await passTimeUntil(page, () =>
    expect(page.getByRole('dialog', { name: 'Your account has been deleted' })).toBeVisible({
      timeout: 100,
    }),
  );
});

test('a real-name check that ends after the sign-out does not affect the next person', async ({
  page,
  service,
}) => {
  await service.patchRecord('users', 'demo', { identity: undefined });
  await openScreen(page, 'Settings');
  await service.sdk('authRealName', { answer: { identityToken: 'of demo' }, ...silence });
  await button(page, 'Identity verification').click();
  await expect.poll(() => calls(service, 'authRealName')).toBe(1);
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await button(page, 'Robin').click();
  await expect(page.getByRole('tablist')).toBeVisible();

  const late = page.waitForResponse((answer) => answer.url().endsWith('/_sdk/call'));
  await service.clearFaults();
  await late;
  await letTimePass(page, 500);
  expect(await service.requests('PUT', '/me/identity')).toHaveLength(0);
  expect(await page.getByRole('alert').count()).toBe(0);
});

test('if people sign out while the publisher is starting, the app asks for an account', async ({
  page,
  service,
}) => {
  await openWhilePublisherIsSilent(page, service, 'start', 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await service.clearFaults();
  await expect(button(page, 'Robin')).toBeVisible();
});

test('if the publisher fails to sign somebody out, the next person is still signed in after a restart', async ({
  page,
  service,
}) => {
  await service.sdk('logout', failure);
  await service.sdk('logout', failure);
  await openScreen(page, 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await page.getByRole('button', { name: chinese.agree }).click();
  await button(page, 'Robin').click();
  await expect(page.getByRole('tablist')).toBeVisible();

  const before = await calls(service, 'login');
  await service.clearRequests();
  await page.reload();
  await expect.poll(() => calls(service, 'login')).toBe(before + 1);
  // The app renews Robin's token, and the publisher doesn't ask for an account.
  await expect.poll(() => service.requests('POST', '/me')).toHaveLength(1);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a publisher that answers only after the sign-out does not delete the texts of the next person', async ({
  page,
  service,
}) => {
  await openWhilePublisherIsSilent(page, service, 'login', 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await button(page, 'Robin').click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'EditProfile');
  await page.getByRole('textbox', { name: 'Bio' }).fill('Written by Robin');
  await untilStored(page, 'Written by Robin');

  const late = page.waitForResponse((answer) => answer.url().endsWith('/_sdk/call'));
  await service.clearFaults();
  await late;
  await letTimePass(page, 500);
  await page.reload();
  await button(page, 'Robin').click();
  await letTimePass(page, 500);
  await openScreen(page, 'EditProfile');
  await expect(page.getByRole('textbox', { name: 'Bio' })).toHaveValue('Written by Robin');
});

const refused = { method: 'GET', status: 401, message: 'UNAUTHORIZED' };

test('a retry works soon after the publisher was away for minutes', async ({ page, service }) => {
  const hidden = { ...refused, path: '/content-blocks' };
  await service.fault({ path: '/_sdk/call', status: 503 });
  await service.fault(hidden);
  await openScreen(page, 'BlockedChatbotList');
  for (let presses = 0; presses < 5; presses += 1) {
    await expect(retry(page)).toBeVisible();
    await page.clock.runFor(31_000);
    await retry(page).click();
  }
  await expect(retry(page)).toBeVisible();
  await service.clearFaults();
  await page.clock.runFor(31_000);
  await service.fault({ ...hidden, times: 1 });
  await retry(page).click();
  await expect(page.getByText('No blocked characters')).toBeVisible();
});

test('people who leave the app to fetch a code find one dialog of the publisher when they return, not two', async ({
  page,
  service,
}) => {
  /** Returns to the app after two minutes. The service then refuses the session. */
  async function comeBackLater() {
    await showApp(page, 'hidden');
    await page.clock.runFor(120_000);
    // The app loads the person's record as soon as live events begin again, and the service refuses
    // this request.
    await service.realtime('down');
    await service.clearRequests();
    await service.fault({ ...refused, path: '/users/demo', times: 1 });
    await service.realtime('up');
    await showApp(page, 'visible');
    await expect.poll(() => service.requests('GET', '/users/demo')).not.toHaveLength(0);
  }
  const before = await calls(service, 'login');
  // The publisher has forgotten the account, so it has to ask for one.
  await page.evaluate(() => localStorage.removeItem('foreign/publisher-sdk-account'));
  await comeBackLater();
  const question = page.getByRole('dialog', { name: 'Choose an account' });
  await expect(question).toBeVisible();
  await comeBackLater();
  await button(question, 'Hannah').click();
  await expect(question).toHaveCount(0);
  expect(await calls(service, 'login')).toBe(before + 1);
});
