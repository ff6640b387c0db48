/*
 * Drives the app in a browser against a service that the tests can control, and checks how a
 * session begins, survives a restart, is renewed, or ends. A typical test sets faults, records or
 * answers of the publisher through `service`, acts on the page, and then looks at the screen, the
 * recorded requests or the storage of the browser. A fault has to be in place before the step that
 * causes its request, and it lasts until `clearFaults` unless `times` limits it. Counts of
 * requests include those of the sign-in, unless the test calls `clearRequests` in between.
 */
import { chinese } from '../chinese';
import { pickPicture } from '../steps/pickPicture';
import { bubble, composer, messagesIn, openRoom, send } from '../steps/room';
import {
  close,
  done,
  expect,
  letTimePass,
  logOut,
  openScreen,
  type Page,
  retry,
  test,
  untilStored,
} from '../test';

const agree = (page: Page) => page.getByRole('button', { name: chinese.agree });
/**
 * This heading is the sign that a session has begun. `exact` is needed because a name otherwise
 * also matches as a part of a longer one.
 */
const chats = (page: Page) => page.getByRole('heading', { name: 'Chats', exact: true });

test(
  'the app asks for consent only once, and a restart opens the chats directly',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    // The list below fixes the number and the order of the links as well as their texts, so one
    // more link on this screen also fails the test.
    await page.goto(service.address);
    // The terms, the privacy policies for everybody and for children, and who else gets data.
    await expect(page.getByRole('link')).toHaveText([
      '《用户协议》',
      '《隐私政策》',
      '《儿童隐私保护指引》',
      '《第三方信息共享清单》',
    ]);
    // This has to stand before the click, because the sign-in that follows it calls the SDK of the
    // publisher.
    expect(await service.sdkCalls()).toEqual([]);

    await agree(page).click();
    await page.getByRole('button', { name: 'Hannah' }).click();
    await expect(chats(page)).toBeVisible();

    // An init script runs in a new document before the scripts of the page, so it has to be added
    // before the reload. The observer then also notices a sign-in screen that is there for just a
    // moment, and the title keeps the trace of it.
    await page.addInitScript(() => {
      new MutationObserver(() => {
        if (document.querySelector('[data-testid="sign-in"]')) document.title = 'asked again';
      }).observe(document, { childList: true, subtree: true });
    });
    await page.reload();
    await expect(chats(page)).toBeVisible();
    // A negative check passes at once when nothing is wrong yet, so it comes after the chats, when
    // the start is over.
    await expect(page).not.toHaveTitle('asked again');
  },
);

test('people who refuse the consent can change their mind, or leave the app', async ({
  page,
  service,
}) => {
  await page.goto(service.address);
  const refuse = page.getByRole('button', { name: chinese.refuse });
  await refuse.click();
  // Going back must not count as consent. The question has to return, a second refusal has to
  // work, and the SDK must still be untouched at the end.
  await page.getByRole('button', { name: chinese.goBack }).click();
  await expect(agree(page)).toBeVisible();
  await refuse.click();
  await page.getByRole('button', { name: chinese.leaveApp }).click();
  await expect(page).toHaveURL('about:blank');
  expect(await service.sdkCalls()).toEqual([]);
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the button for a new account is visible below the list of accounts', async ({
    page,
    service,
  }) => {
    await page.goto(service.address);
    await agree(page).click();
    const newcomer = page.getByRole('button', { name: 'New account' });
    // A ratio of 1 means that the whole button is on the screen without scrolling. `toBeVisible`
    // would also accept a button below the edge, and the click scrolls by itself, so this check
    // has to come first.
    await expect(newcomer).toBeInViewport({ ratio: 1 });
    await newcomer.click();
    await expect(chats(page)).toBeVisible();
  });
});

