import type { Locator } from '@playwright/test';

import type { Service } from '../Service';
import { composer, enterRoom, messages, openRoom, roomTools, send } from '../steps/room';
import { scrollerOf } from '../steps/scrollerOf';
import {
  answer,
  back,
  expect,
  openScreen,
  type Page,
  retry,
  sendButton,
  startChat,
  test,
  untilStored,
} from '../test';

async function topOf(element: Locator): Promise<number> {
  const box = await element.boundingBox();
  if (!box) throw new Error('Nothing to be seen of it');
  return box.y;
}

/**
 * Scrolls by the given number of points, and waits until the rows there are drawn. Returns how far
 * the list is from its top.
 */
async function scroll(page: Page, by: number) {
  const list = await scrollerOf(messages(page).first());
  return list.evaluate(async (each, points) => {
    each.scrollBy(0, points);
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
    return each.scrollTop;
  }, by);
}

/**
 * Finds the first message that is completely visible, and its position. It never takes the oldest
 * loaded message: if an earlier one by the same speaker is loaded, the name above this message
 * disappears, and the message moves.
 */
async function firstInView(page: Page) {
  const strip = await page.getByRole('button', { name: /Intimacy/ }).boundingBox();
  const edge = (strip?.y ?? 0) + (strip?.height ?? 0);
  // All at once, since older messages may load at any moment.
  const shown = await messages(page).evaluateAll((elements) =>
    elements.map((each) => ({ top: each.getBoundingClientRect().top, text: each.textContent })),
  );
  const first = shown.slice(1).find(({ top }) => top >= edge);
  if (!first) throw new Error('No message is wholly in view');
  // This text contains the time, so no two messages have the same one.
  return { top: first.top, message: messages(page).filter({ hasText: first.text }).first() };
}

async function arrive(service: Service, threadId: string, texts: readonly string[]) {
  for (const [index, message] of texts.entries()) {
    await service.putRecord('chatbot-messages', `arrived-${index}`, {
      chatbotThreadId: threadId,
      type: 'assistant',
      status: 'COMPLETED',
      message,
      createdAt: Date.now() + index,
    });
  }
}

test(
  'a message appears at once, the character types, and the reply is read out only once',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    const heard: string[] = [];
    await page.exposeFunction('hear', (text: string) => heard.push(text));
    await page.addInitScript('document.ariaNotify = hear');
    await service.replies({ mode: 'hold' });
    await openRoom({ page, service, signIn }, 'room-miho');
    await send(page, '*waves* What do we eat today?');
    await expect(messages(page).last().getByRole('img', { name: 'Miho is typing' })).toBeVisible();
    await expect(messages(page).filter({ hasText: /^waves What do we eat today\?/ })).toHaveCount(
      1,
    );
    await expect(composer(page)).toHaveValue('');
    await expect(composer(page)).toHaveAttribute('placeholder', 'Waiting for a reply…');

    await service.nextReply('*(opens the pot)* **Dumplings** it is.');
    await expect(messages(page).last()).toContainText('Dumplings it is.');
    await expect(page.getByText('1,275')).toBeVisible();
    await composer(page).fill('Me too');
    await expect(sendButton(page)).toBeEnabled();
    await expect.poll(() => heard).toEqual(['Message from Miho\n(opens the pot) Dumplings it is.']);
  },
);

test(
  'a refused message comes back to the text field each time, in front of newer text',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await openRoom({ page, service, signIn }, 'room-miho');
    const refusal = {
      method: 'POST',
      path: '/chatbot-messages',
      times: 1,
      delayMs: 60_000,
      status: 400,
      message: 'FORBIDDEN_WORDS',
    };
    await service.fault(refusal);
    await send(page, 'A bad word');
    await composer(page).fill('And');
    await service.clearFaults();
    await expect(page.getByRole('alert')).toHaveText('This contains words that aren’t allowed');
    await expect(composer(page)).toHaveValue('A bad word\nAnd');

    // With this answer, the room itself could be gone.
    await service.fault({ ...refusal, status: 404, message: 'NOT_FOUND' });
    await sendButton(page).click();
    await expect(composer(page)).toHaveValue('');
    await service.clearFaults();
    await expect(page.getByRole('alert')).toHaveText('This no longer exists.');
    await expect(composer(page)).toHaveValue('A bad word\nAnd');
    await expect(messages(page).filter({ hasText: 'A bad word' })).toHaveCount(0);

    await send(page, 'A good word');
    await expect(messages(page).filter({ hasText: 'A good word' })).toHaveCount(1);
    await expect(composer(page)).toHaveValue('');
  },
);

