import type { Service } from '../Service';
import {
  composer,
  enterRoom,
  messages,
  openRoom,
  roomTools,
  send,
  type Visitor,
} from '../steps/room';
import {
  back,
  expect,
  letTimePass,
  openScreen,
  type Page,
  sendButton,
  showApp,
  stopClock,
  test,
} from '../test';

const ROOM = 'room-miho';

/**
 * The time from the last message to the moment up to which the room counts as read, in
 * milliseconds. It is negative while the last message is unread.
 */
async function readBeyondEnd(service: Service) {
  const { lastReadAt, lastMessage } = await service.record<{
    lastReadAt: number;
    lastMessage: { createdAt: number };
  }>('chatbot-threads', ROOM);
  return lastReadAt - lastMessage.createdAt;
}

test('a room counts as read when people close the app in it, also on a phone whose clock is behind', async ({
  page,
  service,
  signIn,
}) => {
  await service.configure({ now: Date.now() + 20_000 });
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ delayMs: 0, text: 'I am here' });
  await send(page, 'Where are you?');
  await expect(messages(page).filter({ hasText: 'I am here' })).toHaveCount(1);
  await showApp(page, 'hidden');
  await expect.poll(() => readBeyondEnd(service)).toBeGreaterThanOrEqual(0);
});

test('a reply that arrives while the shop covers its room stays unread', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ mode: 'hold' });
  await send(page, 'Where are you?');
  await expect(page.getByRole('button', { name: 'Stop reply' })).toBeVisible();
  await openScreen(page, 'IAP');
  await expect(composer(page)).toBeHidden();
  await service.clearRequests();
  await service.nextReply('I am here');
  // This request shows that the room has received the reply.
  await expect.poll(() => service.requests('GET', `/chatbot-threads/${ROOM}`)).toHaveLength(1);
  await showApp(page, 'hidden');
  await expect.poll(() => service.requests('PUT', `/chatbot-threads/${ROOM}`)).toHaveLength(1);
  expect(await readBeyondEnd(service)).toBeLessThan(0);
});

test('a short look at another app makes the room load its newest messages once, and the list of chats at most once', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await expect.poll(() => service.requests('PUT', `/chatbot-threads/${ROOM}`)).toHaveLength(1);
  await letTimePass(page, 500);
  await service.clearRequests();
  await showApp(page, 'hidden');
  await expect.poll(() => service.requests('PUT', `/chatbot-threads/${ROOM}`)).toHaveLength(1);
  await showApp(page, 'visible');
  await expect.poll(() => service.requests('PUT', `/chatbot-threads/${ROOM}`)).toHaveLength(2);
  await letTimePass(page, 500);
  const asked = (await service.requests('GET')).map(({ path }) => path);
  expect(asked.filter((path) => path === '/chatbot-messages')).toHaveLength(1);
  expect(asked.filter((path) => path === '/chatbot-threads').length).toBeLessThan(2);
  // The character and the persona were loaded a moment ago.
  expect(asked.filter((path) => /\/(miho|persona-ryuha)$/.test(path))).toEqual([]);
});

test('opening a room takes at most eight requests', async ({ page, service, signIn }) => {
  const startedAt = Date.now();
  await page.clock.install({ time: startedAt });
  await signIn();
  await expect(page.getByText('Seoyun Han')).toBeVisible();
  await expect.poll(() => service.requests('GET', '/content-blocks')).toHaveLength(1);
  const countNewRequests = async () => {
    const { length } = await service.requests();
    await page.clock.runFor(10_000);
    return (await service.requests()).length - length;
  };
  // Up to ten seconds after its start, the app sends more requests that don't belong to the room.
  await expect.poll(countNewRequests, { intervals: [500] }).toBe(0);
  // Puts the clock back, so that the list of chats counts as new. If it is older than ten seconds,
  // the room also asks for its own record.
  await page.clock.setFixedTime(startedAt);

  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.resourceType() === 'fetch') asked.push(new URL(request.url()).pathname);
  });
  await enterRoom(page, 'room-seoyun');
  await expect(messages(page).last()).toBeInViewport();
  await expect.poll(countNewRequests, { intervals: [500] }).toBe(0);
  expect(asked.length, asked.join('\n')).toBeLessThanOrEqual(8);
});

const TEN_MINUTES = 600_000;

/**
 * Opens a room in which the person plays a persona. No public list contains its character, so only
 * the room can learn of changes.
 */
async function openRoomOfOkja({ page, service, signIn }: Visitor) {
  await page.clock.install();
  await service.patchRecord('chatbots', 'okja', { scope: 'PRIVATE' });
  await service.patchRecord('chatbot-threads', 'room-okja', { multiProfileId: 'persona-ryuha' });
  await openRoom({ page, service, signIn }, 'room-okja');
}

