import type { Service } from '../Service';
import { composer, openRoom, roomTools } from '../steps/room';
import { tapTwice } from '../steps/tapTwice';
import {
  back,
  confirm,
  expect,
  followLink,
  openScreen,
  type Page,
  startChat,
  tapBesideDialog,
  test,
  untilStored,
} from '../test';

const chosenPersona = (page: Page) => page.getByRole('dialog', { name: 'Chat profile' });
const continueOrNew = (page: Page) =>
  page.getByRole('dialog', { name: 'Pick up where you left off?' });

const created = async (service: Service) =>
  (await service.requests('POST', '/chatbot-threads')).map(({ body }) => body);

const meet = (page: Page, chatbotId: string) =>
  openScreen(page, 'ChatbotSocialProfile', { chatbotId });

async function startAsChosen(page: Page) {
  await startChat(chosenPersona(page)).click();
}

test('people begin a first chat as one of their personas', async ({ page, service, signIn }) => {
  await service.forgetChatsWith('miho');
  await signIn();
  await meet(page, 'miho');
  const hannah = page.getByRole('radio', { name: 'Hannah' });
  // The second of two quick taps must not press anything in the sheet that the first one opens.
  await tapTwice(startChat(page), () => expect(hannah).toBeVisible());
  await expect(hannah).toBeChecked();
  await page.getByRole('radio', { name: 'Ryuha' }).click();
  await startAsChosen(page);
  await expect(roomTools(page)).toBeVisible();
  expect(await created(service)).toEqual([{ chatbotId: 'miho', multiProfileId: 'persona-ryuha' }]);
});

test('a new chat uses the mode of the newest chat, and asks for one if that mode is no longer offered', async ({
  page,
  service,
  signIn,
}) => {
  const question = page.getByRole('dialog', { name: 'Choose a chat mode' });
  const choose = (modeId: string) =>
    service.patchRecord('chatbot-threads', 'room-dohyun', {
      threadSettings: { modeId },
      lastMessage: { id: 'latest', text: 'I am back.', createdAt: Date.now() },
    });
  await service.forgetChatsWith('miho');
  await choose('SAGA');
  await signIn();
  await expect(page.getByText('Seoyun Han')).toBeVisible();
  await meet(page, 'miho');
  await startChat(page).click();
  await startAsChosen(page);
  await expect(page.getByRole('button', { name: /Saga/ })).toBeVisible();
  await expect(question).toHaveCount(0);

  await choose('CLASSIC');
  await service.forgetChatsWith('miho');
  await page.reload();
  await expect(page.getByText('Seoyun Han')).toBeVisible();
  await meet(page, 'miho');
  await startChat(page).click();
  await startAsChosen(page);
  await expect(question).toBeVisible();
});

test('people who have two chats with a character continue one of them, or start a third', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  // The person presses the button before their chats are loaded. The app has to ask them all the
  // same.
  await service.fault({ method: 'GET', path: '/chatbot-threads', delayMs: 60_000 });
  await meet(page, 'seoyun');
  await startChat(page).click();
  await service.clearFaults();
  const goOn = continueOrNew(page).getByRole('button', { name: 'Continue chat' });
  await goOn.click();
  await continueOrNew(page).getByRole('radio').nth(1).click();
  await goOn.click();
  await expect(roomTools(page)).toBeVisible();
  expect(await created(service)).toEqual([]);
  await composer(page).fill('Not sent yet');
  await untilStored(page, 'Not sent yet');

  await back(page).click();
  // By now the app knows the chats. It has to offer them at once, even if the service is slow.
  await service.fault({ method: 'GET', path: '/chatbot-threads', delayMs: 60_000 });
  await startChat(page).click();
  await continueOrNew(page).getByRole('button', { name: 'Start new chat' }).click();
  await service.clearFaults();
  await startAsChosen(page);
  await expect(roomTools(page)).toBeVisible();
  expect(await created(service)).toEqual([{ chatbotId: 'seoyun' }]);
  // The old chat still exists, so it keeps its text.
  await followLink(page, 'vantle://chatbot/room-seoyun-detective');
  await expect(composer(page)).toHaveValue('Not sent yet');
});