test('a message can have 1000 characters, and a longer one stays in the text field', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await send(page, 'a'.repeat(1001));
  await expect(page.getByRole('alert')).toHaveText('Messages can be up to 1000 characters');
  await expect(composer(page)).toHaveValue('a'.repeat(1001));
  expect(await service.requests('POST', '/chatbot-messages')).toEqual([]);

  await send(page, 'a'.repeat(1000));
  await expect(composer(page)).toHaveValue('');
  await expect.poll(() => service.requests('POST', '/chatbot-messages')).toHaveLength(1);
});

test('an unfinished text and a message that is being sent are still there after a restart', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await openRoom({ page, service, signIn }, 'room-miho');
  await composer(page).pressSequentially('Not finished', { delay: 60 });
  await page.reload();
  await enterRoom(page, 'room-miho');
  await expect(composer(page)).toHaveValue('Not finished');

  // This request never arrives, because the app closes first.
  await service.fault({ method: 'POST', path: '/chatbot-messages', times: 1, delayMs: 60_000 });
  await send(page, 'This must be said');
  await expect(messages(page).last()).toContainText('This must be said');
  await expect(composer(page)).toHaveValue('');
  await page.reload();
  await enterRoom(page, 'room-miho');
  // The message may still arrive, so it stays pending for half a minute.
  await expect(messages(page).last().getByText('Sending')).toBeVisible();
  await expect(composer(page)).toHaveValue('');
  await page.clock.runFor(30_000);
  await expect(composer(page)).toHaveValue('This must be said');
  await expect(messages(page).filter({ hasText: 'This must be said' })).toHaveCount(0);
});

test('older messages load day by day, and the line that people read stays where it is', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-seoyun');
  await expect(messages(page).last()).toBeInViewport();
  // The list keeps this line in its place for 300 ms. On a busy machine the new rows take longer,
  // so the clock is stopped.
  await page.clock.setFixedTime(Date.now());
  const days: number[] = [];
  for (let pages = 0; pages < 4; pages += 1) {
    await service.fault({ method: 'GET', path: '/chatbot-messages', delayMs: 60_000 });
    await scroll(page, -100_000);
    const { top, message } = await firstInView(page);
    await service.clearFaults();
    await expect.poll(() => scroll(page, 0)).toBeGreaterThan(0);
    // Browsers round positions to whole points.
    expect(Math.abs((await topOf(message)) - top)).toBeLessThanOrEqual(1);
    // The date above the messages of a day is drawn only when it is near. Each page of messages has
    // at least one.
    await expect
      .poll(async () => {
        await scroll(page, -200);
        const shown = await page.getByText(/^\d+\/\d+\/\d{4}$/).allInnerTexts();
        const times = shown.map((day) => Date.parse(day));
        days.push(...times.filter((day) => !days.includes(day)).reverse());
        return days.length;
      })
      .toBeGreaterThan(pages);
  }
  expect(days).toEqual(days.toSorted((one, other) => other - one));
});

test('readers keep their place when messages arrive, and when they come back from another screen', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-seoyun');
  await scroll(page, -900);
  const { top, message } = await firstInView(page);
  const hasStayed = async () => Math.abs((await topOf(message)) - top) < 1;

  const texts = Array.from({ length: 10 }, (_, index) => `News ${index} ${'word '.repeat(40)}`);
  await arrive(service, 'room-seoyun', texts);
  await expect(page.getByRole('button', { name: 'New message' })).toBeVisible();
  expect(await hasStayed()).toBe(true);

  await openScreen(page, 'IAP');
  await expect(message).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(message).toBeInViewport();
  expect(await hasStayed()).toBe(true);

  await back(page).click();
  await enterRoom(page, 'room-seoyun');
  await expect(message).toBeInViewport();
  expect(await hasStayed()).toBe(true);

  await page.getByRole('button', { name: 'Go to latest message' }).click();
  await expect(messages(page).last()).toContainText('News 9');
  await expect(messages(page).last()).toBeInViewport();

  await scroll(page, -900);
  await service.replies({ text: 'I am listening', delayMs: 100 });
  await send(page, 'Look here');
  await expect(page.getByText('I am listening')).toBeInViewport();
});

