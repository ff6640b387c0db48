/*
 * Drives a chat room in a browser while requests, live events or the network are disturbed, and
 * checks that texts are neither lost nor doubled. A test opens the room, sets up the disturbance,
 * sends a text and then lets the connection recover. The outcome is read from two sides: the page
 * through `bubbles` and `composer`, and the service through `expectTaken`, with `expectOnce`
 * joining both. A disturbance must be in place before the send it is meant for, or the request
 * could slip through.
 */
import type { Service } from '../Service';
import { composer, enterRoom, messages, messagesIn, openRoom, send } from '../steps/room';
import { expect, type Page, passTimeUntil, sendButton, stopClock, test } from '../test';

const ROOM = 'room-miho';

/**
 * Matches all attempts to send a message. A fault has to stop each of them, because browsers repeat
 * a request by themselves when an old connection breaks.
 */
const SENDING = { method: 'POST', path: '/chatbot-messages' };

/**
 * A string in `hasText` matches any part of a bubble's text, whatever its case, so 'Good night'
 * also finds 'Good night!'. `expectTaken` compares whole texts and keeps the two apart.
 */
const bubbles = (page: Page, text: string) => messages(page).filter({ hasText: text });

/** Waits until the service has a text the given number of times, whatever the room shows. */
const expectTaken = (service: Service, text: string, times: number) =>
  expect
    .poll(async () =>
      (await messagesIn(service, ROOM))
        .map(({ message }) => message)
        .filter((each) => each === text),
    )
    .toHaveLength(times);

/**
 * Checks that the service and the screen each have a text exactly once, and that the text field
 * only contains `rest`.
 */
async function expectOnce(page: Page, service: Service, text: string, rest = '') {
  await expect(bubbles(page, text)).toHaveCount(1);
  await expect(composer(page)).toHaveValue(rest);
  await expectTaken(service, text, 1);
}

test('if the answer to a message is lost, its text neither comes back nor is sent twice', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.realtime('hold');
  // The service takes the message, but its answer gets lost. Live events are on hold, so they
  // can't tell the room either that the sending worked.
  await service.fault({ ...SENDING, cut: 'after' });
  await send(page, 'Did it arrive?');
  await composer(page).fill('And another thing');
  await expectOnce(page, service, 'Did it arrive?', 'And another thing');
  // The held events now come in reverse order. The same check runs again afterwards, since a late
  // event could add a second bubble or change the text field.
  await service.realtime('up', 'reversed');
  await expect(sendButton(page)).toBeEnabled();
  await expectOnce(page, service, 'Did it arrive?', 'And another thing');
});

test(
  'if the answer to a message is lost, the app asks the service for it, and neither sends nor pays again',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await service.replies({ text: 'There you are' });
    await openRoom({ page, service, signIn }, ROOM);
    // The room must not find the message in another way. So only requests for a single message get
    // through.
    await service.realtime('hold');
    await service.fault({ method: 'GET', path: '/chatbot-messages/' });
    await service.fault({ method: 'GET', path: '/chatbot-messages', delayMs: 60_000 });
    // The pattern has to match the whole address, so requests with an id after the path aren't
    // caught here. For a POST, `route.fetch` delivers the message and waits for the answer, and
    // only then does `abort` make the page see a failure. Aborting without the fetch would leave
    // the service without the message.
    await page.route('**/chatbot-messages', async (route) => {
      const isSending = route.request().method() === 'POST';
      if (isSending) await route.fetch();
      await (isSending ? route.abort() : route.continue());
    });
    await send(page, 'Only once');
    await expect.poll(() => service.requests('GET', '/chatbot-messages/')).not.toHaveLength(0);
    // Live events return only after the app has asked for the message by itself. Any earlier, an
    // event could tell the room, and the question would prove nothing.
    await service.realtime('up');
    await expect(composer(page)).toHaveAttribute('placeholder', 'Type a message');
    await expectOnce(page, service, 'Only once');
    expect(await service.requests(SENDING.method, SENDING.path)).toHaveLength(1);
  },
);

test('a message that is pending after a restart can be cancelled, and if it arrives after all, the app says so', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  // `times: 1` holds back just the first sending, so 'Good night!' further down gets through while
  // 'Good night' is still on its way.
  await service.fault({ ...SENDING, delayMs: 120_000, times: 1 });
  await send(page, 'Good night');
  // The request must have reached the service before the reload, which could otherwise break it
  // off.
  await expect.poll(() => service.requests('POST', '/chatbot-messages')).toHaveLength(1);
  await page.reload();
  await enterRoom(page, ROOM);
  await expect(bubbles(page, 'Good night').getByText('Sending')).toBeVisible();
  await expect(composer(page)).toHaveValue('');

  await bubbles(page, 'Good night').getByText('Good night').click({ button: 'right' });
  await page.getByRole('button', { name: 'Cancel sending' }).click();
  await expect(composer(page)).toHaveValue('Good night');
  await send(page, 'Good night!');
  await expectTaken(service, 'Good night!', 1);
  // This lets the held request through, so the cancelled text arrives after its corrected version
  // and the service has both.
  await service.clearFaults();
  await expect(page.getByText(/both were sent/)).toBeVisible();
  await expectTaken(service, 'Good night', 1);
  await expect(composer(page)).toHaveValue('');
});