test('a list of dozens of chats shows the first 20, and people can still choose the last one', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('miho');
  for (let number = 1; number <= 45; number += 1) {
    const id = `miho-${number}`;
    const lastMessage = { id, text: `chat ${number}`, createdAt: -number };
    const thread = { id, chatbotId: 'miho', userId: 'newcomer', messageCount: 1, lastMessage };
    await service.putRecord('chatbot-threads', id, thread);
  }
  await signIn('newcomer');
  await meet(page, 'miho');
  await startChat(page).click();
  const chats = continueOrNew(page).getByRole('radio');
  await expect(chats.nth(19)).toContainText('chat 20');
  await expect(chats).toHaveCount(20);
  await chats.last().scrollIntoViewIfNeeded();
  await expect(chats).toHaveCount(40);

  await chats.nth(37).click();
  for (let step = 38; step < 45; step += 1) await page.keyboard.press('ArrowDown');
  await expect(chats.filter({ hasText: 'chat 45' })).toBeChecked();
  await continueOrNew(page).getByRole('button', { name: 'Continue chat' }).click();
  await expect.poll(() => service.requests('PUT', '/chatbot-threads/miho-45')).not.toEqual([]);
});

test('a character with a chat code opens a room only for the right code', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('rowan');
  await signIn();
  await meet(page, 'rowan');
  await startChat(page).click();
  await startAsChosen(page);
  const question = page.getByRole('dialog', { name: 'Enter chat room code' });
  await question.waitFor();
  // Without the code, there is no chat, and the person can begin again.
  await page.keyboard.press('Escape');
  await startChat(page).click();
  await chosenPersona(page).getByRole('radio', { name: 'Ryuha' }).click();
  await startAsChosen(page);

  const code = question.getByRole('textbox');
  await expect(confirm(question)).toBeDisabled();
  await code.fill('0412');
  await confirm(question).click();
  await confirm(page.getByRole('dialog', { name: 'Wrong code' })).click();
  await expect(code).toHaveValue('0412');
  expect(await created(service)).toEqual([]);

  // A tap beside the dialog does not close it, since the person has typed something.
  await tapBesideDialog(page);
  await code.fill('0142');
  await confirm(question).click();
  await expect(roomTools(page)).toBeVisible();
  expect(await created(service)).toEqual([{ chatbotId: 'rowan', multiProfileId: 'persona-ryuha' }]);
});

test('the headings "Personas" and "My profile" open these screens, and begin no chat', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('miho');
  await signIn();
  await meet(page, 'miho');
  for (const [title, screen] of [
    ['Personas', 'Personas'],
    ['My profile', 'My profile'],
  ] as const) {
    await startChat(page).click();
    await chosenPersona(page).getByText(title, { exact: true }).click();
    await expect(chosenPersona(page)).toBeHidden();
    await expect(page.getByRole('main', { name: screen })).toBeVisible();
    await back(page).click();
  }
  expect(await created(service)).toEqual([]);
});

test('a single chat is offered with its own name, and the chosen one of many personas is visible', async ({
  page,
  service,
  signIn,
}) => {
  for (let number = 1; number <= 9; number += 1) {
    const persona = { id: `persona-${number}`, userId: 'newcomer', name: `${number}` };
    await service.putRecord('user-multi-profiles', persona.id, persona);
  }
  await service.putRecord('chatbot-threads', 'rainy', {
    id: 'rainy',
    chatbotId: 'miho',
    userId: 'newcomer',
    title: 'A rainy day',
  });
  await signIn('newcomer');
  await meet(page, 'miho');
  await startChat(page).click();
  await expect(continueOrNew(page).getByRole('radio', { name: 'A rainy day' })).toBeChecked();
  await continueOrNew(page).getByRole('button', { name: 'Start new chat' }).click();
  await expect(chosenPersona(page).getByRole('radio', { checked: true })).toBeInViewport();

  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await startChat(page).click();
  await continueOrNew(page).getByRole('button', { name: 'Continue chat' }).click();
  await expect(roomTools(page)).toBeVisible();
  expect(await created(service)).toEqual([]);
});

