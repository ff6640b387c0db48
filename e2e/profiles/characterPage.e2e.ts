import type { Service } from '../Service';
import { roomTools } from '../steps/room';
import { scrollerOf } from '../steps/scrollerOf';
import {
  back,
  confirm,
  expect,
  heading,
  letDialogSettle,
  letTimePass,
  menu,
  openScreen,
  type Page,
  retry,
  startChat,
  test,
} from '../test';

const personaChoice = (page: Page) => page.getByRole('dialog', { name: 'Chat profile' });
const codeQuestion = (page: Page) => page.getByRole('dialog', { name: 'Enter chat room code' });

const meet = (page: Page, chatbotId: string) =>
  openScreen(page, 'ChatbotSocialProfile', { chatbotId });

/** Opens the next character after a room was open. The restart closes that room. */
async function meetNext(page: Page, chatbotId: string) {
  await page.reload();
  await meet(page, chatbotId);
}

async function startAsMyself(page: Page) {
  await startChat(page).click();
  await startChat(personaChoice(page)).click();
}

async function enterCode(page: Page, code: string) {
  await codeQuestion(page).getByRole('textbox').fill(code);
  await confirm(codeQuestion(page)).click();
}

async function choose(page: Page, item: string) {
  await menu(page).click();
  await page.getByRole('dialog').getByRole('button', { name: item }).click();
}

const putThread = (service: Service, id: string, chatbotId: string) =>
  service.putRecord('chatbot-threads', id, {
    id,
    chatbotId,
    userId: 'newcomer',
    messageCount: 1,
    lastMessage: { id: `${id}-1`, text: `in ${id}`, createdAt: Date.now() },
  });

test('the page of a character from a list opens at once, before its requests are answered', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await page.getByRole('tab', { name: 'Home' }).click();
  const card = page.getByRole('button', { name: /^Sorrel/ });
  await card.waitFor();
  // From now on no request gets an answer. The page must open without one.
  await service.fault({ delayMs: 60_000 });
  await card.click();
  await expect(heading(page, 'Sorrel')).toBeVisible();
  await startChat(page).click();
  await service.clearFaults();
  await expect(personaChoice(page)).toBeVisible();
});

test('the whole page of a character needs at most six requests', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  // The app loads these in advance.
  await expect
    .poll(async () => (await service.requests('GET')).map(({ path }) => path))
    .toEqual(expect.arrayContaining(['/content-blocks', '/user-multi-profiles']));
  await service.clearRequests();
  // No list that the app has loaded contains this character, so the page has to load everything.
  await meet(page, 'thistle');
  await expect(page.getByText(/^by\. /)).toBeVisible();
  await expect(page.getByText('#comedy', { exact: true })).toBeVisible();
  for (const tab of ['Opening scene', 'Backstory']) {
    await page.getByRole('tab', { name: tab }).click();
  }
  await expect(heading(page, 'Old Thistle’s backstory')).toBeVisible();
  await startChat(page).click();
  await expect(personaChoice(page)).toBeVisible();

  const asked = (await service.requests())
    .map(({ method, path }) => `${method} ${path}`)
    .filter((request) => !request.includes('/static/'));
  // This request belongs to the dialog that asks for a persona. All requests of the page come
  // before it.
  const ofPage = asked.slice(0, asked.indexOf('GET /user-multi-profiles'));
  expect(ofPage).toContain('GET /chatbots/thistle');
  expect(ofPage.length).toBeLessThanOrEqual(6);
});

test('a long opening scene can be read to its end, and the page scrolls past it', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('chatbots', 'miho', {
    initSituation: 'Rain falls. '.repeat(300),
    greetingMessage: 'Your first time here, {nickname}?',
  });
  await signIn('newcomer');
  await meet(page, 'miho');
  await page.getByRole('tab', { name: 'Opening scene' }).click();
  await page.mouse.move(200, 650);
  const isReached = (text: string, step: number) =>
    expect(async () => {
      await page.mouse.wheel(0, step);
      await expect(page.getByText(text, { exact: true })).toBeInViewport({ timeout: 100 });
    }).toPass();
  await isReached('Your first time here, Daisy?', 400);
  await isReached('by. Robin', -400);
});

