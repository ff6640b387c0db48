/*
 * Measures where messages lie in the scrolling list of a chat room while replies arrive or grow,
 * the screen changes its height, or a finger touches the list. Messages come either as the
 * service's answers to a sent text or as records written directly through `reply`. Positions are
 * read with `beginningOf`, where 0 means that the first line is at the upper edge, and with
 * `distanceFromEnd`, where 0 means the end. Checks for a movement poll until it is done, while
 * checks that nothing moves let time pass first and then read once, since polling would succeed
 * before a late jump.
 */
import type { Locator } from '@playwright/test';

import type { Service } from '../Service';
import { putFinger } from '../steps/putFinger';
import { composer, enterRoom, messages, openRoom, roomTools, send } from '../steps/room';
import { scrollerOf } from '../steps/scrollerOf';
import {
  back,
  button,
  expect,
  letTimePass,
  openScreen,
  type Page,
  sendButton,
  startChat,
  stopClock,
  test,
} from '../test';

// Playwright refuses `tap` and `touchscreen` in a context without touch.
test.use({ hasTouch: true });

const ROOM = 'room-miho';
/**
 * The sentence has 53 characters including the space at its end, which keeps repetitions apart.
 * Forty of them make `story` 2146 characters long.
 */
const sentence = 'He turns the cup in his hands and looks at the rain. ';
/** Longer than the screen is high. */
const story = `Once upon a time. ${sentence.repeat(40)}The end.`;

const toLatest = (page: Page) => button(page, /^(Go to latest|New) message$/);

/** How far below the upper edge of the room a message begins, in whole points. */
async function beginningOf(message: Locator) {
  // Both edges are measured from the top of the window, so their difference doesn't depend on
  // where the list begins. With the list at 56 and the message at 36, the result is -20: the
  // message begins 20 points above the visible part. `edge` is passed as an argument because the
  // function runs in the page and can't see variables of the test.
  const list = await scrollerOf(message);
  const edge = await list.evaluate((each) => each.getBoundingClientRect().top);
  return message.evaluate((each, top) => Math.round(each.getBoundingClientRect().top - top), edge);
}

/** A reply that cost jam, so that the person can rate it. */
const PAID = { modelType: 'STANDARD' };

/**
 * `more` comes last and so replaces the defaults. To change a message that is already there, call
 * this again with the same `id` and the same `createdAt`, since the default would give it a new
 * time.
 */
const reply = (service: Service, id: string, message: string, more = {}) =>
  service.putRecord('chatbot-messages', id, {
    chatbotThreadId: ROOM,
    type: 'assistant',
    status: 'COMPLETED',
    message,
    createdAt: Date.now(),
    ...more,
  });

/** Ends the room with a long reply and a short one, which the person has already read. */
async function tellAndAsk(service: Service) {
  await reply(service, 'told', story);
  // The extra millisecond keeps this reply behind the long one even if both are written within the
  // same millisecond. `lastReadAt` then lies a second ahead, later than both.
  await reply(service, 'asked', 'Did you like it?', { ...PAID, createdAt: Date.now() + 1 });
  await service.patchRecord('chatbot-threads', ROOM, { lastReadAt: Date.now() + 1000 });
}

/** How far the end of the messages is below the room, in points. */
async function distanceFromEnd(page: Page) {
  // The last message only serves to find the list. With 2000 points of content, 600 of them
  // visible and 1400 scrolled past, the result is 0.
  const list = await scrollerOf(messages(page).last());
  return list.evaluate((each) => each.scrollHeight - each.clientHeight - each.scrollTop);
}

/**
 * One point is allowed because `scrollTop` can be a fraction while the two heights are rounded.
 */
const expectEndInView = (page: Page) =>
  expect.poll(() => distanceFromEnd(page)).toBeLessThanOrEqual(1);

/** Moves a finger down over the messages, which shows older ones. */
async function scrollUp(page: Page, distance: number) {
  // The room shows its tools before its messages.
  await expect(messages(page).last()).toBeInViewport();
  const finger = await putFinger(page, 200, 300);
  await finger.move({ down: distance });
  // The finger stops first, so that the list doesn't go on by itself.
  await letTimePass(page, 200);
  await finger.lift();
}