/** The person leaves the app while the room is open, and comes back later. */
async function comeBackToApp(page: Page) {
  await showApp(page, 'hidden');
  await page.clock.fastForward(TEN_MINUTES);
  await showApp(page, 'visible');
}

/** The person leaves the room, and opens it again later. */
async function comeBackToRoom(page: Page) {
  await back(page).click();
  await page.clock.fastForward(TEN_MINUTES);
  await openScreen(page, 'ChatbotThread', { threadId: 'room-okja' });
}

for (const [place, comeBack] of [
  ['the app', comeBackToApp],
  ['a room', comeBackToRoom],
] as const) {
  test(`people who come back to ${place} learn that their persona or the character was deleted elsewhere`, async ({
    page,
    service,
    signIn,
  }) => {
    await openRoomOfOkja({ page, service, signIn });
    await service.deleteRecord('user-multi-profiles', 'persona-ryuha');
    await comeBack(page);
    const personaGone = /^The persona of this chat was deleted/;
    await expect(composer(page)).toHaveAttribute('placeholder', personaGone);
    await service.deleteRecord('chatbots', 'okja');
    await comeBack(page);
    await expect(page.getByRole('status')).toHaveText(/^This character has been deleted/);
  });
}

test("a character's new name and picture reach the open room, and then the list of chats", async ({
  page,
  service,
  signIn,
}) => {
  await openRoomOfOkja({ page, service, signIn });
  const { chatbotImageUrl } = await service.record('chatbots', 'vex');
  const changes = { name: 'Olivia', translatedInstructionInfos: {}, chatbotImageUrl };
  await service.patchRecord('chatbots', 'okja', changes);
  await comeBackToApp(page);
  await expect(page.getByRole('heading', { name: 'Olivia' })).toBeAttached();
  await back(page).click();
  const row = page.getByRole('button', { name: /^Olivia/ });
  await expect(row.locator('[style*="vex.svg"]')).toBeVisible();
});

test('the first room after the start shows at once how far it is to the next level', async ({
  page,
  service,
  signIn,
}) => {
  const path = '/operations/chatbot-thread-settings';
  await service.patchRecord('chatbot-threads', ROOM, { intimacyScore: 10, intimacyLevel: 1 });
  await signIn();
  await expect.poll(() => service.requests('GET', path)).toHaveLength(1);
  await service.fault({ method: 'GET', path, delayMs: 60_000 });
  await enterRoom(page, ROOM);
  await expect(page.getByText('50%')).toBeVisible();
});

test('a room that was left while the service failed counts as read once the service is back', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ delayMs: 0, text: 'I am here' });
  await send(page, 'Where are you?');
  await expect(messages(page).filter({ hasText: 'I am here' })).toHaveCount(1);
  await service.fault({ method: 'PUT', path: `/chatbot-threads/${ROOM}`, times: 1, status: 502 });
  await back(page).click();
  await expect.poll(() => readBeyondEnd(service)).toBeGreaterThanOrEqual(0);
});

test('a room that was left without a network stays read, however long this lasts', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await page.clock.install();
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ delayMs: 0, text: 'I am here' });
  await send(page, 'Where are you?');
  await expect(messages(page).filter({ hasText: 'I am here' })).toHaveCount(1);
  let attempts = 0;
  page.on('requestfailed', (request) => {
    if (request.method() === 'PUT') attempts += 1;
  });
  await context.setOffline(true);
  await back(page).click();
  await expect(async () => {
    await page.clock.runFor(32_000);
    // While the phone has a network, the app gives up after six attempts.
    expect(attempts).toBeGreaterThan(6);
  }).toPass({ intervals: [100] });
  const row = page.getByRole('button', { name: /I am here/ });
  await expect(row).toBeVisible();
  await expect(row.getByLabel('Unread')).toBeHidden();
  await context.setOffline(false);
  await expect.poll(() => readBeyondEnd(service)).toBeGreaterThanOrEqual(0);
  await expect(row.getByLabel('Unread')).toBeHidden();
});

test('a room whose messages could not be loaded stays unread', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const row = page.getByRole('button', { name: /Dohyun Kang.*Unread 1/ });
  await service.fault({ method: 'GET', path: '/chatbot-messages', status: 502 });
  await row.click();
  await expect(page.getByText('Couldn’t load this')).toBeVisible();
  await back(page).click();
  await expect(row).toBeVisible();
});

