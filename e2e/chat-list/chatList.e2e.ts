import { chinese } from '../chinese';
import { composer, messages, messagesIn, send } from '../steps/room';
import { scrollerOf } from '../steps/scrollerOf';
import { tapTwice } from '../steps/tapTwice';
import {
  back,
  button,
  expect,
  letTimePass,
  openScreen,
  type Page,
  sendButton,
  startChat,
  test,
} from '../test';

type Thread = { id: string; chatbotId: string } & Record<string, unknown>;

const now = Date.UTC(2025, 5, 1);

const thread = (id: string, chatbotId: string, said: number, fields = {}): Thread => ({
  id,
  chatbotId,
  userId: 'newcomer',
  messageCount: 2,
  lastReadAt: now,
  threadSettings: { modeId: 'LITE' },
  lastMessage: { id: `${id}-1`, text: `${chatbotId} says ${said}`, createdAt: now + said },
  ...fields,
});

/** Finds the rows of the list by their last messages, such as "miho says -10". */
const rows = (page: Page) => page.getByText(/^\w+ says -?\d+$/);
const row = (page: Page, chatbotId: string) => page.getByText(new RegExp(`^${chatbotId} says`));
const openMenu = (page: Page, chatbotId: string) => row(page, chatbotId).click({ button: 'right' });

const phrase = 'Delete';

test.beforeEach(async ({ page, service, signIn }) => {
  const threads = [
    thread('a', 'miho', -10),
    thread('b', 'haruka', 20, { lastReadAt: now + 10 }),
    thread('c', 'bel', 5, { lastReadAt: 0 }),
    thread('d', 'vex', -90, { pinnedAt: now }),
  ];
  for (const each of threads) await service.putRecord('chatbot-threads', each.id, each);
  await signIn('newcomer');
  await expect(rows(page)).toHaveCount(4);
});

test('pinned chats come first, then the newest or the longest unread ones, and the app keeps this choice', async ({
  page,
}) => {
  const unread = [/vex/, /bel/, /haruka/, /miho/];
  await expect(rows(page)).toHaveText([/vex/, /haruka/, /bel/, /miho/]);
  // In a window this low, the list scrolls. Another order begins at its top.
  await page.setViewportSize({ width: 390, height: 360 });
  await row(page, 'miho').scrollIntoViewIfNeeded();
  const list = await scrollerOf(row(page, 'miho'));
  const offset = () => list.evaluate(({ scrollTop }) => scrollTop);
  expect(await offset()).toBeGreaterThan(0);
  await button(page, 'Chat list menu').click();
  await page.getByRole('radio', { name: 'Unread first' }).click();
  await expect(rows(page)).toHaveText(unread);
  await expect.poll(offset).toBe(0);
  await page.reload();
  await expect(rows(page)).toHaveText(unread);
});

test('a hidden chat moves to the hidden chats and loses its pin, until the person shows it again', async ({
  page,
  service,
}) => {
  const hide = async () => {
    await openMenu(page, 'vex');
    await button(page, 'Hide chat room').click();
  };
  await service.fault({ method: 'PUT', path: '/chatbot-threads/d', status: 400, times: 1 });
  await hide();
  await expect(page.getByText('Couldn’t save this.')).toBeVisible();
  await expect(rows(page).first()).toHaveText(/vex/);

  // While the service has not hidden the chat yet, a refresh must not bring it back.
  await service.fault({ method: 'PUT', path: '/chatbot-threads/d', delayMs: 60_000, times: 1 });
  await hide();
  await expect(row(page, 'vex')).toBeHidden();
  await service.patchRecord('chatbot-threads', 'a', { title: 'New title' });
  await button(page, 'Refresh').last().press('Enter');
  await expect(page.getByText('New title')).toBeVisible();
  await expect(row(page, 'vex')).toBeHidden();
  // The person shows the chat again while the first change is still on its way.
  await button(page, /Hidden chat rooms.*1/).click();
  await openMenu(page, 'vex');
  await button(page, 'Unhide').click();
  await expect(page.getByText('No hidden chat rooms')).toBeVisible();
  await back(page).click();
  await expect(rows(page)).toHaveText([/haruka/, /bel/, /miho/, /vex/]);
  await service.clearFaults();
  const changes = async () => service.requests('PUT', '/chatbot-threads/d');
  await expect
    .poll(async () => (await changes()).map(({ status }) => status))
    .toEqual([400, 200, 200]);
  expect(await service.record('chatbot-threads', 'd')).toMatchObject({
    isHideThread: false,
    pinnedAt: null,
  });
});