test('people come back to the line that they were reading in the middle of a long reply', async ({
  page,
  service,
  signIn,
}) => {
  const long = 'He turns the cup in his hands and looks at the rain. '.repeat(40);
  const short = Array.from({ length: 12 }, (_, index) => `Yes ${index}`);
  await arrive(service, 'room-miho', [`Older: ${long}`, ...short, `Newest: ${long}`]);
  // The person has read all of it.
  await service.patchRecord('chatbot-threads', 'room-miho', { lastReadAt: Date.now() + 1000 });
  await openRoom({ page, service, signIn }, 'room-miho');
  for (const name of ['Newest', 'Older']) {
    const reply = messages(page).filter({ hasText: name });
    while (!(await reply.isVisible()) || (await topOf(reply)) < -400) await scroll(page, -200);
    const top = await topOf(reply);
    await back(page).click();
    await enterRoom(page, 'room-miho');
    await expect(reply).toBeInViewport();
    expect(Math.abs((await topOf(reply)) - top)).toBeLessThanOrEqual(1);
  }
});

test('the newest message stays visible when something else takes the place of the text field', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const latest = messages(page).last();
  await composer(page).click();
  await roomTools(page).click();
  await page.keyboard.press('Escape');
  // The text field has the focus again, and the row of actions is above it.
  await expect(composer(page)).toBeFocused();
  await expect(latest).toBeInViewport({ ratio: 1 });

  await roomTools(page).click();
  await page.getByRole('button', { name: 'Capture' }).click();
  await back(page).click();
  await expect(composer(page)).toBeVisible();
  await expect(latest).toBeInViewport({ ratio: 1 });
});

test('if messages arrive while another screen covers their room, the room is complete afterwards', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ method: 'GET', path: '/chatbot-messages', delayMs: 60_000 });
  await openRoom({ page, service, signIn }, 'room-seoyun');
  await openScreen(page, 'IAP');
  await expect(composer(page)).toBeHidden();
  await service.clearFaults();
  await expect(page.getByRole('progressbar', { includeHidden: true })).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(messages(page).last()).toBeInViewport();
  await scroll(page, -900);
  await page.getByRole('button', { name: 'Go to latest message' }).click();
  await expect(messages(page).last()).toBeInViewport();
});

test('an unanswered message has a retry button only if a retry can help', async ({
  page,
  service,
  signIn,
}) => {
  await service.putRecord('chatbot-messages', 'unanswered', {
    chatbotThreadId: 'room-miho',
    type: 'user',
    reserveMessageStatus: 'SUCCESS',
    message: 'Are you there?',
    createdAt: Date.now(),
  });
  const lastMessage = { id: 'unanswered', text: 'Are you there?', createdAt: Date.now() };
  await service.patchRecord('chatbot-threads', 'room-miho', { lastMessage });
  await openRoom({ page, service, signIn }, 'room-miho');
  const unanswered = messages(page).filter({ hasText: 'Are you there?' });
  await expect(unanswered).toBeVisible();
  await expect(retry(unanswered)).toBeHidden();

  await answer(page, { retryChatMessage: {} });
  await back(page).click();
  await enterRoom(page, 'room-miho');
  await expect(retry(unanswered)).toBeVisible();
});