test('a sign-in that failed can be tried again, and after a refusal with another account', async ({
  page,
  service,
  signIn,
}) => {
  // Both faults match the same request and are used up in order: the first sign-in gets 503, the
  // one after the first retry gets 403, and later ones pass. The second retry therefore leads to
  // the choice of an account.
  const signIns = { method: 'POST', path: '/me', times: 1 };
  await service.fault({ ...signIns, status: 503 });
  await service.fault({ ...signIns, status: 403, message: 'FORBIDDEN' });
  // `signIn` does not wait for the chats, so a test can call it for a sign-in that fails.
  await signIn();
  await expect(page.getByRole('alert')).toContainText('Couldn’t sign you in.');
  await retry(page).click();
  await retry(page).click();
  await page.getByRole('button', { name: 'Robin' }).click();
  await expect(chats(page)).toBeVisible();
});

test(
  'after people close the dialog of the publisher, there is a button for signing in',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    await service.sdk('login', { error: { code: 'CANCELLED', message: '' } });
    await page.goto(service.address);
    await agree(page).click();
    await expect(page.getByRole('alert')).toHaveText('Sign in to get started.');
    // The new answer has to be ready before the click, because the click calls the login again. It
    // already names the account, so nobody chooses one on the page.
    await service.sdk('login', { answer: { account: 'demo' } });
    await page.getByRole('button', { name: 'Sign in' }).click();
    await expect(chats(page)).toBeVisible();
  },
);

test('a start without a network says so, and goes on by itself when the network is back', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect(chats(page)).toBeVisible();

  // Without a method or a path, the fault applies to requests of any kind.
  await service.fault({ cut: 'before' });
  await page.reload();
  await expect(page.getByRole('alert')).toHaveText('No internet connection');
  await expect(retry(page)).toBeVisible();
  // The test sees the button for a retry but does not click it, so the chats can appear only if
  // the app tries again by itself.
  await service.clearFaults();
  await expect(chats(page)).toBeVisible();
});

// The first session belongs to Hannah. If she signs in again, the text must still be stored; if
// Robin does, it must be gone.
for (const [name, isKept] of [
  ['Hannah', true],
  ['Robin', false],
] as const) {
  test(`after a refused sign-in, an unsent text ${isKept ? 'is still there for the same person' : 'is deleted for anybody else'}`, async ({
    page,
    service,
    signIn,
  }) => {
    await openRoom({ page, service, signIn }, 'room-miho');
    await composer(page).fill('It is a secret');
    // The reload would lose a text that has not reached the storage yet, and then the case of the
    // same person would fail for the wrong reason.
    await untilStored(page, 'It is a secret');
    // The fault is used up by the sign-in of the restart, so the one with the chosen account
    // succeeds.
    await service.fault({ method: 'POST', path: '/me', status: 401, times: 1 });
    await page.reload();
    await expect(page.getByRole('alert')).toHaveText(
      "Please sign in again. What you hadn't finished is still here.",
    );
    await page.getByRole('button', { name: 'Sign in' }).click();
    // The publisher asks which account to use.
    await page.getByRole('button', { name }).click();
    await expect(chats(page)).toBeVisible();
    // The test searches the whole storage and not one key, so it also finds a text that was left
    // somewhere else.
    const stored = await page.evaluate(() => JSON.stringify(localStorage));
    expect(stored.includes('It is a secret')).toBe(isKept);
  });
}

test('a message that the service refuses together with the session is still in its room', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  // The message is refused, and so is the attempt to renew the session. Neither fault has a limit,
  // so the session really ends and is not quietly renewed.
  const refused = { method: 'POST', status: 401, message: 'UNAUTHORIZED' };
  await service.fault({ ...refused, path: '/me' });
  await service.fault({ ...refused, path: '/chatbot-messages' });
  await send(page, 'It is a secret');
  await page.getByRole('button', { name: 'Sign in' }).click();
  // The faults go away before an account is chosen, because that choice sends the next sign-in.
  await service.clearFaults();
  await page.getByRole('button', { name: 'Hannah' }).click();
  await expect(chats(page)).toBeVisible();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-miho' });
  await expect(page.getByText('It is a secret')).toBeVisible();
});