test('a new chat that cannot be loaded at first still opens, and is not created twice', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('miho');
  await signIn();
  await service.fault({ method: 'GET', path: '/chatbot-threads/', status: 500, times: 1 });
  await meet(page, 'miho');
  await startChat(page).click();
  await startAsChosen(page);
  await expect(roomTools(page)).toBeVisible();
  expect(await created(service)).toHaveLength(1);
});

test('if the answer to a new chat is lost, the chat still opens, or is offered at the next attempt', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('miho');
  await signIn();
  // The fault stays until the scenario removes it, because browsers repeat a failed request by
  // themselves on each open connection.
  await service.fault({ method: 'POST', path: '/chatbot-threads', cut: 'after' });
  await meet(page, 'miho');
  await startChat(page).click();
  await startAsChosen(page);
  await expect(roomTools(page)).toBeVisible();

  // This time, the app cannot ask the service for the new chat either.
  await service.forgetChatsWith('dohyun');
  await page.reload();
  await meet(page, 'dohyun');
  await startChat(page).click();
  await service.fault({ method: 'GET', path: '/chatbot-threads', status: 500 });
  await startAsChosen(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await service.clearFaults();
  await startChat(page).click();
  await expect(continueOrNew(page)).toBeVisible();
});

test('a service that never answers does not lock the app', async ({ page, service, signIn }) => {
  await page.clock.install();
  await service.forgetChatsWith('miho');
  await signIn();
  await meet(page, 'miho');
  for (const path of ['/chatbots/miho', '/chatbot-threads']) {
    await service.fault({ path, delayMs: 300_000 });
    await startChat(page).click();
    await startAsChosen(page);
    await expect(page.getByRole('progressbar').last()).toBeVisible();
    await page.clock.fastForward(31_000);
    await expect(page.getByRole('alert')).toBeVisible();
    await service.clearFaults();
    await page.clock.fastForward(10_000);
    await expect(page.getByRole('alert')).toBeHidden();
  }
});

test('if the chats cannot be loaded, the app says so, and does not begin a new chat', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ method: 'GET', path: '/chatbot-threads', status: 500 });
  await signIn();
  await meet(page, 'seoyun');
  await startChat(page).click();
  await expect(page.getByRole('alert').filter({ visible: true })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await service.clearFaults();
  await startChat(page).click();
  await expect(continueOrNew(page)).toBeVisible();
});

test('the list of all chats with a character begins with the pinned ones, and contains the hidden ones', async ({
  page,
  service,
  signIn,
}) => {
  const now = Date.now();
  const thread = (id: string, text: string, fields = {}) =>
    service.putRecord('chatbot-threads', id, {
      id,
      chatbotId: 'miho',
      userId: 'newcomer',
      messageCount: 1,
      ...fields,
      lastMessage: { id: `${id}-1`, text, createdAt: now },
    });
  await thread('a', 'says: hidden', { isHideThread: true });
  await thread('b', 'says: pinned', { pinnedAt: now });
  await thread('c', 'says: someone else', { chatbotId: 'bel' });
  await signIn('newcomer');
  await openScreen(page, 'ChatbotThreadList', { chatbotId: 'miho' });
  await expect(page.getByRole('heading', { name: /Chat room/ })).toBeVisible();
  const rows = page.getByText(/^says:/).filter({ visible: true });
  await expect(rows).toHaveText(['says: pinned', 'says: hidden']);
});

test('a room leads to the page of its character, and "Chat" on that page leads back to the same room', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await meet(page, 'miho');
  await startChat(page).click();
  await continueOrNew(page).getByRole('button', { name: 'Continue chat' }).click();
  await expect(startChat(page)).toBeHidden();
  await back(page).click();
  await expect(page.getByRole('heading', { name: 'Chats', exact: true })).toBeVisible();
});
