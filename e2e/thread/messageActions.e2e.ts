import {
  bubble,
  chooseFor,
  composer,
  messages,
  messageSaying,
  messagesIn,
  openRoom,
  send,
  roomTools,
} from '../steps/room';
import { tapTwice } from '../steps/tapTwice';
import {
  back,
  button,
  cancel,
  confirm,
  done,
  expect,
  followLink,
  letDialogSettle,
  type Page,
  remove,
  retry,
  test,
} from '../test';

const modeButton = (page: Page) => page.getByRole('button', { name: /^Choose a chat mode/ });
const modeDialog = (page: Page) => page.getByRole('dialog', { name: 'Choose a chat mode' });

test('a room without a mode asks for one only once, and a mode that could not be saved is not shown', async ({
  page,
  service,
  signIn,
}) => {
  // This mode is free at the moment, and usually costs 5.
  await service.patchRecord('chat-modes', 'STANDARD', { promotionPrice: 0 });
  await openRoom({ page, service, signIn }, 'room-rowan');
  await expect(modeDialog(page).getByRole('radio', { name: 'Standard Featured 0 ' })).toBeChecked();
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await expect(modeDialog(page)).toBeHidden();
  await roomTools(page).click();
  await page.getByRole('button', { name: 'Capture' }).click();
  await back(page).click();
  await expect(composer(page)).toBeVisible();
  await expect(modeDialog(page)).toBeHidden();
  // Without a mode, a message costs nothing.
  await send(page, 'Hello?');
  await expect
    .poll(() => messageSaying(service, 'room-rowan', 'Hello?'))
    .toMatchObject({ modelType: 'LITE' });

  await modeButton(page).click();
  await modeDialog(page)
    .getByRole('radio', { name: /Classic/ })
    .click();
  await expect(done(modeDialog(page))).toBeDisabled();
  // This mode usually costs 12.
  await modeDialog(page).getByRole('radio', { name: 'Saga Featured 8 ' }).click();
  await service.fault({
    method: 'PUT',
    path: '/chatbot-threads/room-rowan',
    times: 1,
    status: 403,
  });
  await done(modeDialog(page)).click();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t save this. Please try again.');
  await expect(modeButton(page)).toHaveText('None selected');

  await done(modeDialog(page)).click();
  await expect(modeDialog(page)).toBeHidden();
  await expect(modeButton(page)).toHaveText('Saga');
  const { threadSettings } = await service.record('chatbot-threads', 'room-rowan');
  expect(threadSettings).toEqual({ modeId: 'SAGA' });
});

test('if the modes could not be loaded, a retry loads them', async ({ page, service, signIn }) => {
  await service.fault({ path: '/chat-modes/all', times: 1, status: 400 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await modeButton(page).click();
  await retry(modeDialog(page)).click();
  await expect(modeDialog(page).getByRole('radio')).toHaveCount(5);
});

test('people copy, like and bookmark a reply', async ({ page, service, signIn, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = 'you did bring your purse?';

  // On a busy machine, the toast may be gone again before the click returns.
  await Promise.all([
    expect(page.getByText('Message copied')).toBeVisible(),
    chooseFor(page, words, 'Copy message'),
  ]);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(words);

  const heart = messages(page).filter({ hasText: words }).getByRole('img', { name: 'Liked' });
  await expect(heart).toBeHidden();
  await tapTwice(bubble(page, words));
  await expect(heart).toBeVisible();
  await tapTwice(bubble(page, words));
  await expect(heart).toBeHidden();

  await chooseFor(page, words, 'Bookmark');
  await expect
    .poll(async () => (await messageSaying(service, 'room-miho', words))?.bookmarkedAt)
    .toBeGreaterThan(0);
  await chooseFor(page, words, 'Remove bookmark');
  await expect
    .poll(async () => (await messageSaying(service, 'room-miho', words))?.bookmarkedAt)
    .toBeNull();
});

test('a bookmark or a like that could not be saved disappears again, and the app says so', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = 'you did bring your purse?';
  const told = page.getByRole('alert').filter({ hasText: 'Please try again in a moment' });
  await service.fault({
    method: 'PUT',
    path: '/chatbot-messages',
    status: 400,
    message: 'BAD_REQUEST',
  });

  await chooseFor(page, words, 'Bookmark');
  await expect(told).toBeVisible();
  await expect(told).toBeHidden();
  await tapTwice(bubble(page, words));
  await expect(told).toBeVisible();
  await expect(
    messages(page).filter({ hasText: words }).getByRole('img', { name: 'Liked' }),
  ).toBeHidden();
});

test('of two quick changes on a slow line, the newer one wins', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = 'you did bring your purse?';
  await service.fault({ method: 'PUT', path: '/chatbot-messages', times: 1, delayMs: 60_000 });
  await chooseFor(page, words, 'Bookmark');
  await chooseFor(page, words, 'Remove bookmark');
  await service.clearFaults();
  const changes = async () => service.requests('PUT', '/chatbot-messages');
  await expect.poll(async () => (await changes()).map(({ status }) => status)).toEqual([200, 200]);
  expect((await messageSaying(service, 'room-miho', words))?.bookmarkedAt).toBeNull();
});

test('people delete a situation directly, and several selected messages together', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-bel');
  const reply = await messageSaying(service, 'room-bel', 'Shall I warm');
  await service.putRecord('chatbot-messages', 'rain', {
    ...reply,
    id: 'rain',
    type: 'environment',
    message: 'It rains.',
    createdAt: Date.now(),
  });
  await chooseFor(page, 'It rains.', 'Edit message');
  await page.getByRole('dialog').getByRole('textbox').fill('It snows.');
  await button(page.getByRole('dialog'), 'Change situation').click();
  await expect.poll(() => messageSaying(service, 'room-bel', 'It snows.')).toBeTruthy();
  await chooseFor(page, 'It snows.', 'Delete message');
  await expect(page.getByText('Situation script deleted')).toBeVisible();
  await expect(page.getByText('It snows.').locator('visible=true')).toHaveCount(0);
  const before = await messagesIn(service, 'room-bel');

  // The person selects a message, but goes back. It must not be deleted with the next selection.
  await chooseFor(page, 'Thank you, demon king', 'Delete message');
  await page.getByRole('checkbox').last().click();
  await back(page).click();
  await chooseFor(page, 'Thank you, demon king', 'Delete message');
  await page.getByRole('checkbox', { name: /Thank you, demon king/ }).click();
  await page.getByRole('checkbox', { name: /When will you conquer/ }).click();
  // A second tap on a message deselects only this one.
  const another = page.getByRole('checkbox').last();
  await another.click();
  await expect(page.getByRole('button', { name: 'Deselect (3)' })).toBeVisible();
  await another.click();
  await expect(page.getByRole('button', { name: 'Deselect (2)' })).toBeVisible();
  await remove(page).click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByText('Deleted')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  const after = await messagesIn(service, 'room-bel');
  const kept = new Set(after.map(({ id }) => id));
  expect(before.filter(({ id }) => !kept.has(id)).map(({ message }) => message)).toEqual([
    'Thank you, demon king',
    'When will you conquer the world again?',
  ]);
});