test('a message that has no answer yet is not sent as the next person', async ({
  page,
  service,
  signIn,
}) => {
  // The clock is installed before the app loads, so that the pauses between its attempts can be
  // skipped later.
  await page.clock.install();
  await openRoom({ page, service, signIn }, 'room-miho');
  const sent = () => service.requests('POST', '/chatbot-messages');
  await service.fault({ method: 'POST', path: '/chatbot-messages', cut: 'before' });
  await send(page, 'It is a secret');
  // At least one attempt must have been made before the sign-out, or there would be no message
  // waiting for a retry.
  await expect.poll(sent).not.toHaveLength(0);
  await openScreen(page, 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  const other = page.getByRole('button', { name: 'Robin' });
  await other.waitFor();
  // From here on a retry would get through. The recorded requests are cleared before Robin signs
  // in, so the list at the end holds only what is sent afterwards.
  await service.clearFaults();
  await service.clearRequests();
  await other.click();
  await expect(chats(page)).toBeVisible();
  // This is longer than the longest pause between two attempts.
  await page.clock.fastForward(60_000);
  // A request that a timer has just started still needs a moment to reach the service, so an empty
  // list right after the jump would prove nothing.
  await letTimePass(page, 500);
  expect(await sent()).toEqual([]);
});

test('a restart loads the chats at once, and shows them to nobody else', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect(chats(page)).toBeVisible();
  await service.clearRequests();
  // The sign-in stays open for a minute, far longer than the checks below wait. A request for the
  // chats that arrives meanwhile cannot have waited for its answer.
  await service.fault({ method: 'POST', path: '/me', status: 401, delayMs: 60_000, times: 1 });
  await page.reload();
  await expect.poll(() => service.requests('GET', '/chatbot-threads')).toHaveLength(1);
  await expect.poll(() => service.requests('POST', '/me')).toHaveLength(1);
  // This lets the held 401 through, which ends the session of the first person.
  await service.clearFaults();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('button', { name: 'Robin' }).click();
  await expect(chats(page)).toBeVisible();
  await expect(page.getByRole('button', { name: /^Sorrel/ })).toHaveCount(0);
  // Two requests remain: the one that the restart made before the refusal, and the one for Robin.
  const asked = await service.requests('GET', '/chatbot-threads');
  // The screens of the first person may ask once more while they close. The service refuses these
  // requests.
  expect(asked.filter(({ status }) => status !== 401)).toHaveLength(2);
});

test('neither a wrong clock nor a gateway that refuses requests ends a session', async ({
  page,
  service,
  signIn,
}) => {
  // The phone is 86,400,000 ms ahead, which is one day. The clock is set before the sign-in, so
  // the session lives with the wrong time from its beginning.
  await page.clock.install({ time: Date.now() + 86_400_000 });
  await signIn();
  await expect(chats(page)).toBeVisible();

  // These 403 answers stand for a gateway and not for the service. Both the record and the sign-in
  // fail, and the app must offer a retry instead of the choice of an account.
  await service.fault({ path: '/users', status: 403, message: 'Signature expired' });
  await service.fault({ path: '/me', status: 403, message: 'Signature expired' });
  await page.reload();
  await expect(retry(page)).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  // The chats appear although nobody has chosen an account, so the session has not ended.
  await expect(chats(page)).toBeVisible();
});

test('people can take their time to sign in, and a slow service does not delay a restart', async ({
  page,
  service,
}) => {
  await page.clock.install();
  await page.goto(service.address);
  await agree(page).click();
  const account = page.getByRole('button', { name: 'Hannah' });
  await expect(account).toBeVisible();
  // The choice of an account stays open for a minute, and the app must not give up the sign-in
  // meanwhile.
  await page.clock.fastForward(60_000);
  await account.click();
  await expect(chats(page)).toBeVisible();

  // People who were signed in before don't wait for the new sign-in.
  await service.fault({ path: '/me', delayMs: 60_000 });
  await page.reload();
  await expect(chats(page)).toBeVisible();
  // The first request comes from the choice of the account, the second from the reload. The second
  // still has no answer, although the chats are already visible.
  await expect.poll(() => service.requests('POST', '/me')).toHaveLength(2);

  // Leaving the app ends the requests of the old page, so that the counts below belong to the next
  // start.
  await page.goto('about:blank');
  await service.fault({ path: '/users', delayMs: 60_000 });
  await service.clearRequests();
  await page.goto(service.address);
  // The jump comes after this request has arrived, because it cannot move a timer that has not
  // started yet. Three seconds later the sign-in is sent too, and after ten more both are still
  // open, so the app shows the wait and a retry.
  await expect.poll(() => service.requests('GET', '/users')).toHaveLength(1);
  await page.clock.fastForward(3_000);
  await expect.poll(() => service.requests('POST', '/me')).toHaveLength(1);
  await page.clock.fastForward(10_000);
  await expect(retry(page)).toBeVisible();
  await expect(
    page.getByRole('progressbar', { name: /^Signing in is taking a while/ }),
  ).toBeVisible();
  // The app opens with the first answer that arrives, whether it belongs to the record or to the
  // sign-in.
  await service.clearFaults();
  await expect(chats(page)).toBeVisible();
});