test('the row of the hidden chats is in sight as soon as the first chat is hidden', async ({
  page,
  service,
}) => {
  // Nothing is above the chats, and they are higher than the page.
  await service.patchRecord('users', 'newcomer', { createdAt: now });
  await button(page, /Daily check-in/).click();
  await expect(button(page, /Daily check-in/)).toBeHidden();
  await expect(button(page, chinese.wereYouInvited)).toBeHidden();
  await page.setViewportSize({ width: 390, height: 320 });

  await openMenu(page, 'vex');
  await button(page, 'Hide chat room').click();
  const hidden = button(page, /Hidden chat rooms.*1/);
  await hidden.waitFor();
  // The list could still scroll on.
  await letTimePass(page, 300);
  await expect(hidden).toBeInViewport({ ratio: 0.9 });
});

test('a chat is deleted only after the person types the phrase, and a failed deletion says so', async ({
  page,
  service,
}) => {
  await service.fault({ method: 'DELETE', status: 400, message: 'BAD_REQUEST', times: 1 });
  const ask = async (chatbotId: string) => {
    await openMenu(page, chatbotId);
    const confirmation = button(page, 'Delete');
    // The second of two quick taps hits the area beside the new dialog, and must not close it.
    await tapTwice(button(page, 'Delete chat room'), () => expect(confirmation).toBeVisible());
    await expect(confirmation).toBeDisabled();
  };
  const remove = async (chatbotId: string, typed: string) => {
    await ask(chatbotId);
    await page.getByRole('textbox').fill(typed);
    await button(page, 'Delete').click();
  };
  await ask('bel');
  await page.getByRole('textbox').fill('Del');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Escape');
  await remove('bel', phrase);
  await expect(page.getByText('Couldn’t delete this.')).toBeVisible();
  expect(await service.requests('DELETE', '/chatbot-threads')).toHaveLength(1);
  await expect(row(page, 'bel')).toBeVisible();

  await remove('bel', ' delete ');
  await expect(page.getByText('Chat room deleted')).toBeVisible();
  await expect(rows(page)).toHaveText([/vex/, /haruka/, /miho/]);
  expect(await service.records('chatbot-threads')).not.toContainEqual(
    expect.objectContaining({ id: 'c' }),
  );

  // The service deletes the chat, but its answer is lost. The repeated request finds no chat.
  await service.fault({ method: 'DELETE', cut: 'after', times: 3 });
  await remove('miho', phrase);
  await expect(page.getByText('Chat room deleted')).toBeVisible();
  await expect(rows(page)).toHaveText([/vex/, /haruka/]);
});

test(
  'several chats are selected and deleted together',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    await button(page, 'Chat list menu').click();
    await button(page, 'Edit').click();
    await expect(page.getByRole('tablist')).toBeHidden();
    for (const each of ['miho', 'bel', 'vex', 'miho']) await row(page, each).click();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);

    // One of the two chats was deleted elsewhere. The other one must be deleted all the same.
    await service.deleteRecord('chatbot-threads', 'c');
    await button(page, 'Delete (2)').click();
    await page.getByRole('textbox').fill(phrase);
    await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
    await expect(rows(page)).toHaveText([/haruka/, /miho/]);
    await expect(page.getByRole('tablist')).toBeVisible();
    const [deletion] = await service.requests('DELETE', '/chatbot-threads');
    expect(deletion?.query).toEqual({ chatbotThreadIds: 'd,c' });
    expect(await service.records('chatbot-threads')).not.toContainEqual(
      expect.objectContaining({ id: 'd' }),
    );
  },
);

test('after a visit, the row of a chat shows the last message at once, and marks an unsent text', async ({
  page,
  service,
}) => {
  await service.replies({ text: 'Good morning!' });
  const visited = button(page, /haruka|Good morning/);
  await expect(visited.getByLabel('Unread')).toBeVisible();
  await visited.click();
  await expect(sendButton(page)).toBeVisible();
  // The list cannot be loaded again, so it has to take the new messages from the room.
  await service.fault({ method: 'GET', path: '/chatbot-threads', status: 502 });
  await send(page, 'Hello');
  await expect(page.getByText('Good morning!', { exact: true })).toBeVisible();
  await composer(page).fill('And then');
  await back(page).click();
  await expect(visited).toContainText('Good morning!');
  await expect(visited.getByLabel('Unread')).toBeHidden();
  await expect(visited.getByLabel('Unsent message')).toBeVisible();
});

for (const ahead of [0, 20]) {
  test(`a reply that comes after the person has left the room is unread in the list, on a phone whose clock is ${ahead} minutes ahead`, async ({
    page,
    service,
  }) => {
    // The service gets the time a moment late, so its clock would not be equal to the phone's.
    if (ahead > 0) await service.configure({ now: Date.now() - ahead * 60_000 });
    await service.replies({ mode: 'hold' });
    await service.fault({ method: 'POST', path: '/chatbot-messages', delayMs: 60_000, times: 1 });
    await row(page, 'miho').click();
    await send(page, 'See you later');
    await back(page).click();
    await service.clearFaults();
    const left = button(page, /Writing|Take care/);
    await expect(left).toContainText('(Writing…)');
    await service.nextReply('Take care!');
    await expect(left).toContainText('Take care!');
    await expect(left.getByLabel('Unread')).toBeVisible();
  });
}

