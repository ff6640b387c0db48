import { chinese } from '../chinese';
import {
  close,
  expect,
  followLink,
  letTimePass,
  openScreen,
  type Page,
  retry,
  test,
} from '../test';

/** Texts on the web pages of the service. Each page has only one language. */
const words = {
  events: '이번 주 이벤트',
  back: '돌아가기',
  openTips: '크리에이터 요령',
  readTips: '요령 읽기',
  shop: '잼 상점',
  pink: '분홍색으로',
  otherSite: '다른 사이트로',
  tips: '캐릭터를 만드는 다섯 가지 요령',
  kinds: '원작이 있는 캐릭터라면',
  kindsTitle: '该选哪种角色类型？',
};

const content = (page: Page) => page.frameLocator('iframe').last();
const press = (page: Page, name: string) => content(page).getByRole('button', { name }).click();
const follow = (page: Page, name: string) => content(page).getByRole('link', { name }).click();
const pageHeading = (page: Page, name: string) => content(page).getByRole('heading', { name });
const events = (page: Page) => pageHeading(page, words.events);
const tips = (page: Page) => pageHeading(page, words.tips);
const chats = (page: Page) => page.getByRole('heading', { name: 'Chats', exact: true });
const shop = (page: Page) => page.getByRole('heading', { name: chinese.myJam });

const colorAt = (page: Page, edge: 'top' | 'bottom') =>
  page.evaluate((at) => {
    const y = at === 'top' ? 2 : window.innerHeight - 2;
    const element = document.elementFromPoint(window.innerWidth / 2, y);
    return element && getComputedStyle(element).backgroundColor;
  }, edge);

/**
 * Gives the same page another host. For a browser, the two names of this machine are two different
 * hosts.
 */
const elsewhere = (address: string) => address.replace('localhost', '127.0.0.1');

test.beforeEach(({ signIn }) => signIn());

test('a web page of the service can open screens, close itself, and colour the edges of the screen', async ({
  page,
  service,
}) => {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 40, bottom: 24 } });
  await openScreen(page, 'SorrelwickWebView', { url: `${service.address}/pages/messages` });
  await expect(events(page)).toBeVisible();

  await press(page, words.pink);
  await expect.poll(() => colorAt(page, 'top')).toBe('rgb(255, 227, 236)');
  expect(await colorAt(page, 'bottom')).toBe('rgb(224, 36, 94)');

  await press(page, words.openTips);
  await expect(tips(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(events(page)).toBeVisible();

  await press(page, words.shop);
  await expect(shop(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(events(page)).toBeVisible();

  // The second click arrives when the screen is already closed. It must not close another screen.
  await content(page)
    .getByRole('button', { name: words.back })
    .evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  await expect(chats(page)).toBeVisible();
});

test('a web page of another host cannot control the app, however it was opened', async ({
  page,
  service,
}) => {
  const address = `${service.address}/pages/messages`;

  async function expectNoBridge() {
    // Web pages that may not control the app have a header with a close button.
    await expect(close(page)).toBeVisible();
    await press(page, words.shop);
    await press(page, words.back);
    await press(page, words.openTips);
    await expect(events(page)).toBeVisible();
    await letTimePass(page, 300);
    await expect(page.locator('iframe')).toHaveCount(1);
    await expect(shop(page)).toBeHidden();
    await close(page).click();
    await expect(chats(page)).toBeVisible();
  }

  await openScreen(page, 'SorrelwickWebView', { url: elsewhere(address) });
  await expectNoBridge();

  const link = `vantle://sorrelwick-webview/${encodeURIComponent(elsewhere(address))}`;
  await followLink(page, link);
  await expectNoBridge();

  await openScreen(page, 'WebView', { url: address });
  await expectNoBridge();

  await openScreen(page, 'SorrelwickWebView', { url: address });
  await follow(page, words.otherSite);
  await expectNoBridge();
});

test('a frame of another host inside a page of the service cannot control the app', async ({
  page,
  service,
}) => {
  const address = `${service.address}/pages/messages`;
  await openScreen(page, 'SorrelwickWebView', { url: address });
  await expect(events(page)).toBeVisible();
  await content(page)
    .locator('body')
    .evaluate((body, src) => {
      body.prepend(Object.assign(document.createElement('iframe'), { src }));
    }, elsewhere(address));
  await content(page).frameLocator('iframe').getByRole('button', { name: words.back }).click();
  await letTimePass(page, 300);
  await expect(events(page)).toBeVisible();
});

test('the screen for offers opens pages of other hosts in the browser', async ({
  page,
  service,
}) => {
  const address = `${service.address}/pages/messages`;
  await openScreen(page, 'OfferWallWebView', { url: `${address}?u=demo` });
  await press(page, words.back);
  await expect(chats(page)).toBeVisible();
  const browser = page.waitForEvent('popup');
  await openScreen(page, 'OfferWallWebView', { url: elsewhere(address) });
  expect((await browser).url()).toBe(elsewhere(address));
  await expect(chats(page)).toBeVisible();
});

test('a web page that is covered by another screen cannot control the app', async ({
  page,
  service,
}) => {
  await openScreen(page, 'SorrelwickWebView', { url: `${service.address}/pages/messages` });
  await expect(events(page)).toBeVisible();
  await press(page, words.shop);
  await expect(shop(page)).toBeVisible();
  await content(page).getByText(words.back).dispatchEvent('click');
  await letTimePass(page, 300);
  await expect(shop(page)).toBeVisible();
});

test('a web page that could not be loaded can be loaded again', async ({ page, service }) => {
  await service.fault({ path: '/pages/', cut: 'before' });
  await openScreen(page, 'WebView', {
    url: `${service.address}/pages/creator-tips`,
    title: 'Tips',
  });
  await expect(page.getByText('No internet connection')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Tips' })).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  await expect(tips(page)).toBeVisible();
});

/**
 * Waits until the page has loaded, and presses the back key. Before that, the page would not pass
 * the key on to the app.
 */
async function pressBackKey(page: Page) {
  await page.frames().at(-1)?.waitForLoadState();
  await page.keyboard.press('Escape');
}

test('the back key goes back through the links of a web page, and then closes it', async ({
  page,
  service,
}) => {
  await openScreen(page, 'SorrelwickWebView', { url: `${service.address}/pages/messages` });
  await follow(page, words.readTips);
  await follow(page, words.kinds);
  await expect(pageHeading(page, words.kindsTitle)).toBeVisible();
  await pressBackKey(page);
  await expect(tips(page)).toBeVisible();
  await pressBackKey(page);
  await expect(events(page)).toBeVisible();
  await pressBackKey(page);
  await expect(chats(page)).toBeVisible();
});

test('addresses outside the web open nothing', async ({ page }) => {
  for (const url of ['javascript:alert(1)', 'file:///etc/passwd', '%00']) {
    await openScreen(page, 'WebView', { url });
    await expect(page.getByText('Couldn’t open this link')).toBeVisible();
    await expect(page.locator('iframe')).toHaveCount(0);
    await close(page).click();
  }
});
