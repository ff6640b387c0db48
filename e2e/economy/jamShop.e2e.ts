import { chinese } from '../chinese';
import type { Service } from '../Service';
import {
  back,
  button,
  cancel,
  expect,
  letTimePass,
  openScreen,
  type Page,
  putClockBack,
  retry,
  showApp,
  test,
} from '../test';

const balance = (page: Page, amount: string) => page.getByText(amount, { exact: true });
const FAILED = 'Payment failed';
const failure = (page: Page) => page.getByText(FAILED);
const success = (page: Page) => page.getByText('Jam purchased');
const unconfirmed = (page: Page) =>
  page.getByText('Your payment isn’t confirmed yet. Check “Received” before you pay again.');
const weekly = /700/;
const plain = /2,400/;

const orders = (service: Service) => service.requests('POST', '/iap-orders');
const payments = async (service: Service) =>
  (await service.sdkCalls()).filter(({ operation }) => operation === 'purchase');

/** Presses several cards at the same moment, before the app can react to the first press. */
async function pressAtOnce(page: Page, ...names: RegExp[]) {
  const cards = await Promise.all(names.map((name) => button(page, name).elementHandle()));
  await page.evaluate((all) => all.forEach((card) => (card as HTMLElement).click()), cards);
}

/**
 * Adds the jam of the weekly offer to the person's deposits. The balance is a record of its own,
 * and does not change.
 */
const depositWeekly = (service: Service) =>
  service.putRecord('user-point-transactions', 'deposit', {
    userId: 'demo',
    transactionType: 'DEPOSIT',
    pointAmount: 700,
    reason: 'Jam purchase',
    createdAt: Date.now() + 1,
  });

test.beforeEach(async ({ page, signIn }) => {
  await signIn();
  await openScreen(page, 'IAP');
  await expect(button(page, weekly)).toBeVisible();
});

test(
  'bought jam arrives without a reload, and the weekly offer cannot be bought twice',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    await button(page, weekly).click();
    await button(page, 'Pay').click();
    await expect(success(page)).toBeVisible();
    await expect(balance(page, '1,980')).toBeVisible();
    await expect(button(page, weekly)).toContainText(chinese.availableLater);
    await expect(button(page, weekly)).toBeDisabled();
    await page.getByRole('tab', { name: 'Received' }).click();
    await expect(page.getByText('+700')).toBeVisible();
    expect((await orders(service))[0]?.body).toMatchObject({ uid: 'demo', platform: 'android' });
  },
);

test('the app asks before a first purchase, and the person can decline', async ({
  page,
  service,
}) => {
  const offer = button(page, chinese.firstOffer);
  await expect(offer).toContainText('¥ 6');
  await offer.click();
  await cancel(page.getByRole('dialog')).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await orders(service)).toHaveLength(0);

  await offer.click();
  await button(page, chinese.confirmPurchase).click();
  await button(page, 'Pay').click();
  await expect(balance(page, '1,580')).toBeVisible();
  await expect(offer).toContainText(chinese.bought);
});

for (const [limitType, text] of [
  ['firstTime', chinese.onlyOnce],
  ['weekly', chinese.boughtThisWeek],
  ['monthly', chinese.boughtThisMonth],
] as const) {
  test(`if the person has used up a limit elsewhere, the app explains it: ${limitType}`, async ({
    page,
    service,
  }) => {
    await service.patchRecord('iap-products', 'jam-2400', { limitType });
    await page.reload();
    await openScreen(page, 'IAP');
    const message = 'IAP_ORDER_LIMIT_EXCEEDED';
    await service.fault({ method: 'POST', path: '/iap-orders', status: 409, message });
    await button(page, plain).click();
    if (limitType === 'firstTime') await button(page, chinese.confirmPurchase).click();
    await expect(page.getByText(text)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText(text)).toHaveCount(0);
    expect(await failure(page).count()).toBe(0);
    // When the person has closed the explanation, the app accepts the next press.
    await service.clearFaults();
    await button(page, plain).click();
    if (limitType === 'firstTime') await button(page, chinese.confirmPurchase).click();
    await expect(button(page, 'Pay')).toBeVisible();
  });
}

