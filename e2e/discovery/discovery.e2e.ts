import { chinese } from '../chinese';
import type { Service } from '../Service';
import { putFinger } from '../steps/putFinger';
import {
  expect,
  letTimePass,
  openScreen,
  type Page,
  retry,
  showApp,
  stopClock,
  test,
} from '../test';

const chip = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const card = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}`) });
const openHome = (page: Page) => page.getByRole('tab', { name: 'Home' }).click();
const searchField = (page: Page) => page.getByRole('searchbox');

const askedFor = async (service: Service, path: string) =>
  (await service.requests('GET', path)).map(({ query }) => query);

/**
 * Adds a character whose place in the lists is certain, whatever other characters the seeds
 * contain.
 */
const addCharacter = (service: Service, name: string, fields: object) =>
  service.putRecord('chatbots', name, {
    name,
    languageCode: 'en',
    scope: 'PUBLIC',
    createdAt: 1,
    ...fields,
  });

async function scroll(page: Page, down: number) {
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, down);
}

/** Scrolls down until a character is visible, as a person would. */
async function scrollTo(page: Page, name: string) {
  const isSeen = () => expect(card(page, name)).toBeInViewport({ timeout: 100 });
  await expect(async () => {
    await isSeen().catch(() => scroll(page, 600));
    await isSeen();
  }).toPass();
}

test('each filter of the home tab shows its own characters, beginning at the top', async ({
  page,
  service,
  signIn,
}) => {
  await addCharacter(service, 'Popular', { threadCount: 9_000_000, hashtagNames: ['fantasy'] });
  await addCharacter(service, 'Newcomer', { createdAt: Date.UTC(2101, 1) });
  await addCharacter(service, 'Forerunner', { createdAt: Date.UTC(2100, 1), isOriginal: true });
  await signIn();
  await openHome(page);
  await expect(card(page, 'Popular')).toBeVisible();

  await scrollTo(page, 'Harang');
  await chip(page, chinese.newest).click();
  await expect(card(page, 'Newcomer')).toBeInViewport();
  await service.clearRequests();
  await chip(page, chinese.others).click();
  await expect(chip(page, chinese.others)).toBeChecked();
  await expect(card(page, 'Newcomer')).toBeInViewport();
  expect(await askedFor(service, '/chatbots')).toEqual([]);

  await chip(page, chinese.original).click();
  await expect(card(page, 'Newcomer')).toBeHidden();
  await expect(card(page, 'Forerunner')).toBeVisible();
  // A usual click would scroll the row by itself.
  await chip(page, 'fantasy').dispatchEvent('click');
  await expect(chip(page, 'fantasy')).toBeInViewport({ ratio: 1 });
  await expect(card(page, 'Forerunner')).toBeHidden();
  await expect(card(page, 'Popular')).toBeVisible();
  const firstPages = (await askedFor(service, '/chatbots')).filter(({ from }) => !from);
  expect(firstPages).toEqual([
    { isOriginal: 'true', size: '20' },
    { hashtagName: 'fantasy', size: '20' },
  ]);
});

test('the home tab loads four lists, and no single character', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect.poll(() => askedFor(service, '/chatbots/popular')).toHaveLength(1);
  const before = await service.requests('GET', '/chatbots/');
  await openHome(page);
  await expect(card(page, 'Sorrel')).toBeVisible();
  await expect.poll(() => askedFor(service, '/chatbots/search')).toHaveLength(1);
  const later = (await service.requests('GET', '/chatbots/')).slice(before.length);
  expect(later.map(({ path }) => path)).toEqual(['/chatbots/search']);
  expect(await askedFor(service, '/hashtags')).toHaveLength(1);
  expect(await askedFor(service, '/content-blocks')).toHaveLength(1);
});

test('the grid loads to its end, keeps its place during a visit, and starts again when it is refreshed', async ({
  page,
  service,
  signIn,
}) => {
  for (const [id, threadCount] of Object.entries({
    sorrel: 900_000,
    vex: 123_456,
    bram: 10_000,
    corwin: 9_999,
    thistle: 1,
    zhiyuan: 0,
  })) {
    await service.patchRecord('chatbots', id, { threadCount });
  }
  await signIn();
  await openHome(page);
  // From 10,000 on, the app counts in the Chinese unit for ten thousand.
  await expect(card(page, 'VEX')).toContainText('12万+');
  await expect(card(page, 'Bram')).toContainText('1万+');
  await scrollTo(page, 'Sir Corwin');
  await expect(card(page, 'Sir Corwin')).toContainText('9999+');
  await scrollTo(page, 'Old Thistle');
  await expect(card(page, 'Old Thistle')).toContainText('1+');
  // Characters who speak English come first, then the others. Both groups begin with the characters
  // that most people talk with.
  await scrollTo(page, 'Old Zhiyuan');
  await expect(card(page, 'Old Zhiyuan')).not.toContainText('+');
  const all = await service.records<{ scope?: string; isHidden?: boolean }>('chatbots');
  const { length } = all.filter(({ scope, isHidden }) => scope === 'PUBLIC' && !isHidden);
  const pages = Array.from({ length: Math.ceil(length / 20) }, (_, page) => page * 20);
  expect(
    (await askedFor(service, '/chatbots/popular')).map(({ from = 0 }) => Number(from)),
  ).toEqual([...pages, length]);

  await card(page, 'Old Zhiyuan').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(card(page, 'Old Zhiyuan')).toBeInViewport();

  await service.clearRequests();
  await service.patchRecord('chatbots', 'thistle', { threadCount: 1_000_000 });
  await page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await expect.poll(() => askedFor(service, '/chatbots/popular')).toContainEqual({ size: '20' });
  await expect(async () => {
    await scroll(page, -3000);
    await expect(card(page, 'Old Thistle')).toContainText('100万+', { timeout: 100 });
  }).toPass();
});

test('if characters could not be loaded, a retry loads them, both the first ones and those further down', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ path: '/chatbots/popular', status: 403 });
  await signIn();
  // The app loads this list in advance. If it did so after the fault is cleared, the characters
  // would appear without a press.
  await expect.poll(() => askedFor(service, '/chatbots/popular')).not.toHaveLength(0);
  await openHome(page);
  await expect(page.getByRole('alert')).toHaveText('Couldn’t load this');
  await service.clearFaults();
  await retry(page).click();
  await expect(card(page, 'Sorrel')).toBeVisible();

  await service.fault({ path: '/chatbots/popular', status: 403 });
  await expect(async () => {
    await scroll(page, 2000);
    await expect(retry(page)).toBeVisible({ timeout: 100 });
  }).toPass();
  await service.clearFaults();
  await retry(page).click();
  await scrollTo(page, 'Machine No. 9');
});

test('the filters stay when they could not be loaded again', async ({ page, service, signIn }) => {
  await addCharacter(service, 'Popular', { threadCount: 9_000_000, hashtagNames: ['fantasy'] });
  await page.clock.install();
  await signIn();
  // The app loads the home tab in advance, and has to do this before the clock jumps.
  await expect.poll(() => askedFor(service, '/hashtags')).toHaveLength(1);
  await openHome(page);
  await expect(chip(page, 'fantasy')).toBeVisible();

  await service.fault({ path: '/hashtags', status: 403 });
  await page.clock.fastForward(60_000);
  await showApp(page, 'hidden');
  await showApp(page, 'visible');
  // There may be one request more: the app also loads the filters again when a change gets its
  // answer.
  await expect
    .poll(async () => (await askedFor(service, '/hashtags')).length)
    .toBeGreaterThanOrEqual(2);
  await page.clock.runFor(1000);
  await chip(page, 'fantasy').click();
  await expect(card(page, 'Popular')).toBeVisible();
});

test('a search waits for a pause in typing, and ignores a late answer to an older search', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotSelect');
  await expect(card(page, 'VEX')).toBeVisible();
  await service.clearRequests();

  // Only the page's clock measures the time between two letters. A slow machine would pause, too.
  await searchField(page).focus();
  await stopClock(page);
  for (const letter of 'painting') {
    await page.keyboard.press(letter);
    await page.clock.runFor(50);
  }
  await page.clock.resume();
  await expect(card(page, 'VEX')).toBeHidden();
  await expect(card(page, 'Finch')).toBeVisible();
  const [first, ...later] = await askedFor(service, '/chatbots/search');
  expect(first).toEqual({ query: 'painting', languageCode: 'en', size: '10' });
  expect(later.filter(({ from }) => from === undefined)).toEqual([]);
  // No row may load its character by itself. Only lists are allowed, since the home tab may still
  // be loading.
  const asked = (await service.requests('GET', '/chatbots/')).map(({ path }) => path);
  expect(asked.filter((path) => !/\/(search|popular)$/.test(path))).toEqual([]);

  await service.fault({ path: '/chatbots/search', times: 1, delayMs: 60_000 });
  await searchField(page).fill('coffee');
  await expect
    .poll(() => askedFor(service, '/chatbots/search'))
    .toContainEqual(expect.objectContaining({ query: 'coffee' }));
  await searchField(page).fill('dragon');
  await expect(card(page, 'Bram')).toBeVisible();
  await service.clearFaults();
  await letTimePass(page, 500);
  await expect(card(page, 'Bram')).toBeVisible();
  await expect(card(page, 'VEX')).toBeHidden();

  // A text of spaces alone is no search, so the list shows all characters again.
  await searchField(page).fill('   ');
  await expect(card(page, 'VEX')).toBeVisible();
});

test('a finger that scrolls the list below the search field closes the keyboard', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotSelect');
  await expect(card(page, 'VEX')).toBeVisible();
  await searchField(page).click();
  await expect(searchField(page)).toBeFocused();
  const finger = await putFinger(page, 200, 600);
  await finger.move({ down: -200 });
  await finger.lift();
  await expect(searchField(page)).not.toBeFocused();
});

test('if one of the two lists of characters fails, the other one is shown, and a retry loads the rest', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'OriginalChatbotSelect');
  await scrollTo(page, 'Mabel');
  await page.keyboard.press('Escape');

  await service.fault({ path: '/chatbots/search', status: 403 });
  await openScreen(page, 'ChatbotSelect');
  await expect(async () => {
    await scroll(page, 2000);
    await expect(retry(page)).toBeInViewport({ timeout: 100 });
  }).toPass();
  await service.clearFaults();
  await retry(page).click();
  await scrollTo(page, 'Finch');
});

test('people can search for a hashtag with its # sign', async ({ page, service, signIn }) => {
  await signIn();
  await openScreen(page, 'ChatbotSelect');
  // Without a search, the list shows both VEX and Bram.
  await expect(card(page, 'VEX')).toBeVisible();
  await service.clearRequests();
  await searchField(page).fill('#cosy');
  await expect(card(page, 'VEX')).toHaveCount(0);
  await expect(card(page, 'Bram')).toBeVisible();
  const asked = (await service.requests('GET', '/chatbots/search')).filter(
    ({ query }) => query.query,
  );
  expect(new Set(asked.map(({ query }) => query.query))).toEqual(new Set(['cosy']));
});

test('a search without results offers to create a character, and a search that fails says so', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotSelect');
  await service.fault({ path: '/chatbots/search', status: 403 });
  await searchField(page).fill('star');
  await expect(page.getByRole('alert')).toContainText('Something went wrong.');
  await service.clearFaults();
  await searchField(page).fill('Nobody is called so');
  await expect(page.getByText('No characters found')).toBeVisible();
  await expect(page.getByRole('status')).toHaveText('Results: 0');
  await page.getByRole('button', { name: 'Create character' }).click();
  await expect(page.getByRole('heading', { name: 'Character basics' })).toBeVisible();
});

test(
  'original characters come first, each character appears once, and blocked ones never appear',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    // Twelve characters match the word. The original one is on the second page of the answers.
    for (let index = 1; index <= 12; index += 1) {
      await service.putRecord('chatbots', `star${index}`, {
        name: `Star ${index}`,
        languageCode: 'en',
        scope: 'PUBLIC',
        createdAt: Date.UTC(2030, 1, index),
        isOriginal: index === 1,
      });
    }
    const block = { targetType: 'Chatbot', targetId: 'star12', reason: 'BLOCK', createdAt: 1 };
    const id = 'demo_Chatbot_star12';
    await service.putRecord('content-blocks', id, { ...block, id, reporterId: 'demo' });

    await signIn();
    await openHome(page);
    await chip(page, chinese.newest).click();
    await expect(card(page, 'Star 11')).toBeVisible();
    await expect(card(page, 'Star 12')).toBeHidden();

    await openScreen(page, 'ChatbotSelect');
    await expect(card(page, 'Star 1\\b')).toHaveCount(1);
    await searchField(page).fill('star');
    const names = page.getByRole('button', { name: /^Star \d/ });
    await expect(names).toHaveCount(11);
    await expect(names.first()).toHaveAccessibleName(/^Star 1\b/);
    await expect(card(page, 'Star 12')).toBeHidden();
  },
);

test('a foreign character has a translated name, and shows its original name on request', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'dohyun' });
  const name = page.getByRole('heading', { name: /^(강도현|Dohyun Kang)$/ });
  await expect(name).toHaveText('Dohyun Kang');
  await page.getByRole('button', { name: 'See original' }).click();
  await expect(name).toHaveText('강도현');
});

test('the minor mode locks the home tab and the search, until it is switched off', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('users', 'demo', { restrictedMode: true });
  await signIn();
  await openHome(page);
  const locked = page.getByRole('heading', { name: chinese.minorModeIsOn });
  await expect(locked).toBeVisible();
  await openScreen(page, 'ChatbotSelect');
  await page.getByRole('button', { name: chinese.understood }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(locked).toBeVisible();

  await service.patchRecord('users', 'demo', { restrictedMode: false });
  await expect(card(page, 'Sorrel')).toBeVisible();
});