test('a reply to somebody who has left the room is in the list at once, and in the room when they come back', async ({
  page,
  service,
}) => {
  await service.replies({ mode: 'hold' });
  await row(page, 'miho').click();
  await send(page, 'See you later');
  await expect(button(page, 'Stop reply')).toBeVisible();
  await back(page).click();
  const left = button(page, /Writing|Take care/);
  await expect(left).toContainText('(Writing…)');
  // The list cannot ask for the reply, so only events can bring it: first a part, then all of it.
  await service.fault({ method: 'GET', path: '/chatbot-threads', status: 502 });
  const reply = (await messagesIn(service, 'a')).at(-1);
  await service.patchRecord('chatbot-messages', reply?.id ?? '', { message: 'Take' });
  await service.nextReply('Take care!');
  await expect(left).toContainText('Take care!');
  await service.fault({ method: 'GET', path: '/chatbot-messages', delayMs: 60_000 });
  await left.click();
  await expect(messages(page).last()).toContainText('Take care!');
});

test('a room is read-only if its character is gone, but not if the character loads slowly', async ({
  page,
  service,
}) => {
  await service.deleteRecord('chatbots', 'miho');
  await service.fault({ path: '/chatbots/bel', delayMs: 60_000 });
  await page.reload();
  await expect(page.getByText('Deleted character')).toBeVisible();
  await row(page, 'miho').click();
  await expect(button(page, /Intimacy/)).toBeVisible();
  await expect(composer(page)).toHaveCount(0);
  await back(page).click();

  // The person goes back while the room is still loading, and opens it again.
  await row(page, 'bel').click();
  await back(page).click();
  await row(page, 'bel').click();
  await service.clearFaults();
  await expect(composer(page)).toBeVisible();
  expect(await service.requests('PUT', '/chatbot-threads/a')).toEqual([]);
});

test('a name that could not be loaded appears later, and a name that the service refuses shows "Deleted character"', async ({
  page,
  service,
}) => {
  await service.fault({ path: '/chatbots/bel', status: 503 });
  await service.fault({ path: '/chatbots/miho', status: 403, message: 'FORBIDDEN' });
  await page.reload();
  await expect(page.getByText('Deleted character')).toBeVisible();
  await expect(page.getByText('Loading…')).toBeVisible();
  // By now, the quick repetitions of the first request have failed, too.
  await expect
    .poll(async () => (await service.requests('GET', '/chatbots/bel')).length, { timeout: 20_000 })
    .toBeGreaterThan(3);
  await service.clearFaults();
  await expect(page.getByText('Bel', { exact: true })).toBeVisible();
});

test(
  'a chat far down a long list opens, and the list is at the same place afterwards',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    // These are more chats than the service sends in one answer.
    for (let index = 0; index < 350; index += 1) {
      const id = `more-${index}`;
      await service.putRecord('chatbot-threads', id, thread(id, 'okja', -100 - index));
    }
    await page.reload();
    await row(page, 'vex').hover();
    const far = page.getByText('okja says -445');
    // The end of the list comes with the second answer.
    await expect(async () => {
      await page.mouse.wheel(0, 50_000);
      await expect(far).toBeInViewport({ timeout: 500 });
    }).toPass();
    await far.click();
    await expect(composer(page)).toBeVisible();
    // The app marks the chat as read. This changes its record while the list is hidden, and the
    // list must not move.
    await expect.poll(() => service.requests('PUT', '/chatbot-threads/more-345')).not.toEqual([]);
    await back(page).click();
    await expect(far).toBeInViewport();
  },
);

test('a reply shows in the list, although the person left the room before the service accepted the message', async ({
  page,
  service,
}) => {
  await service.replies({ accept: 'hold', text: 'Here I am' });
  await row(page, 'miho').click();
  await send(page, 'Where are you?');
  await expect.poll(() => service.requests('POST', '/chatbot-messages')).toHaveLength(1);
  await expect(composer(page)).toHaveValue('');
  await back(page).click();
  await expect(page.getByText('Where are you?')).toBeVisible();
  await service.acceptMessage();
  await expect(page.getByText('Here I am')).toBeVisible({ timeout: 15_000 });
});

test('a chat that was begun while the list could not be loaded is in the list after the visit', async ({
  page,
}) => {
  let lost = 0;
  const list = '**/chatbot-threads?*';
  await page.route(list, (route) => {
    lost += 1;
    return route.abort();
  });
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'okja' });
  await startChat(page).click();
  await startChat(page.getByRole('dialog')).click();
  await send(page, 'Nice to meet you');
  // The first request and its two quick repetitions have failed.
  await expect.poll(() => lost).toBe(3);
  await page.unroute(list);
  await back(page).click();
  await back(page).click();
  await expect(row(page, 'miho')).toBeVisible();
  await expect(button(page, /Okja Oh/)).toBeVisible();
});
