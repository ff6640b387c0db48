import type { Service } from '../Service';
import {
  chooseFor,
  composer,
  enterRoom,
  messages,
  messageSaying,
  messagesIn,
  openRoom,
  roomTools,
  send,
} from '../steps/room';
import { scrollerOf } from '../steps/scrollerOf';
import { back, done, expect, letTimePass, openScreen, type Page, test, untilStored } from '../test';

const field = (page: Page) => page.getByRole('textbox', { name: 'Write a situation script' });

async function openSituation(page: Page) {
  await roomTools(page).click();
  await page.getByRole('button', { name: 'Situation', exact: true }).click();
}

const openSituationScreen = (page: Page) =>
  openScreen(page, 'ChatbotThreadCreateSceneModal', { threadId: 'room-miho' });

/** How far the conversation can still be scrolled down, in points. */
async function distanceToEnd(page: Page) {
  const list = await scrollerOf(messages(page).last());
  return list.evaluate((each) => each.scrollHeight - each.clientHeight - each.scrollTop);
}

const SENDING = { method: 'POST', path: '/chatbot-messages' };

/**
 * Writes a situation that does not reach the service. Its screen closes, and the situation waits in
 * the room.
 */
async function leaveSituationUnsent(page: Page, service: Service, text: string) {
  await service.fault({ ...SENDING, cut: 'before' });
  await openSituation(page);
  await field(page).fill(text);
  await done(page).click();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText('Sending')).toBeVisible();
}

test('a refused situation keeps its text, and an accepted one appears in the room', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('a'.repeat(1001));
  await expect(page.getByText('1001/1000')).toBeVisible();
  await expect(done(page)).toBeDisabled();

  await field(page).fill('Rain falls. ');
  await back(page).last().click();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await service.fault({ method: 'POST', path: '/chatbot-messages', times: 1, status: 400 });
  await done(page).click();
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await expect(field(page)).toHaveValue('Rain falls. ');
  await done(page).click();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText('Rain falls.')).toBeVisible();
  const sent = (await messagesIn(service, 'room-miho')).filter(
    ({ message }) => message === 'Rain falls. ',
  );
  expect(sent).toMatchObject([{ type: 'environment' }]);
});

test('after the first situation, the room is scrolled to its end', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('Rain falls.');
  await done(page).click();
  await expect(page.getByText('Rain falls.')).toBeVisible();
  await expect.poll(() => distanceToEnd(page)).toBeLessThan(1);
});

test('if people send a situation while they read older messages, the room scrolls to the situation', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-seoyun');
  await messages(page).last().hover();
  await page.mouse.wheel(0, -900);
  await expect(page.getByRole('button', { name: 'Go to latest message' })).toBeVisible();
  await openSituation(page);
  await field(page).fill('Rain falls.');
  await done(page).click();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText('Rain falls.')).toBeInViewport();
});

test('an unfinished situation is still there after a restart, unless the person discards it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await composer(page).fill('Hello?');
  await openSituation(page);
  await field(page).fill('Rain falls.');
  await untilStored(page, 'Rain falls.');
  await page.reload();
  await openSituationScreen(page);
  await expect(field(page)).toHaveValue('Rain falls.');
  await back(page).last().click();
  await page.getByRole('button', { name: 'Leave' }).click();
  await enterRoom(page, 'room-miho');
  await expect(composer(page)).toHaveValue('Hello?');
  await openSituation(page);
  await expect(field(page)).toHaveValue('');
});

test('a situation that arrived before the app closed is in the room, and people can send the same text again', async ({
  page,
  service,
  signIn,
}) => {
  const rainy = async () =>
    (await messagesIn(service, 'room-miho')).filter(({ message }) => message === 'Rain falls.');
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('Rain falls.');
  await service.fault({ ...SENDING, times: 1, cut: 'after' });
  await service.fault({ ...SENDING, status: 502 });
  await done(page).click();
  await expect.poll(rainy).toHaveLength(1);
  await page.reload();
  await service.clearFaults();
  await enterRoom(page, 'room-miho');
  // The chat list behind the room also contains this text, but is hidden.
  await expect(page.getByText('Rain falls.').locator('visible=true')).toHaveCount(1);

  await openSituation(page);
  await expect(field(page)).toHaveValue('');
  await field(page).fill('Rain falls.');
  await done(page).click();
  await expect(field(page)).toBeHidden();
  expect(await rainy()).toHaveLength(2);
});