test('without a network, a room and its modes say so, and they and a missing picture load as soon as it is back', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await service.putRecord('chatbot-messages', 'picture', {
    chatbotThreadId: ROOM,
    type: 'assistant',
    status: 'COMPLETED',
    imageUrl: `${service.address}/static/images/creator.png`,
    createdAt: Date.now(),
  });
  await service.fault({ path: '/static/images/creator.png', status: 502 });
  await openRoom({ page, service, signIn }, ROOM);
  await expect(messages(page).last()).toContainText('Couldn’t load this');
  await service.clearFaults();

  await context.setOffline(true);
  await page.getByRole('button', { name: /^Choose a chat mode/ }).click();
  const modes = page.getByRole('dialog', { name: 'Choose a chat mode' });
  await expect(modes.getByRole('alert')).toContainText('No internet connection');
  await context.setOffline(false);
  await expect(modes.getByRole('radio')).toHaveCount(5);
  await page.keyboard.press('Escape');
  await expect(messages(page).last().getByRole('img', { name: 'Photo' })).toBeVisible();

  await context.setOffline(true);
  await openScreen(page, 'ChatbotThread', { threadId: 'room-dohyun' });
  await expect(page.getByRole('alert')).toHaveText('No internet connection');
  await context.setOffline(false);
  await expect(messages(page).last()).toHaveAccessibleName('Message from Dohyun Kang');
});

test('the congratulations on a new level wait while the person is writing', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ mode: 'hold' });
  await send(page, 'Hello');
  await expect(page.getByRole('button', { name: 'Stop reply' })).toBeVisible();
  await composer(page).fill('You know');
  // The next reply raises the intimacy to the second level.
  await service.patchRecord('chatbot-threads', ROOM, { intimacyScore: 19 });
  await service.nextReply('Hello!');
  await expect(page.getByText('Intimacy: 20')).toBeVisible();
  await page.keyboard.type(' what');
  await expect(composer(page)).toHaveValue('You know what');

  // The empty field lets the dialog open after a pause, but another message begins before that.
  await stopClock(page);
  await composer(page).fill('');
  await page.keyboard.type('By the way');
  await page.clock.runFor(3_500);
  await page.clock.resume();
  await letTimePass(page, 500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await sendButton(page).click();
  await expect(page.getByRole('button', { name: 'Stop reply' })).toBeVisible();
  await letTimePass(page, 500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await service.nextReply('Yes?');
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a room that is opened as soon as its reply is in the list shows the new intimacy, and congratulates', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.patchRecord('chatbot-threads', ROOM, { intimacyScore: 19 });
  await service.replies({ mode: 'hold' });
  await send(page, 'See you later');
  await expect(page.getByRole('button', { name: 'Stop reply' })).toBeVisible();
  await back(page).click();
  const row = page.getByRole('button', { name: /Writing|Take care/ });
  await expect(row).toContainText('(Writing…)');
  // The list asks for the record of the room, and the reply comes after the last answer.
  await service.clearRequests();
  await expect.poll(() => service.requests('GET', `/chatbot-threads/${ROOM}`)).toHaveLength(1);
  await letTimePass(page, 300);
  await service.nextReply('Take care!');
  await expect(row).toContainText('Take care!');
  await row.click();
  await expect(page.getByText('Intimacy: 20')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('congratulations disappear when people leave the room, and a deleted character sends none', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('chatbot-threads', ROOM, { intimacyScore: 30, intimacyLevel: 2 });
  await signIn();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-gone' });
  await expect(page.getByText('I will leave the window open')).toBeVisible();
  await page.getByRole('button', { name: /Intimacy/ }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await openScreen(page, 'ChatbotThread', { threadId: ROOM });
  await expect(page.getByRole('dialog')).toContainText('Miho');
  await openScreen(page, 'IAP');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('people can send nothing before the app knows the mode of the room, and so the price', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ method: 'GET', path: '/chatbot-threads', status: 502 });
  await openRoom({ page, service, signIn }, ROOM);
  await composer(page).fill('How much is it?');
  await expect(messages(page).last()).toBeVisible();
  await expect(sendButton(page)).toBeDisabled();
  await service.clearFaults();
  await sendButton(page).click();
  await expect(composer(page)).toHaveValue('');
  await expect
    .poll(async () => (await service.requests('POST', '/chatbot-messages'))[0]?.body)
    .toMatchObject({ modelType: 'STANDARD' });
});

test('people reach the tools and the options of a room by keyboard, and the focus returns to the button', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  const tools = roomTools(page);
  await tools.press('Enter');
  await expect(page.getByRole('toolbar').getByRole('button').first()).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(tools).toBeFocused();

  const options = page.getByRole('button', { name: 'Options' });
  await options.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await expect(options).toBeFocused();
});