test('a picture that cannot be loaded says so, and a retry loads it', async ({
  page,
  service,
  signIn,
}) => {
  const imageUrl = `${service.address}/static/images/creator.png`;
  await service.putRecord('chatbot-messages', 'picture', {
    chatbotThreadId: 'room-miho',
    type: 'assistant',
    status: 'COMPLETED',
    imageUrl,
    createdAt: Date.now(),
  });
  await service.fault({ path: '/static/images/creator.png', status: 502 });
  await openRoom({ page, service, signIn }, 'room-miho');
  const reload = messages(page).last().getByRole('button', { name: 'Couldn’t load this' });
  await expect(reload).toBeVisible();
  await service.clearFaults();
  await reload.click();
  await expect(messages(page).last().getByRole('img', { name: 'Photo' })).toBeVisible();
  await expect(reload).toBeHidden();
});

test('a picture on another host is shown as a link, and the app requests nothing from that host', async ({
  page,
  service,
  signIn,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await openRoom({ page, service, signIn }, 'room-miho');
  const foreign = 'https://pictures.test/cat.png?said=secret';
  const own = `${service.address}/static/images/AppIcon.png?own`;
  await arrive(service, 'room-miho', [`![A cat](${foreign})`, `![Our house](${own})`]);

  await expect(page.getByRole('img', { name: 'Our house' })).toBeInViewport();
  const link = page.getByRole('link', { name: 'A cat (pictures.test)' });
  await expect(link).toHaveAttribute('href', foreign);
  await expect.poll(() => asked).toContain(own);
  expect(asked).not.toContain(foreign);
});

test('a stopped reply disappears, and people can send the next message', async ({
  page,
  service,
  signIn,
}) => {
  await service.replies({ mode: 'hold' });
  await openRoom({ page, service, signIn }, 'room-miho');
  await send(page, 'One moment');
  await page.getByRole('button', { name: 'Stop reply' }).click();
  await expect(page.getByRole('img', { name: 'Miho is typing' })).toBeHidden();
  await composer(page).fill('Now it works');
  await expect(sendButton(page)).toBeEnabled();
});

test('if the character of a room is gone, people can still read the room and copy their unsent text', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openRoom({ page, service, signIn }, 'room-bel');
  await composer(page).fill('Not sent yet');
  await untilStored(page, 'Not sent yet');
  await service.deleteRecord('chatbots', 'bel');
  await page.reload();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-bel' });
  await expect(messages(page).last()).toBeVisible();
  await expect(
    page.getByText('This character has been deleted, so the chat can only be read.'),
  ).toBeVisible();
  await expect(composer(page)).toBeHidden();
  await page.getByRole('button', { name: 'Copy message' }).click();
  await expect(page.getByText('Message copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Not sent yet');
});

test('if the persona of a room was deleted, people take their unsent text to a new chat', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await composer(page).fill('We meet again');
  await untilStored(page, 'We meet again');
  await service.patchRecord('chatbot-threads', 'room-miho', { multiProfileId: 'gone' });
  await page.reload();
  await enterRoom(page, 'room-miho');
  const notice = /^The persona of this chat was deleted/;
  await expect(composer(page)).toHaveAttribute('placeholder', notice);
  await service.putRecord('chatbot-messages', 'reply', {
    chatbotThreadId: 'room-miho',
    type: 'assistant',
    status: 'PROCESSING',
    createdAt: Date.now(),
  });
  await expect(composer(page)).toHaveAttribute('placeholder', 'Waiting for a reply…');
  const personas = page.getByRole('dialog', { name: 'Chat profile' });
  await page.getByText(notice).click();
  await expect(personas).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(personas).toBeHidden();
  await page.getByRole('button', { name: notice }).click();
  await personas.getByRole('radio', { name: 'Ryuha' }).click();
  await startChat(personas).click();
  await expect(composer(page)).toBeEditable();
  await expect(composer(page)).toHaveValue('We meet again');
  await sendButton(page).click();
  const told = expect.objectContaining({
    message: 'We meet again',
    multiProfileId: 'persona-ryuha',
  });
  await expect.poll(() => service.records('chatbot-messages')).toContainEqual(told);
});

test('chat tickets are shown instead of the balance', async ({ page, service, signIn }) => {
  await openRoom({ page, service, signIn }, 'room-bel');
  await answer(page, { getUserWallet: { ticketCount: 3 } });
  await expect(page.getByRole('button', { name: 'Chat ticket 3' })).toBeVisible();
});