test('a message waits until the situation before it is sent', async ({ page, service, signIn }) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await leaveSituationUnsent(page, service, 'Rain falls.');
  await send(page, 'Do you have an umbrella?');
  await expect(page.getByText('Sending')).toHaveCount(2);
  await service.clearFaults();
  await expect
    .poll(async () => (await messagesIn(service, 'room-miho')).map(({ message }) => message))
    .toEqual(expect.arrayContaining(['Do you have an umbrella?']));
  const sent = (await messagesIn(service, 'room-miho')).map(({ message }) => message);
  expect(sent.indexOf('Rain falls.')).toBe(sent.indexOf('Do you have an umbrella?') - 1);
});

test('a refused situation returns to its own screen, and the message after it is not sent', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await leaveSituationUnsent(page, service, 'Rain falls.');
  await send(page, 'Do you have an umbrella?');
  await service.replaceFaults({ ...SENDING, status: 400, message: 'FORBIDDEN_WORDS' });
  await expect(page.getByRole('alert')).toContainText('This contains words that aren’t allowed');
  await expect(page.getByRole('alert')).toContainText('The situation before it wasn’t sent');
  await expect(composer(page)).toHaveValue('Do you have an umbrella?');
  await expect(page.getByText('Rain falls.')).toBeHidden();
  await openSituation(page);
  await expect(field(page)).toHaveValue('Rain falls.');
  expect(await messageSaying(service, 'room-miho', 'Do you have an umbrella?')).toBeUndefined();
});

test('the room says why a situation was refused', async ({ page, service, signIn }) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await leaveSituationUnsent(page, service, 'Rain falls.');
  await service.replaceFaults({ ...SENDING, status: 400, message: 'FORBIDDEN_WORDS' });
  await expect(page.getByRole('alert')).toHaveText(
    'This contains words that aren’t allowed\nThe unsent situation is waiting under “Situation”.',
  );
});

test('after people have left the room, they have time to read why their situation was refused', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await leaveSituationUnsent(page, service, 'Rain falls.');
  await back(page).click();
  await service.replaceFaults({ ...SENDING, status: 400, message: 'FORBIDDEN_WORDS' });
  const refusal = page.getByRole('alert');
  await expect(refusal).toContainText('Miho');
  await letTimePass(page, 4_000);
  await expect(refusal).toContainText('This contains words that aren’t allowed');
  await expect(refusal).toContainText('The unsent situation is waiting under “Situation”.');
  await enterRoom(page, 'room-miho');
  await openSituation(page);
  await expect(field(page)).toHaveValue('Rain falls.');
});

test('an unsent situation is still a situation after a restart, and people can cancel it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await leaveSituationUnsent(page, service, 'Rain falls.');
  await page.reload();
  await enterRoom(page, 'room-miho');
  await expect(page.getByText('Sending')).toBeVisible();
  await chooseFor(page, 'Rain falls.', 'Cancel sending');
  await expect(page.getByText('The unsent situation is waiting under “Situation”.')).toBeVisible();
  await expect(page.getByText('Rain falls.')).toBeHidden();
  await openSituation(page);
  await expect(field(page)).toHaveValue('Rain falls.');
});

test('if a room has no mode, the person chooses one, and then the situation is sent', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('chatbot-threads', 'room-miho', { threadSettings: {} });
  // This is not enough for the usual mode.
  await service.patchRecord('user-points', 'demo', { amount: 4 });
  await signIn();
  await openSituationScreen(page);
  await field(page).fill('The sun rises');
  await done(page).click();
  const modes = page.getByRole('dialog', { name: 'Choose a chat mode' });
  await expect(modes.getByRole('radio', { name: /Lite/ })).toBeChecked();
  await modes.getByRole('radio', { name: /Saga/ }).click();
  await done(modes).click();
  await expect(field(page)).toBeHidden();
  const sent = await messagesIn(service, 'room-miho');
  expect(sent.at(-1)).toMatchObject({ message: 'The sun rises', modelType: 'SAGA' });
});