test('the shade on the picture of a character stays as it is while another screen covers it', async ({
  page,
  signIn,
}) => {
  await signIn('newcomer');
  await meet(page, 'miho');
  await expect(menu(page)).toBeVisible();
  const shown = await page.getByRole('main').elementHandle();
  const gradients = () =>
    page.evaluate(
      (main) =>
        [...(main?.querySelectorAll('*') ?? [])]
          .map((element) => getComputedStyle(element).backgroundImage)
          .filter((image) => image.includes('gradient')),
      shown,
    );
  const before = await gradients();
  expect(before).not.toEqual([]);

  await startAsMyself(page);
  await expect(roomTools(page)).toBeVisible();
  await letTimePass(page, 300);
  expect(await gradients()).toEqual(before);
});

test('a badge explains itself, and a voice plays to its end', async ({ page, signIn }) => {
  await signIn('newcomer');
  await meet(page, 'vex');
  await expect(heading(page, 'VEX')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(back(page)).toBeFocused();
  await page.getByRole('button', { name: 'Original character' }).click();
  await expect(page.getByRole('dialog')).toContainText('For official characters');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Play' }).click();
  await expect(page.getByRole('button', { name: 'Stop' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Play' })).toBeVisible();
});

test('the app asks for the current chat code of a character, and for none if the code was removed', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await meet(page, 'rowan');
  await service.patchRecord('chatbots', 'rowan', { chattingCode: '7777' });
  await startAsMyself(page);
  await enterCode(page, '7777');
  await expect(roomTools(page)).toBeVisible();

  await service.patchRecord('chatbots', 'miho', { chattingCode: '1234' });
  await meetNext(page, 'miho');
  await expect(startChat(page)).toBeVisible();
  await service.patchRecord('chatbots', 'miho', { chattingCode: '' });
  await startAsMyself(page);
  await expect(roomTools(page)).toBeVisible();
});

test('people need no code for their own characters, and can also chat with their private ones', async ({
  page,
  service,
  signIn,
}) => {
  for (const [id, fields] of Object.entries({
    secret: { scope: 'PRIVATE' },
    locked: { scope: 'PUBLIC', chattingCode: '1234' },
  })) {
    await service.putRecord('chatbots', id, { id, uid: 'newcomer', name: id, ...fields });
  }
  await signIn('newcomer');
  await meet(page, 'secret');
  await startAsMyself(page);
  await expect(roomTools(page)).toBeVisible();
  await meetNext(page, 'locked');
  await startAsMyself(page);
  await expect(roomTools(page)).toBeVisible();
  expect(await service.requests('POST', '/chatbot-threads')).toHaveLength(2);
});

test(
  "the page of a deleted character leads to the person's old chats, if there are any",
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await putThread(service, 'only', 'miho');
    await putThread(service, 'first', 'seoyun');
    await putThread(service, 'second', 'seoyun');
    await signIn('newcomer');
    await page.getByText('in only').waitFor();
    await service.deleteRecord('chatbots', 'miho');
    await service.patchRecord('chatbots', 'seoyun', { scope: 'PRIVATE' });
    await service.patchRecord('chatbots', 'bel', { scope: 'PRIVATE' });

    // The app knows this character from the chat list.
    await meet(page, 'seoyun');
    await expect(heading(page, 'Deleted character')).toBeVisible();
    await startChat(page).click();
    await expect(page.getByText(/^in /).filter({ visible: true })).toHaveCount(2);

    await meetNext(page, 'bel');
    await expect(heading(page, 'Deleted character')).toBeVisible();
    await expect(menu(page)).toBeHidden();
    await expect(startChat(page)).toHaveCount(0);

    await meetNext(page, 'miho');
    await expect(heading(page, 'Deleted character')).toBeVisible();
    await startChat(page).click();
    await expect(
      page.getByText('This character has been deleted, so the chat can only be read.'),
    ).toBeVisible();

    // This character is public again, so the app has to load it once more.
    await service.patchRecord('chatbots', 'bel', { scope: 'PUBLIC' });
    await meetNext(page, 'bel');
    await startAsMyself(page);
    await expect(roomTools(page)).toBeVisible();
  },
);

test('on a slow line, creators are not asked to block or report their own character', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('chatbots', 'seoyun', { uid: 'newcomer', scope: 'PRIVATE' });
  await signIn('newcomer');
  await service.fault({ method: 'GET', path: '/chatbots/seoyun', delayMs: 60_000 });
  await meet(page, 'seoyun');
  await expect(startChat(page)).toBeVisible();
  await expect(menu(page)).toBeHidden();
  await service.clearFaults();
  await menu(page).click();
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['Edit', 'Cancel']);
});