test('a message waits for the connection, unless the person cancels it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  // Without `times`, the fault also stops repeated attempts until `clearFaults`. Meanwhile the
  // text stays in its bubble, because the field already holds something else.
  await service.fault({ ...SENDING, cut: 'before' });
  await send(page, 'Can you hear me?');
  await composer(page).fill('And another thing');
  await expect(bubbles(page, 'Can you hear me?').getByText('Sending')).toBeVisible();
  await service.clearFaults();
  await expectOnce(page, service, 'Can you hear me?', 'And another thing');

  await expect(sendButton(page)).toBeEnabled();
  await service.fault({ ...SENDING, cut: 'before' });
  await send(page, 'Never mind');
  await bubbles(page, 'Never mind').getByText('Never mind').click({ button: 'right' });
  await page.getByRole('button', { name: 'Cancel sending' }).click();
  await expect(bubbles(page, 'Never mind')).toHaveCount(0);
  await expect(composer(page)).toHaveValue('Never mind');
});

test('without a network, a message and a reply say that they wait for it, and the message is sent as soon as it is back', async ({
  page,
  service,
  signIn,
  context,
}) => {
  // The clock is installed before the room opens, so that timers started there run on it and can
  // be stopped later.
  await page.clock.install();
  await openRoom({ page, service, signIn }, ROOM);
  let failures = 0;
  page.on('requestfailed', (request) => {
    // Before the app sends the message again, it asks the service whether it has the message.
    if (request.url().includes('/chatbot-messages/')) failures += 1;
  });
  await service.replies({ mode: 'hold' });
  // The mark must be there at once, so no time passes.
  await stopClock(page);
  await context.setOffline(true);
  await send(page, 'Can you hear me?');
  const mark = page.getByText('Waiting for network');
  await expect(mark).toBeVisible();
  // After this many failures, the app would wait for half a minute before the next attempt.
  await passTimeUntil(page, async () => expect(failures).toBeGreaterThan(4));
  // The network's return has to trigger the next attempt, not the end of the long pause that has
  // built up by now.
  await context.setOffline(false);
  await expect(mark).toBeHidden();
  await expectTaken(service, 'Can you hear me?', 1);
  await expect(page.getByRole('button', { name: 'Stop reply' })).toBeVisible();
  await context.setOffline(true);
  await expect(mark).toBeVisible();
});

test('if people stop a reply too late, they see the finished reply', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ mode: 'hold' });
  await send(page, 'Hello?');
  const stop = page.getByRole('button', { name: 'Stop reply' });
  await expect(stop).toBeVisible();
  // The room asks for the reply from time to time. It does so now, and then not again, since its
  // clock stands still.
  const asked = page.waitForResponse(/chatbot-messages/);
  await stopClock(page);
  await asked;
  // With the clock standing still and live events on hold, the room goes on showing 'Stop reply'
  // although the service finishes the reply in the next step. That makes the click too late.
  await service.realtime('hold');
  await service.nextReply('A late reply');
  await stop.click();
  await expect(bubbles(page, 'A late reply')).toHaveCount(1);
});

test('a message is there once, although the app closed before it knew that the service has it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.realtime('hold');
  await service.fault({ ...SENDING, cut: 'after' });
  await send(page, 'Good night');
  await expect.poll(() => service.requests('POST', '/chatbot-messages')).not.toHaveLength(0);
  await page.reload();
  await service.realtime('up');
  await enterRoom(page, ROOM);
  await expectOnce(page, service, 'Good night');
  await expect(composer(page)).toHaveAttribute('placeholder', 'Type a message');
});

test('unsent texts from two browser tabs in the same room are both there afterwards', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await composer(page).fill('first tab');
  const second = await context.newPage();
  await second.goto(service.address);
  await enterRoom(second, ROOM);
  await expect(composer(second)).toHaveValue('');
  await composer(second).fill('second tab');
  // Pages of one context share their storage. The first tab writes again after the second, so a
  // single shared draft would lose 'second tab' here.
  await composer(page).fill('first tab, still');
  await second.close();
  await page.reload();
  await enterRoom(page, ROOM);
  await expect(composer(page)).toHaveValue('first tab, still\nsecond tab');
});

test('live events that are lost, late, doubled or in the wrong order do no harm', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, ROOM);
  await service.replies({ delayMs: 0, text: 'The first reply' });
  // The first round leaves one 'The first reply' on the service and the second leaves two, hence
  // `index + 1`. Waiting for the reply before `up` means that it was written while events were
  // still on hold.
  for (const [index, order] of (['reversed', 'doubled'] as const).entries()) {
    await service.realtime('hold');
    await send(page, `${order} message`);
    await expectTaken(service, 'The first reply', index + 1);
    await service.realtime('up', order);
    await expectOnce(page, service, `${order} message`);
    await expect(composer(page)).toHaveAttribute('placeholder', 'Type a message');
  }
  await service.replies({ text: 'The missed reply' });
  await service.realtime('down');
  await send(page, 'Hello?');
  await expectTaken(service, 'The missed reply', 1);
  await service.realtime('up');
  await expect(bubbles(page, 'The missed reply')).toHaveCount(1);
  // Two rounds of the loop left two equal replies. A third bubble would mean that a repeated event
  // was shown as a new message.
  await expect(bubbles(page, 'The first reply')).toHaveCount(2);
  await expectOnce(page, service, 'Hello?');
});