test('a long reply is read from its first line, whether it comes at once or grows', async ({
  page,
  service,
  signIn,
}) => {
  await service.replies({ mode: 'hold' });
  await openRoom({ page, service, signIn }, ROOM);
  // The person sees the end of their own message, even if it is long.
  await send(page, `${sentence.repeat(18)}Now you.`);
  await expect(button(page, 'Stop reply')).toBeVisible();
  await expectEndInView(page);

  await service.nextReply(story);
  const atOnce = messages(page).filter({ hasText: 'Once upon a time' });
  await expect.poll(() => beginningOf(atOnce)).toBe(0);
  // The room goes back to its end first, so that the growing reply starts where the person follows
  // the conversation.
  await toLatest(page).click();
  await expectEndInView(page);

  const createdAt = Date.now();
  const growing = messages(page).filter({ hasText: 'Chapter two' });
  // The text grows by 100 characters a step. The limit lies 100 above the length of `story`, so
  // the last step, 2200, covers all 2146 characters; with `story.length` as the limit, the text
  // would stop at 2100.
  for (let length = 100; length < story.length + 100; length += 100) {
    await reply(service, 'growing', `Chapter two. ${story.slice(0, length)}`, { createdAt });
  }
  await expect(growing).toContainText('The end.');
  await expect.poll(() => beginningOf(growing)).toBe(0);

  // Nothing moves it afterwards.
  await service.patchRecord('chatbot-messages', 'growing', { likedBy: ['demo'] });
  await reply(service, 'thought', 'Miho …', { type: 'system', innerThoughts: 'Did they like it?' });
  // The new message lies below the long reply and must not be scrolled to, so it only has to
  // exist, not to be in view.
  await expect(messages(page).last()).toBeAttached();
  await roomTools(page).click();
  await expect(button(page, 'Capture')).toBeVisible();
  await letTimePass(page, 300);
  expect(await beginningOf(growing)).toBe(0);
  await page.keyboard.press('Escape');
  await letTimePass(page, 300);
  expect(await beginningOf(growing)).toBe(0);
});

test('a reply that just fits stays at its first line when it grows', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  const createdAt = Date.now();
  await reply(service, 'fits', `I see. ${sentence.repeat(5)}`, { createdAt });
  const fits = messages(page).filter({ hasText: 'I see.' });
  await expect(fits).toBeInViewport();
  await expectEndInView(page);
  const { width, height } = page.viewportSize()!;
  // The screen shrinks by exactly the space above the reply. If the reply begins at 220 on a
  // screen of 800, a height of 580 puts its first line at the upper edge with the end still in
  // view.
  await page.setViewportSize({ width, height: height - (await beginningOf(fits)) });
  await expect.poll(() => beginningOf(fits)).toBe(0);

  await reply(service, 'fits', `I see. ${sentence.repeat(10)}`, { createdAt });
  // The button shows that the text has grown beyond the lower edge, so the room had a reason to
  // move and the check below means something.
  await expect(toLatest(page)).toBeVisible();
  await roomTools(page).click();
  await expect(button(page, 'Capture')).toBeVisible();
  await letTimePass(page, 300);
  expect(await beginningOf(fits)).toBe(0);
});

test('a long reply that came behind another screen is read from its first line', async ({
  page,
  service,
  signIn,
}) => {
  const { width, height } = page.viewportSize()!;
  await service.replies({ mode: 'hold' });
  await openRoom({ page, service, signIn }, ROOM);
  await send(page, 'Tell me a story');
  await expect(button(page, 'Stop reply')).toBeVisible();
  await openScreen(page, 'IAP');
  // The reply may only come once the room is really covered, or this would be the ordinary case of
  // an open room.
  await expect(roomTools(page)).toBeHidden();
  await service.nextReply(story);
  await letTimePass(page, 300);
  // The room may get another height there, as when the keyboard closes.
  await page.setViewportSize({ width, height: height - 150 });
  await page.keyboard.press('Escape');
  const told = messages(page).filter({ hasText: 'Once upon a time' });
  await expect(told).toBeInViewport();
  await letTimePass(page, 300);
  expect(await beginningOf(told)).toBe(0);
});

test('after an absence, a room opens at the first new reply, and at its end if all new ones fit', async ({
  page,
  service,
  signIn,
}) => {
  await reply(service, 'stopped', '', { status: 'ABORTED' });
  await reply(service, 'short', 'Good morning!');
  // Both replies are newer than this time and so count as unread. The stopped one has no text, and
  // together they fit on the screen.
  await service.patchRecord('chatbot-threads', ROOM, { lastReadAt: Date.now() - 60_000 });
  await openRoom({ page, service, signIn }, ROOM);
  await expect(page.getByText('Good morning!')).toBeInViewport();
  await expectEndInView(page);
  await expect(toLatest(page)).toBeHidden();

  await back(page).click();
  // The room has to be left before the next replies are written, or they would arrive while it is
  // open.
  await expect(roomTools(page)).toBeHidden();
  await reply(service, 'first', `First. ${story}`);
  await reply(service, 'second', `Second. ${story}`);
  await enterRoom(page, ROOM);
  // Both new replies are longer than the screen, so this tells the first of them from the last.
  await expect.poll(() => beginningOf(messages(page).filter({ hasText: 'First.' }))).toBe(0);
  await expect(toLatest(page)).toBeVisible();
});