test('the app reacts at once when an account is blocked, unblocked or deleted elsewhere', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect(chats(page)).toBeVisible();
  // The record changes at the service and nobody touches the page, so the app has to notice the
  // block by itself.
  await service.patchRecord('users', 'demo', { isBlocked: true });
  await page.getByRole('button', { name: chinese.customerService }).click();
  await close(page).click();
  // `at(-1)` takes the latest call. The link still carries the id and the name of the blocked
  // person, so a block must not remove these from the app.
  expect((await service.sdkCalls()).at(-1)).toMatchObject({
    operation: 'openShortLink',
    argument: {
      shortLink: 'sorrelwick.report',
      gameData: { role_id: 'demo', role_name: 'Hannah' },
    },
  });
  await page.reload();
  await expect(page.getByRole('button', { name: chinese.customerService })).toBeVisible();
  // This trial click checks that the picture of the start does not cover the button.
  await page.getByRole('button', { name: chinese.customerService }).click({ trial: true });
  // Nobody signs in after this, so the chats show that the session outlived the block.
  await service.patchRecord('users', 'demo', { isBlocked: false });
  await expect(chats(page)).toBeVisible();

  await service.patchRecord('users', 'demo', { deletedAt: Date.now() });
  await page.getByRole('button', { name: 'Robin' }).click();
  await page.getByRole('tab', { name: chinese.profile }).click();
  // The profile proves that the new session belongs to Robin and shows nothing of the deleted
  // account.
  await expect(page.getByText('Robin', { exact: true })).toBeVisible();
});

test('if the service refuses the session in the middle of a chat, the app renews it and sends the message', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const refused = { status: 401, message: 'UNAUTHORIZED', times: 1 };
  await service.fault({ method: 'POST', path: '/chatbot-messages', ...refused });
  await send(page, 'Are you still there?');
  // The texts are read from the service, because a message on the screen does not prove that it
  // has arrived.
  const texts = async () => (await messagesIn(service, 'room-miho')).map(({ message }) => message);
  await expect.poll(texts).toContain('Are you still there?');
  await expect(composer(page)).toHaveValue('');
  // One sign-in opened the session and one renewed it. With `times: 1` the second attempt to send
  // passes, and nobody has to press a button.
  expect(await service.requests('POST', '/me')).toHaveLength(2);
});

for (const status of [401, 404]) {
  test(`a valid session goes on, although the request for the person's record is answered with ${status}`, async ({
    page,
    service,
    signIn,
  }) => {
    await service.fault({ method: 'GET', path: '/users/demo', status, message: 'REFUSED' });
    await signIn();
    await expect(chats(page)).toBeVisible();
    // The first sign-in is that of `signIn`, and the refused record causes one more. The fault has
    // no limit, so the unchanged number after the pause shows that the app stops there.
    await expect.poll(() => service.requests('POST', '/me')).toHaveLength(2);
    // This is enough time for dozens of sign-ins, in case the app signs in after each refusal.
    await letTimePass(page, 3_000);
    expect(await service.requests('POST', '/me')).toHaveLength(2);
    await expect(chats(page)).toBeVisible();
  });
}