test('people can press "Chat" before the character is loaded, and again after the service has failed', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await service.fault({ method: 'GET', path: '/chatbots/miho', delayMs: 60_000 });
  await meet(page, 'miho');
  await startChat(page).click();
  await service.clearFaults();
  await startChat(personaChoice(page)).click();
  await expect(roomTools(page)).toBeVisible();

  // None of the lists that the app has loaded contains this character.
  await service.patchRecord('chatbots', 'seoyun', { uid: 'newcomer', scope: 'PRIVATE' });
  await service.fault({ method: 'GET', path: '/chatbots/seoyun', status: 500 });
  await meetNext(page, 'seoyun');
  await expect(retry(page)).toBeVisible({ timeout: 10_000 });
  await service.clearFaults();
  await retry(page).click();
  await service.fault({ method: 'POST', path: '/chatbot-threads', status: 503, times: 1 });
  await startAsMyself(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await startAsMyself(page);
  await expect(roomTools(page)).toBeVisible();
});

for (const { reason, words, sent } of [
  { reason: 'Stolen character photo', sent: 'Stolen character photo' },
  { reason: 'Other', words: 'I drew this', sent: 'I drew this' },
]) {
  test(`a character that is reported for "${reason}" is blocked, and disappears from the home tab`, async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    await page.getByRole('tab', { name: 'Home' }).click();
    const card = page.getByRole('button', { name: /^Sorrel/ });
    await card.click();
    await choose(page, 'Report');
    const dialog = page.getByRole('dialog', { name: 'Report character' });
    await dialog.getByRole('radio', { name: reason }).click();
    if (words) await dialog.getByRole('textbox').fill(words);
    await dialog.getByRole('button', { name: 'Report' }).click();
    await expect(page.getByText('Thanks for your report.')).toBeVisible();
    await expect(heading(page, 'You’ve blocked this character')).toBeVisible();
    const [report] = await service.requests('POST', '/content-reports');
    expect(report?.body).toEqual({ targetType: 'Chatbot', targetId: 'sorrel', reason: sent });
    await back(page).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    await expect(card).toHaveCount(0);
  });
}

test('a refused report keeps its text and blocks nothing, and people can undo a block', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await service.fault({
    method: 'POST',
    path: '/content-',
    status: 400,
    message: 'BAD_REQUEST',
    times: 2,
  });
  await meet(page, 'miho');
  await choose(page, 'Report');
  const dialog = page.getByRole('dialog', { name: 'Report character' });
  await dialog.getByRole('radio', { name: 'Other' }).click();
  await dialog.getByRole('textbox').fill('I drew this');
  await dialog.getByRole('button', { name: 'Report' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(dialog.getByRole('textbox')).toHaveValue('I drew this');
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  expect(await service.requests('POST', '/content-blocks')).toEqual([]);

  // The service refuses the first attempt, and accepts the second one.
  for (const isBlocked of [false, true]) {
    await choose(page, 'Block character');
    await page
      .getByRole('dialog', { name: 'Block character' })
      .getByRole('button', { name: 'Block character' })
      .click();
    if (isBlocked) await expect(heading(page, 'You’ve blocked this character')).toBeVisible();
    else await expect(page.getByRole('alert')).toBeVisible();
  }
  await page.getByRole('button', { name: 'Unblock' }).click();
  await startAsMyself(page);
  await expect(roomTools(page)).toBeVisible();
});

test('after a phone is folded, the back arrow of a scrolled page is still visible', async ({
  page,
  signIn,
}) => {
  await page.setViewportSize({ width: 430, height: 700 });
  await signIn('newcomer');
  await meet(page, 'miho');
  const backstory = page.getByText('Miho’s backstory');
  // Before this text is there, the page is too short to scroll.
  await expect(backstory).toBeVisible();
  const arrowColor = () => back(page).locator('path').first().getAttribute('stroke');
  const overPicture = await arrowColor();
  const scroller = await scrollerOf(backstory);
  await scroller.evaluate((each) => each.scrollBy(0, 290));
  // When the scrolling ends, the page reads its position once more. If that happened after the
  // fold, it would hide the fault that this scenario looks for.
  await letTimePass(page, 500);
  expect(await arrowColor()).toBe(overPicture);
  await page.setViewportSize({ width: 320, height: 700 });
  await expect.poll(arrowColor).not.toBe(overPicture);
});