test('a new chat opens at its first scene until the person has said something', async ({
  page,
  service,
  signIn,
}) => {
  // Without this, an earlier chat with the same partner could be opened instead of a new one. The
  // greeting is longer than the screen, so the beginning and the end can't both be in view.
  await service.forgetChatsWith('miho');
  await service.patchRecord('chatbots', 'miho', {
    initSituation: 'Rain in Kyoto.',
    greetingMessage: story,
  });
  await signIn();
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'miho' });
  await startChat(page).click();
  await startChat(page.getByRole('dialog', { name: 'Chat profile' })).click();
  const scene = page.getByText('Rain in Kyoto.').locator('visible=true').last();
  await expect(toLatest(page)).toBeVisible();
  await expect(scene).toBeInViewport({ ratio: 1 });
  // Only the frame of the scene is above its text, and no portrait.
  expect(await beginningOf(scene)).toBeLessThan(60);

  await service.replies({ text: 'Good evening to you' });
  await send(page, 'Good evening');
  await expect(page.getByText('Good evening to you')).toBeInViewport();
});

test('whoever reads further up learns that a reply has come as soon as it is written, and gets to its first line', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await scrollUp(page, 300);
  const createdAt = Date.now();
  // A reply without text is only announced. The button therefore appears under its neutral name
  // and changes to 'New message' when the same record gets its text.
  await reply(service, 'news', '', { status: 'PROCESSING', createdAt });
  await expect(button(page, 'Go to latest message')).toBeVisible();
  await letTimePass(page, 300);
  await expect(button(page, 'New message')).toBeHidden();

  await reply(service, 'news', story, { createdAt });
  await button(page, 'New message').click();
  const news = messages(page).filter({ hasText: 'Once upon a time' });
  await expect.poll(() => beginningOf(news)).toBe(0);
  // The two presses lead to different places: the first to the beginning of the new reply, the
  // second to the end of the room.
  await button(page, 'Go to latest message').click();
  await expectEndInView(page);
});

test('the last line that was read stays above the keyboard, and nobody who reads further up is moved', async ({
  page,
  service,
  signIn,
}) => {
  const { width, height } = page.viewportSize()!;
  // The keyboard is imitated by taking 300 points off the height of the screen.
  const openKeyboard = () => page.setViewportSize({ width, height: height - 300 });
  async function scrollUpFromEnd(distance: number) {
    await expectEndInView(page);
    // On a slow machine, the list may still be about to scroll there once more.
    await letTimePass(page, 500);
    await scrollUp(page, distance);
    await expect(toLatest(page)).toBeVisible();
  }
  await openRoom({ page, service, signIn }, ROOM);
  const paid = { ...PAID, createdAt: Date.now() };
  await reply(service, 'read', `Long ago. ${sentence.repeat(8)}`, paid);
  const read = messages(page).filter({ hasText: 'Long ago.' });
  await expect(read).toBeInViewport();

  // Only the smileys below the text are out of sight.
  await scrollUpFromEnd(60);
  // The last line of text was still visible, so the room counts as read to its end and follows
  // when the keyboard opens.
  await openKeyboard();
  await expectEndInView(page);

  async function expectNoMove(change: () => Promise<unknown>) {
    const beginning = await beginningOf(read);
    await change();
    await letTimePass(page, 300);
    expect(await beginningOf(read)).toBe(beginning);
  }
  await page.setViewportSize({ width, height });
  await scrollUpFromEnd(30);
  // The buttons above the text field cover only smileys.
  await expectNoMove(() => composer(page).focus());
  // Four more sentences and a closing one push the last line out of sight without any scrolling.
  // The person is now reading further up, so the same keyboard must not move anything.
  await reply(service, 'read', `Long ago. ${sentence.repeat(12)}The end.`, paid);
  await expect(read).toContainText('The end.');
  await expectNoMove(openKeyboard);
});