test('an upload that is still running when a session ends does not delay the next sign-in', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'EditProfile');
  await pickPicture(page);
  // An hour outlasts the test, so the upload cannot end by itself. The fault is set before the
  // click that starts the upload.
  await service.fault({ method: 'PUT', path: '/uploads', delayMs: 3_600_000 });
  await done(page).click();
  await expect.poll(() => service.requests('PUT', '/uploads')).toHaveLength(1);
  // With this answer the end of the session leads to the button for signing in. The account list
  // behind it must appear while the upload is still open.
  await service.sdk('login', { error: { code: 'CANCELLED', message: '' } });
  await service.patchRecord('users', 'demo', { deletedAt: Date.now() });
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('button', { name: 'Robin' })).toBeVisible();
});

test('if an account is deleted elsewhere, the phone deletes its unsent texts', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await composer(page).fill('It is a secret');
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  // The text has to be in the storage first, or its absence at the end would mean nothing.
  await expect.poll(stored).toContain('It is a secret');
  await service.patchRecord('users', 'demo', { deletedAt: Date.now() });
  await page.getByRole('button', { name: 'Robin' }).click();
  await expect(chats(page)).toBeVisible();
  expect(await stored()).not.toContain('It is a secret');
});

test('if somebody else signs in in one browser tab, the other tab follows', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await signIn();
  await expect(chats(page)).toBeVisible();
  // A new page in the same context shares its storage, so this tab is signed in without consent or
  // a choice of account.
  const other = await context.newPage();
  await other.goto(service.address);
  await other.getByRole('tab', { name: chinese.profile }).click();
  await other.getByRole('button', { name: 'Settings' }).click();
  await logOut(other).click();
  await logOut(other.getByRole('dialog')).click();
  await other.getByRole('button', { name: 'Robin' }).click();
  // The first tab has done nothing since its sign-in, so it can show Robin only by following the
  // other one.
  for (const each of [other, page]) {
    await each.getByRole('tab', { name: chinese.profile }).click();
    await expect(each.getByText('Robin', { exact: true })).toBeVisible();
  }
});

test('after a sign-out the app asks for an account, not for consent', async ({ page, signIn }) => {
  await signIn();
  await page.getByRole('tab', { name: chinese.profile }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  // The test does not give its consent again. If the app asked for it, this button would not be
  // there.
  await page.getByRole('button', { name: 'Hannah' }).click();
  await expect(chats(page)).toBeVisible();
});

test('an error that arrives after a person has signed out is shown to nobody', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const edits = { method: 'PUT', path: '/chatbot-messages' };
  // The delay keeps the refusal of the edit open until the person has signed out and in again.
  await service.fault({ ...edits, times: 1, status: 400, delayMs: 60_000 });
  await bubble(page, 'The moon is rather big').click({ button: 'right' });
  await page.getByRole('dialog').getByRole('button', { name: 'Edit message' }).click();
  await page.getByRole('textbox', { name: 'Correct message' }).fill('There are rather many stars.');
  await done(page.getByRole('dialog')).click();
  await openScreen(page, 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await page.getByRole('button', { name: 'Hannah' }).click();
  await expect(chats(page)).toBeVisible();

  // The wait begins before the faults are cleared, because the answer could otherwise arrive
  // before anybody listens for it.
  const refusal = page.waitForResponse((answer) => answer.status() === 400);
  await service.clearFaults();
  await refusal;
  // A toast would appear within a frame or two, and stay for three seconds.
  await letTimePass(page, 500);
  // `count` looks once. An assertion that repeats itself would wait until a toast had gone, and
  // then pass.
  expect(await page.getByRole('alert').count()).toBe(0);
});

test('the balance is up to date, also after the live connection was down', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await page.getByRole('tab', { name: chinese.profile }).click();
  // The amount is part of the text of this button, so the name matches just the part that stays
  // the same.
  const balance = page.getByRole('button', { name: /My jam/ });
  await expect(balance).toContainText('1,280');
  await service.putRecord('user-points', 'demo', { amount: 77 });
  await expect(balance).toContainText('77');

  await service.realtime('down');
  // This change happens while the connection is down, so the app has to catch up with it once the
  // connection is back.
  await service.putRecord('user-points', 'demo', { amount: 55 });
  await service.realtime('up');
  await expect(balance).toContainText('55');
});