test(
  'a picture without text appears in the open room, and people can select it',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await openRoom({ page, service, signIn }, 'room-miho');
    await service.putRecord('chatbot-messages', 'picture', {
      chatbotThreadId: 'room-miho',
      type: 'assistant',
      status: 'COMPLETED',
      imageUrl: `${service.address}/static/images/creator.png`,
      createdAt: Date.now(),
    });
    await expect(messages(page).last().getByRole('img', { name: 'Photo' })).toBeVisible();
    await chooseFor(page, 'I shall go and ask what it buys.', 'Delete message');
    await page.getByRole('checkbox').last().click();
    await expect(page.getByRole('button', { name: 'Deselect (1)' })).toBeVisible();
  },
);

test('a message that is still being sent cannot be selected for deletion', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await service.fault({ method: 'POST', path: '/chatbot-messages', cut: 'before' });
  await send(page, 'Still on its way');
  await chooseFor(page, 'I shall go and ask what it buys.', 'Delete message');
  await expect(page.getByRole('checkbox', { name: 'Still on its way' })).toBeDisabled();
  await expect(page.getByRole('checkbox', { name: /go and ask what it buys/ })).toBeEnabled();
});

test('the menu of a message fits into a low window, and a tap beside it closes it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  // The window of an app is this low when two apps share the screen of a phone.
  await page.setViewportSize({ width: 390, height: 420 });
  await messages(page).last().click({ button: 'right' });
  const options = page.getByRole('dialog', { name: 'Message menu' }).getByRole('button');
  await letDialogSettle(page);
  await expect(options.first()).toBeInViewport({ ratio: 1 });
  await options.last().scrollIntoViewIfNeeded();
  await expect(options.last()).toBeInViewport({ ratio: 1 });
  const { y = 0 } = (await options.last().boundingBox()) ?? {};
  await page.mouse.click(10, y);
  await expect(options).toHaveCount(0);
});

test('a double tap on the back arrow ends the selection of messages, but does not leave the room', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await chooseFor(page, 'I shall go and ask what it buys.', 'Delete message');
  await tapTwice(back(page), () => expect(roomTools(page)).toBeVisible());
  await expect(roomTools(page)).toBeVisible();
});

test('a double tap opens the tools of a room, but presses none of them', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const tools = page.getByRole('toolbar');
  await tapTwice(roomTools(page), () => expect(tools).toBeVisible());
  await expect(tools).toBeVisible();
});