test('while the text field grows, a new reply moves only as far as its last line needs', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await composer(page).focus();
  await reply(service, 'new', `I see. ${sentence.repeat(20)}`, PAID);
  const written = messages(page).filter({ hasText: 'I see.' });
  await expect.poll(() => beginningOf(written)).toBe(0);
  // Now the whole text fits, but not the smileys below it.
  const { width, height } = page.viewportSize()!;
  // Making the screen this much higher leaves about 60 points below the lower edge. If 400 are
  // missing, it grows by 340, and the remaining 60 pass the limit of 65.
  const missing = Math.round(await distanceFromEnd(page)) - 60;
  await page.setViewportSize({ width, height: height + missing });
  await expect.poll(() => distanceFromEnd(page)).toBeLessThan(65);

  const expectLastLineInView = () =>
    expect(async () => {
      // The clock stands still here, so each attempt has to move it on by 20 milliseconds, or the
      // app's timers would never run.
      await page.clock.runFor(20);
      const distance = await distanceFromEnd(page);
      // The range shows that the room moved just far enough for the last line. A jump to the end
      // would give about 0, and no movement at all would leave the growth of the field on top of
      // the former distance.
      expect(distance).toBeGreaterThan(65);
      expect(distance).toBeLessThan(70);
    }).toPass();
  const heightOfField = async () => (await composer(page).boundingBox())?.height;
  // On a slow machine, the text field takes its time to grow.
  await stopClock(page);
  for (const addLine of [
    () => composer(page).fill('Yes,\nI remember.'),
    () => button(page, '*(Action)*').click(),
  ]) {
    // Each round starts again from a single line, with the distance back below 65, so both ways of
    // adding a line meet the same conditions.
    await composer(page).fill('Yes');
    await expect.poll(() => distanceFromEnd(page)).toBeLessThan(65);
    // The second line comes after a pause.
    await page.clock.runFor(5_000);
    await addLine();
    await expectLastLineInView();
    expect(await beginningOf(written)).toBeGreaterThan(-20);
  }
  for (const word of ['All', 'of', 'it']) {
    const before = await heightOfField();
    await page.keyboard.press('Enter');
    await page.keyboard.type(word);
    // The next line is typed only after the field has grown for this one, so the steps don't merge
    // into a single change of height.
    await expect.poll(heightOfField).toBeGreaterThan(before!);
  }
  await expectLastLineInView();
});

test('the messages stay in their place when a menu closes', async ({ page, service, signIn }) => {
  await tellAndAsk(service);
  await openRoom({ page, service, signIn }, ROOM);
  const menu = page.getByRole('dialog', { name: 'Message menu' });
  const latest = messages(page).last();
  await latest.getByRole('button', { name: 'Great', exact: true }).tap();
  await expect(menu).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await scrollUp(page, 300);

  const beginning = await beginningOf(latest);
  // A mouse would put the focus on this message.
  const finger = await putFinger(page, 150, 400);
  // The finger stays down until the menu is there. Lifting it earlier would make this a tap
  // instead of a long press.
  await expect(menu).toBeVisible();
  await finger.lift();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await letTimePass(page, 300);
  expect(await beginningOf(latest)).toBe(beginning);
});

test('a finger that scrolls the messages closes the keyboard, and a tap on them does not', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await composer(page).tap();
  await page.keyboard.type('Good evening');
  await expect(composer(page)).toBeFocused();
  await messages(page).last().tap();
  // The focus is already there, so without the pause the next check would pass before a late loss
  // of it.
  await letTimePass(page, 300);
  await expect(composer(page)).toBeFocused();
  await scrollUp(page, 100);
  await expect(composer(page)).not.toBeFocused();
  // The reply gets the whole screen.
  await sendButton(page).tap();
  await expect(composer(page)).toHaveValue('');
  await expect(composer(page)).not.toBeFocused();
});

test('a text stays under the finger that likes it, even if its message begins above the screen', async ({
  page,
  service,
  signIn,
}) => {
  await tellAndAsk(service);
  await openRoom({ page, service, signIn }, ROOM);
  await expectEndInView(page);
  await scrollUp(page, 60);
  const liked = messages(page).filter({ hasText: 'Once upon a time' });
  const beginning = await beginningOf(liked);
  // The message must begin above the screen, or the rest would test the easy case.
  expect(beginning).toBeLessThan(0);

  // Two quick taps on the same spot like the message. Its position is compared afterwards because
  // the 'Liked' mark could push the text away from the finger.
  await page.touchscreen.tap(150, 400);
  await page.touchscreen.tap(150, 400);
  await expect(liked.getByRole('img', { name: 'Liked' })).toBeVisible();
  await letTimePass(page, 300);
  expect(await beginningOf(liked)).toBe(beginning);
});