test('an offer that is used up says when it comes back, if the service knows that', async ({
  page,
  service,
}) => {
  const day = 86_400_000;
  const product = { productId: 'x', amount: 10, price: 1, isLimited: true, isOnPromotion: false };
  const iapProducts = [
    { ...product, id: 'a', limitType: 'weekly', nextAvailableAt: Date.now() + 2.5 * day },
    { ...product, id: 'b', limitType: 'monthly', amount: 20 },
  ];
  await service.fault({ method: 'GET', path: '/iap-products', status: 200, body: { iapProducts } });
  await page.reload();
  await openScreen(page, 'IAP');
  await expect(button(page, /^jam 10/)).toContainText(chinese.availableInTwoDays);
  await expect(button(page, /^jam 20/)).toHaveText(`20${chinese.bought}${chinese.bought}`);
});

for (const [name, fault, told] of [
  ['is refused', { status: 400, message: 'BAD_REQUEST' }, FAILED],
  ['gets no answer', { cut: 'after' }, 'No internet connection'],
  ['is not pending', { status: 200, body: { order: { status: 'FAILED' } } }, FAILED],
  [
    'has no token',
    { status: 200, body: { order: { status: 'PENDING', tesselOrderInfo: {} } } },
    FAILED,
  ],
] as const) {
  test(`an order that ${name} is never paid, and the next press makes a new order`, async ({
    page,
    service,
  }) => {
    await service.fault({ method: 'POST', path: '/iap-orders', ...fault });
    await button(page, weekly).click();
    await expect(page.getByText(told)).toBeVisible();
    expect(await payments(service)).toHaveLength(0);
    await service.clearFaults();
    await button(page, plain).click();
    await button(page, 'Pay').click();
    await expect(balance(page, '3,680')).toBeVisible();
  });
}

test('a cancelled payment costs nothing, and another product can be bought at once', async ({
  page,
}) => {
  await button(page, weekly).click();
  await cancel(page).click();
  await expect(failure(page)).toBeVisible();
  await expect(balance(page, '1,280')).toBeVisible();
  await button(page, plain).click();
  await button(page, 'Pay').click();
  await expect(balance(page, '3,680')).toBeVisible();
});

for (const [where, names] of [
  ['one card', [weekly, weekly]],
  ['two cards', [weekly, plain]],
] as const) {
  test(`two quick taps on ${where} make one purchase`, async ({ page, service }) => {
    await pressAtOnce(page, ...names);
    await button(page, 'Pay').click();
    await expect(balance(page, '1,980')).toBeVisible();
    expect(await orders(service)).toHaveLength(1);
    expect(await payments(service)).toHaveLength(1);
  });
}

test('a payment succeeds although the answer to "Pay" is lost', async ({ page, service }) => {
  await button(page, weekly).click();
  const pay = button(page, 'Pay');
  await expect(pay).toBeVisible();
  // The live event with the new balance is late.
  await service.realtime('hold');
  // All these requests lose their answers, because browsers repeat a request by themselves when the
  // connection breaks once.
  await service.fault({ method: 'POST', path: '/_sdk/call', cut: 'after' });
  await pay.click();
  await expect(success(page)).toBeVisible();
  await expect(balance(page, '1,980')).toBeVisible();
  await letTimePass(page, 500);
  expect(await failure(page).count()).toBe(0);
});

test('a payment without any answer is "not confirmed yet" until the connection is back', async ({
  page,
  service,
}) => {
  await button(page, weekly).click();
  const pay = button(page, 'Pay');
  await expect(pay).toBeVisible();
  await service.fault({ method: 'POST', path: '/_sdk/call', cut: 'after' });
  await service.fault({ method: 'GET', path: '/user-point', cut: 'before' });
  await service.realtime('down');
  await pay.click();
  await expect(unconfirmed(page)).toBeVisible();
  await expect(balance(page, '1,280')).toBeVisible();
  // Nothing covers the shop, so the person can buy another product.
  await expect(button(page, plain)).toBeEnabled();

  await service.clearFaults();
  await service.realtime('up');
  await expect(success(page)).toBeVisible({ timeout: 20_000 });
  await expect(balance(page, '1,980')).toBeVisible();
  expect(await payments(service)).toHaveLength(1);
});