test('a link to another room ends the selection of messages', async ({ page, service, signIn }) => {
  await openRoom({ page, service, signIn }, 'room-bel');
  await chooseFor(page, 'Thank you, demon king', 'Delete message');
  await expect(page.getByRole('checkbox').first()).toBeVisible();
  await followLink(page, 'vantle://chatbot/room-dohyun');
  await expect(composer(page)).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
});

test('people rate a reply as bad and give reasons, can repeat this after a failure, and are asked only once', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = 'I shall go and ask what it buys.';
  await chooseFor(page, words, 'Not great');
  await page.getByRole('button', { name: 'Tell us why' }).click();
  await page.getByRole('checkbox', { name: 'Grammar' }).click();
  await page.getByRole('checkbox', { name: 'Length' }).click();
  await button(page, 'Add details').click();
  await page.getByRole('textbox', { name: 'Add details' }).fill('Too formal');
  await service.fault({ method: 'PUT', path: '/content-feedbacks', times: 1, status: 400 });
  await confirm(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await confirm(page).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const rated = await messageSaying(service, 'room-miho', words);
  expect(await service.record('content-feedbacks', rated?.id ?? '')).toMatchObject({
    type: 'down',
    reason: 'Too formal',
    selectedReasons: ['grammar', 'length'],
  });
  await page.getByRole('button', { name: 'Not great' }).click();
  const menu = page.getByRole('dialog', { name: 'Message menu' });
  await expect(menu.getByRole('button', { name: 'Copy message' })).toBeVisible();
  await expect(menu.getByRole('button', { name: 'Not great' })).toHaveCount(0);
});

test('a rating of an unknown kind is neither shown nor replaced', async ({
  page,
  service,
  signIn,
}) => {
  const words = 'I shall go and ask what it buys.';
  const newest = await messageSaying(service, 'room-miho', words);
  await service.putRecord('content-feedbacks', newest?.id ?? '', { userId: 'demo', type: 'wow' });
  await openRoom({ page, service, signIn }, 'room-miho');
  await expect
    .poll(async () => (await service.requests('GET', '/content-feedbacks')).at(-1)?.status)
    .toBe(200);
  await bubble(page, words).click({ button: 'right' });
  const menu = page.getByRole('dialog', { name: 'Message menu' });
  await expect(menu.getByRole('button', { name: 'Copy message' })).toBeVisible();
  await expect(page.getByRole('button', { name: /^(Great|So-so|Not great)$/ })).toHaveCount(0);
});

test('the smileys below a reply wait until the app knows whether people have rated it', async ({
  page,
  service,
  signIn,
}) => {
  const newest = await messageSaying(service, 'room-miho', 'I shall go and ask what it buys.');
  await service.putRecord('content-feedbacks', newest?.id ?? '', { userId: 'demo', type: 'down' });
  await service.fault({ method: 'GET', path: '/content-feedbacks', delayMs: 60_000 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await expect.poll(() => service.requests('GET', '/content-feedbacks')).not.toHaveLength(0);
  const ratings = page.getByRole('button', { name: /^(Great|So-so|Not great)$/ });
  await expect(ratings).toHaveCount(0);
  await service.clearFaults();
  await expect(ratings).toHaveText(['😡']);
});

test('people can rate a reply although the app cannot find out whether it has a rating', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ method: 'GET', path: '/content-feedbacks', status: 500 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await page.getByRole('button', { name: 'Great', exact: true }).click();
  const menu = page.getByRole('dialog', { name: 'Message menu' });
  await menu.getByRole('button', { name: 'Great', exact: true }).click();
  await expect.poll(() => service.requests('POST', '/content-feedbacks')).toHaveLength(1);
});

test('at night, the app asks before it stops a slow reply', async ({ page, service, signIn }) => {
  await page.clock.install({ time: new Date('2026-12-23T22:00:00+08:00') });
  await service.configure({ now: Date.parse('2026-12-23T22:00:00+08:00') });
  await service.replies({ mode: 'hold' });
  await openRoom({ page, service, signIn }, 'room-guyan');
  await send(page, 'It is a long night');

  const stop = page.getByRole('button', { name: 'Stop reply' });
  await stop.click();
  await cancel(page.getByRole('dialog')).click();
  await expect(stop).toBeEnabled();
  expect(await service.requests('PUT', '/chatbot-messages')).toEqual([]);

  await stop.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Stop' }).click();
  await expect(stop).toBeHidden();
  await expect(composer(page)).toBeEditable();
});

test(
  'without enough jam the app says so and offers the shop, and the text is back in its field',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await service.putRecord('user-points', 'demo', { amount: 1 });
    await openRoom({ page, service, signIn }, 'room-miho');
    await send(page, 'One dumpling, please');
    await expect(page.getByRole('alert')).toContainText('You don’t have enough jam');
    await expect(composer(page)).toHaveValue('One dumpling, please');

    await page.getByRole('alert').getByRole('button', { name: 'Buy' }).click();
    await expect(page.getByRole('tab', { name: 'Buy' })).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(composer(page)).toHaveValue('One dumpling, please');
  },
);
