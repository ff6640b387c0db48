import { chinese } from '../chinese';
import { composer, messages, messagesIn, openRoom, send, forgetCloseness } from '../steps/room';
import {
  confirm,
  expect,
  openScreen,
  type Page,
  tapBesideDialog,
  test,
  untilStored,
} from '../test';

const option = (page: Page, name: string) =>
  page.getByRole('dialog', { name: 'Options' }).getByRole('button', { name });
const typePhrase = async (page: Page, phrase: string, buttonName: string) => {
  await page.getByRole('textbox', { name: phrase }).fill(phrase);
  await page.getByRole('button', { name: buttonName, exact: true }).click();
};

const openOptions = (page: Page) =>
  page.getByRole('button', { name: 'Options', exact: true }).click();

test('the room does not move sideways while the drawer slides over it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await page.evaluate(() => {
    const noteScroll = ({ target }: Event) => {
      if (target instanceof Element && target.scrollLeft > 0) document.title = 'moved';
    };
    window.addEventListener('scroll', noteScroll, true);
  });
  await openOptions(page);
  await expect(page.getByRole('dialog', { name: 'Options' })).toBeFocused();
  await expect(page).not.toHaveTitle('moved');
});

test('if the record of a room cannot be loaded, its options say so and offer a retry', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ method: 'GET', path: '/chatbot-threads', status: 500 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await openOptions(page);
  await expect(option(page, 'Try again')).toBeVisible();
});

test(
  'people can rename a chat, and a refused name stays in its field',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await openRoom({ page, service, signIn }, 'room-miho');
    await openOptions(page);
    await option(page, chinese.renameRoom).click();
    await service.fault({
      method: 'PUT',
      path: '/chatbot-threads',
      times: 1,
      status: 400,
      message: 'BAD_REQUEST',
    });
    await page.getByRole('textbox', { name: chinese.renameRoom }).fill(' Nine tails ');
    await tapBesideDialog(page);
    await confirm(page).click();
    await expect(page.getByText('Couldn’t save this. Please try again.')).toBeVisible();
    await expect(page.getByRole('textbox', { name: chinese.renameRoom })).toHaveValue('Nine tails');
    await confirm(page).click();
    await expect(page.getByText('Chat room renamed')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('button', { name: /^Nine tails/ })).toBeVisible();
  },
);

for (const [name, fault] of [
  ['at once', undefined],
  ['although the answer is lost', { method: 'POST', path: '/chatbot-threads', cut: 'after' }],
] as const) {
  test(`a chat that is reset begins again ${name}, and keeps the unsent text`, async ({
    page,
    service,
    signIn,
  }) => {
    await openRoom({ page, service, signIn }, 'room-miho');
    await composer(page).fill('Not sent yet');
    await openOptions(page);
    await option(page, 'Reset chat').click();
    if (fault) await service.fault({ ...fault, times: 1 });
    await typePhrase(page, 'Reset', 'Reset');
    await expect(composer(page)).toHaveValue('Not sent yet');
    await expect(messages(page)).toHaveCount(1);
    expect(await messagesIn(service, 'room-miho')).toEqual([]);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('button', { name: /^Miho/ })).toHaveCount(1);
  });
}

test('when a chat is reset, the text of a message that is still being sent is kept', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await service.fault({ method: 'POST', path: '/chatbot-messages', cut: 'before' });
  await send(page, 'Still on its way');
  await openOptions(page);
  await option(page, 'Reset chat').click();
  await typePhrase(page, 'Reset', 'Reset');
  await expect(composer(page)).toHaveValue('Still on its way');
  await expect(messages(page)).toHaveCount(1);
});

test('if a chat cannot be reset, the app says so and the chat stays as it was', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const before = await messagesIn(service, 'room-miho');
  await openOptions(page);
  await option(page, 'Reset chat').click();
  await service.fault({ method: 'POST', path: '/chatbot-threads', times: 1, status: 400 });
  await typePhrase(page, 'Reset', 'Reset');
  await expect(page.getByText('Please try again in a moment')).toBeVisible();
  await expect(option(page, 'Reset chat')).toBeVisible();
  expect(await messagesIn(service, 'room-miho')).toEqual(before);
});

test('after a chat is deleted, the list says which one, and its unsent text is gone', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await composer(page).fill('Not sent yet');
  await untilStored(page, 'Not sent yet');
  await openOptions(page);
  await option(page, chinese.deleteRoom).click();
  await typePhrase(page, 'Delete', 'Delete');
  await expect(page.getByText('Chat room Miho deleted')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Dohyun Kang/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Miho/ })).toBeHidden();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Not sent yet');
});

test('if the character cannot be loaded, the app confirms the deletion of a chat without a name', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ path: '/chatbots', status: 503 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await openOptions(page);
  await option(page, chinese.deleteRoom).click();
  await typePhrase(page, 'Delete', 'Delete');
  await expect(page.getByText(/Chat room deleted/)).toHaveText('Chat room deleted');
});

test('a chat whose character is gone can be reset, and is deleted without typing a phrase', async ({
  page,
  service,
  signIn,
}) => {
  const { chatbotId } = await service.record('chatbot-threads', 'room-miho');
  await service.deleteRecord('chatbots', String(chatbotId));
  await forgetCloseness(service, 'room-miho');
  await signIn();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-miho' });
  await openOptions(page);
  await option(page, 'Reset chat').click();
  await typePhrase(page, 'Reset', 'Reset');
  await expect(messages(page)).toHaveCount(0);
  await expect(page.getByRole('dialog')).toBeHidden();
  await openOptions(page);
  await option(page, chinese.deleteRoom).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByRole('button', { name: /^Dohyun Kang/ })).toBeVisible();
  const threads = await service.records('chatbot-threads');
  expect(threads.filter((thread) => thread.chatbotId === chatbotId)).toEqual([]);
});