test('a cancelled payment does not count as a success, although another phone has bought the same product', async ({
  page,
  service,
}) => {
  await button(page, weekly).click();
  await expect(cancel(page)).toBeVisible();
  await depositWeekly(service);
  await cancel(page).click();
  await expect(unconfirmed(page)).toBeVisible();
  await letTimePass(page, 500);
  expect(await success(page).count()).toBe(0);
});

test('jam that arrives after its payment is shown as soon as the service has it', async ({
  page,
  service,
}) => {
  await service.sdk('purchase', { answer: { success: true } });
  await button(page, weekly).click();
  await expect(success(page)).toBeVisible();
  await expect(balance(page, '1,280')).toBeVisible();

  await page.getByRole('tab', { name: 'Received' }).click();
  await expect(page.getByText('+300').first()).toBeVisible();
  await depositWeekly(service);
  await service.putRecord('user-points', 'demo', { amount: 1980 });
  await expect(balance(page, '1,980')).toBeVisible();
  await expect(page.getByText('+700')).toBeVisible();
});

test('a payment that the SDK calls cancelled is confirmed as soon as its jam arrives', async ({
  page,
  service,
}) => {
  await service.sdk('purchase', { error: { code: 'CANCELLED' } });
  await button(page, weekly).click();
  await expect(failure(page)).toBeVisible();
  await depositWeekly(service);
  await service.putRecord('user-points', 'demo', { amount: 1980 });
  await expect(success(page)).toBeVisible();
});

test('as soon as the jam is there, the person can go on, although the SDK has not answered', async ({
  page,
  service,
}) => {
  await service.sdk('purchase', { delayMs: 600_000 });
  await button(page, weekly).click();
  await expect.poll(() => payments(service)).toHaveLength(1);
  // The app has loaded the earlier deposits, so it can tell which one is new.
  await expect
    .poll(async () => (await service.requests('GET', '/user-point-transactions')).at(-1)?.status)
    .toBe(200);
  await depositWeekly(service);
  await service.putRecord('user-points', 'demo', { amount: 1980 });
  await expect(success(page)).toBeVisible();
  await button(page, plain).click();
  await expect(button(page, 'Pay')).toBeVisible();
});

test('if the app closes while the SDK asks for the payment, nothing is paid, not even later', async ({
  page,
  service,
}) => {
  await button(page, weekly).click();
  await expect(button(page, 'Pay')).toBeVisible();
  await page.reload();
  await openScreen(page, 'IAP');
  await expect(balance(page, '1,280')).toBeVisible();
  await expect(button(page, weekly)).toBeEnabled();
  expect(await payments(service)).toHaveLength(1);
});

test('if the app closes just after "Pay", the jam is there at the next start', async ({
  page,
  service,
}) => {
  await button(page, weekly).click();
  await button(page, 'Pay').click({ noWaitAfter: true });
  await expect.poll(async () => (await service.record('user-points', 'demo')).amount).toBe(1980);
  await page.reload();
  await openScreen(page, 'IAP');
  await expect(balance(page, '1,980')).toBeVisible();
  await page.getByRole('tab', { name: 'Received' }).click();
  await expect(page.getByText('+700')).toHaveCount(1);
  expect(await payments(service)).toHaveLength(1);
});

test('without an answer from the SDK, the person can go on after a minute, and a later payment still counts', async ({
  page,
  service,
}) => {
  await page.clock.install();
  await page.reload();
  await openScreen(page, 'IAP');
  await button(page, weekly).click();
  await expect(button(page, 'Pay')).toBeVisible();
  await page.clock.fastForward(54_000);
  await page.clock.fastForward(3_000);
  await expect(unconfirmed(page)).toBeVisible();
  await button(page, 'Pay').click();
  await expect(success(page)).toBeVisible();
  await expect(balance(page, '1,980')).toBeVisible();
  expect(await payments(service)).toHaveLength(1);
});

