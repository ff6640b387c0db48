import { chinese } from '../chinese';
import type { Service } from '../Service';
import { composer, enterRoom, openRoom, send, type Visitor } from '../steps/room';
import {
  back,
  button,
  expect,
  letTimePass,
  logOut,
  openScreen,
  type Page,
  test,
  untilStored,
} from '../test';

/**
 * Resets the chat with Miho as another phone would: it deletes the old room and creates a new one.
 */
async function beginAnew(service: Service) {
  const { id: _id, ...thread } = await service.record('chatbot-threads', 'room-miho');
  await service.deleteRecord('chatbot-threads', 'room-miho');
  await service.putRecord('chatbot-threads', 'room-miho-2', thread);
}

async function leaveText({ page, service, signIn }: Visitor, threadId: string, text: string) {
  await openRoom({ page, service, signIn }, threadId);
  await composer(page).fill(text);
  await untilStored(page, text);
}

test('if a room was replaced by a new one, its unsent text moves there when people open the old room', async ({
  page,
  service,
  signIn,
}) => {
  await leaveText({ page, service, signIn }, 'room-miho', 'Are you there?');
  await beginAnew(service);
  await page.reload();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-miho' });
  await expect(page.getByText('What you hadn’t sent is now in the new chat room.')).toBeVisible();
  await expect(page.getByText('This chat room has been deleted.')).toBeVisible();
  await expect(page.getByText('Are you there?')).toBeHidden();
  await enterRoom(page, 'room-miho-2');
  await expect(composer(page)).toHaveValue('Are you there?');
});

test('a new room contains the unsent text of the room that it has replaced', async ({
  page,
  service,
  signIn,
}) => {
  await leaveText({ page, service, signIn }, 'room-miho', 'Not sent yet');
  await beginAnew(service);
  await page.reload();
  // A room with another character must not take the text.
  await enterRoom(page, 'room-bel');
  await enterRoom(page, 'room-miho-2');
  await expect(page.getByText('What you hadn’t sent is now in the new chat room.')).toBeVisible();
  await expect(composer(page)).toHaveValue('Not sent yet');
});

test(
  'people can copy the unsent text of a room that was deleted elsewhere',
  { tag: '@both-manners' },
  async ({ page, service, signIn, context }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await leaveText({ page, service, signIn }, 'room-bel', 'Hello');
    await service.deleteRecord('chatbot-threads', 'room-bel');
    await page.reload();
    await openScreen(page, 'ChatbotThread', { threadId: 'room-bel' });
    await expect(page.getByText('This chat room has been deleted.')).toBeVisible();
    await expect(page.getByText('Hello', { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Copy message' }).click();
    await expect(page.getByText('Message copied')).toBeVisible();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Hello');
    await back(page).click();
    await expect(page.getByRole('button', { name: /^Miho/ })).toBeVisible();
    await expect(page.getByRole('button', { name: /^Bel/ })).toBeHidden();
  },
);

test(
  'a message to a room that was just deleted elsewhere is not sent, and people can copy it',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await openRoom({ page, service, signIn }, 'room-bel');
    // The room loads its messages again when live events begin. Wait for this, because the room
    // would otherwise notice the deletion before the message is sent.
    await expect
      .poll(async () => (await service.requests('GET', '/chatbot-messages')).length)
      .toBeGreaterThan(1);
    await service.deleteRecord('chatbot-threads', 'room-bel');
    await send(page, 'Are you still there?');
    await expect(page.getByText('This chat room has been deleted.')).toBeVisible();
    await expect(page.getByText('Are you still there?', { exact: true })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Copy message' })).toBeVisible();
  },
);

/** Makes the phone refuse to store anything else for the app. */
const fillStorage = (page: Page) =>
  page.evaluate(() => {
    const store = Storage.prototype.setItem;
    Storage.prototype.setItem = function setItem(key, value) {
      // The publisher's SDK has its own storage on a phone, which still works.
      if (key.startsWith('foreign/')) return store.call(this, key, value);
      throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
    };
  });

test('a phone that cannot store texts says so once for messages, and once more for a form', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await fillStorage(page);
  const warning = page.getByText(/^Your phone can’t save/);
  await composer(page).fill('Not sent yet');
  await expect(warning).toBeVisible();
  await expect(warning).toBeHidden();
  await composer(page).fill('Not sent yet, either');
  await letTimePass(page, 1_000);
  expect(await warning.count()).toBe(0);

  await openScreen(page, 'ChatbotCreate', {});
  await page.getByRole('textbox', { name: 'Name', exact: true }).fill('Stella');
  await expect(warning).toBeVisible();
  await button(page, 'Save draft').click();
  await expect(page.getByText('Couldn’t save this. Please try again.')).toBeVisible();
});

test('a text that could not be stored is not shown to the next person who signs in', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await fillStorage(page);
  const warning = page.getByText(/^Your phone can’t save/);
  await composer(page).fill('Not sent yet');
  await expect(warning).toBeVisible();
  await expect(warning).toBeHidden();

  await openScreen(page, 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await button(page, chinese.agree).click();
  await button(page, 'Robin').click();
  await page.getByRole('tab', { name: chinese.profile }).click();
  await expect(page.getByText('Robin', { exact: true })).toBeVisible();
  // The app would show the warning together with the first screen.
  await letTimePass(page, 1_000);
  expect(await warning.count()).toBe(0);
});