test('the lists of received and used jam load to their end, even if they are shorter than the screen', async ({
  page,
  service,
}) => {
  const rows = page.getByText(/^[+-]\d+$/);
  for (const [tab, type] of [
    ['Received', 'DEPOSIT'],
    ['Used', 'WITHDRAWAL'],
  ] as const) {
    await service.clearRequests();
    await page.getByRole('tab', { name: tab }).click();
    await expect(rows.first()).toBeVisible();
    await page.mouse.move(200, 600);
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      const asked = await service.requests('GET', '/user-point-transactions');
      expect(asked.map(({ query }) => query.from)).toContain('27');
      expect(asked.every(({ query }) => query.transactionType === type)).toBe(true);
    }).toPass();
    await page.mouse.wheel(0, -9000);
  }
  for (const each of await service.records<{ id: string }>('user-point-transactions')) {
    if (!each.id.endsWith('-3')) await service.deleteRecord('user-point-transactions', each.id);
  }
  await page.reload();
  await openScreen(page, 'IAP');
  await service.clearRequests();
  await page.getByRole('tab', { name: 'Received' }).click();
  await expect(rows).toHaveCount(1);
  // The second page is empty, so the app must not ask for a third one.
  await letTimePass(page, 1_000);
  expect((await service.requests('GET', '/user-point-transactions')).length).toBeLessThan(4);
});

test('the shop loads its offers once, and again when the balance changes', async ({
  page,
  service,
}) => {
  const asked = () => service.requests('GET', '/iap-products');
  // The app loads the balance once more when live updates begin. Only then the scenario goes on.
  await expect
    .poll(async () => (await service.requests('GET', '/user-points')).length)
    .toBeGreaterThan(1);
  await letTimePass(page, 500);
  expect(await asked()).toHaveLength(1);

  // The shop opens again later, and the same balance comes after the offers.
  await back(page).click();
  await page.clock.install();
  await page.clock.fastForward(60_000);
  await service.clearRequests();
  await service.fault({ method: 'GET', path: '/user-points', delayMs: 60_000 });
  await openScreen(page, 'IAP');
  await expect(button(page, weekly)).toBeVisible();
  await expect.poll(asked).toHaveLength(1);
  await letTimePass(page, 500);
  await service.clearFaults();
  await letTimePass(page, 500);
  expect(await asked()).toHaveLength(1);

  await service.patchRecord('user-points', 'demo', { amount: 5000 });
  await expect(balance(page, '5,000')).toBeVisible();
  await expect.poll(asked).toHaveLength(2);
});

test('the shop shows a new price, although the clock was put back', async ({ page, service }) => {
  await showApp(page, 'hidden');
  // The amount is for an offer that has not begun yet.
  await service.patchRecord('iap-products', 'jam-2400', { price: 98, promotionAmount: 3_000 });
  await putClockBack(page);
  await showApp(page, 'visible');
  await expect(button(page, plain)).toHaveText('2,400¥ 98');
});

test('while the service fails, the balance and the tabs stay visible, and a retry loads the rest', async ({
  page,
  service,
}) => {
  await service.fault({ method: 'GET', path: '/iap-products', status: 400 });
  await service.fault({ method: 'GET', path: '/user-point-transactions', status: 400 });
  // Live updates would bring the balance again. Then the app would reload both lists before the
  // button is pressed.
  await service.realtime('down');
  await page.reload();
  await openScreen(page, 'IAP');
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('tab', { name: 'Used' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(balance(page, '1,280')).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  await expect(page.getByText(/^-\d+$/).first()).toBeVisible();
  await page.getByRole('tab', { name: 'Buy' }).click();
  await expect(button(page, weekly)).toBeVisible();
});
