import type { Service } from '../Service';
import { composer, messagesIn, openRoom, roomTools } from '../steps/room';
import { back, expect, openScreen, type Page, test, untilStored } from '../test';

const field = (page: Page) => page.getByRole('textbox', { name: '상황 스크립트를 입력해주세요.' });
const complete = (page: Page) => page.getByRole('button', { name: '완료' });

async function openSituation(page: Page) {
  await roomTools(page).click();
  await page.getByRole('button', { name: '상황', exact: true }).click();
}

const openSituationScreen = (page: Page) =>
  openScreen(page, 'ChatbotThreadCreateSceneModal', { threadId: 'room-miho' });

/** The situation arrives, its answer does not. Gives how to look for it, once its screen is back. */
async function endAppWhileSending(page: Page, service: Service) {
  const sending = { method: 'POST', path: '/chatbot-messages' };
  await service.fault({ ...sending, times: 1, cut: 'after' });
  await service.fault({ ...sending, status: 502 });
  await complete(page).click();
  const rainy = async () =>
    (await messagesIn(service, 'room-miho')).filter(({ message }) => message === '비가 내린다.');
  await expect.poll(rainy).toHaveLength(1);
  await page.reload();
  await service.clearFaults();
  await openSituationScreen(page);
  await expect(field(page)).toHaveValue('비가 내린다.');
  return rainy;
}

test('a refused situation keeps its text, and a sent one stands in the room', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('가'.repeat(701));
  await expect(page.getByText('701/700')).toBeVisible();
  await expect(complete(page)).toBeDisabled();

  await field(page).fill('비가 내린다. ');
  await back(page).last().click();
  await page.getByRole('button', { name: '계속하기' }).click();
  await service.fault({ method: 'POST', path: '/chatbot-messages', times: 1, status: 400 });
  await complete(page).click();
  await expect(page.getByRole('alert')).toHaveText('잠시 후 다시 시도해 주세요.');
  await expect(field(page)).toHaveValue('비가 내린다. ');
  await complete(page).click();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText('비가 내린다.')).toBeVisible();
  const sent = (await messagesIn(service, 'room-miho')).filter(
    ({ message }) => message === '비가 내린다. ',
  );
  expect(sent).toMatchObject([{ type: 'environment' }]);
});

test('a half-written situation outlasts the app, unless it is given up', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('비가 내린다.');
  await untilStored(page, '비가 내린다.');
  await page.reload();
  await openSituationScreen(page);
  await expect(field(page)).toHaveValue('비가 내린다.');
  await back(page).last().click();
  await page.getByRole('button', { name: '나가기' }).click();
  await openSituationScreen(page);
  await expect(field(page)).toHaveValue('');
});

test('a situation that was on its way when the app ended is not sent twice', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('비가 내린다.');
  const rainy = await endAppWhileSending(page, service);

  await complete(page).click();
  await expect(field(page)).toBeHidden();
  expect(await rainy()).toHaveLength(1);
});

test('who gives up a situation that had arrived can send the same words anew', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openSituation(page);
  await field(page).fill('비가 내린다.');
  const rainy = await endAppWhileSending(page, service);

  await back(page).last().click();
  await page.getByRole('button', { name: '나가기' }).click();
  await expect(field(page)).toBeHidden();
  await openSituationScreen(page);
  await field(page).fill('비가 내린다.');
  await complete(page).click();
  await expect(field(page)).toBeHidden();
  expect(await rainy()).toHaveLength(2);
});

test('whoever leaves while a situation is being sent finds it in the room, also if it is refused', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await composer(page).fill('아직 안 보낸 말');
  await openSituation(page);
  await field(page).fill('눈이 내린다');
  await service.fault({
    method: 'POST',
    path: '/chatbot-messages',
    times: 1,
    status: 400,
    delayMs: 60_000,
  });
  await complete(page).click();
  await back(page).last().click();
  await expect(field(page)).toBeHidden();
  await expect(page.getByText('눈이 내린다')).toBeVisible();
  await service.clearFaults();
  await expect(composer(page)).toHaveValue('아직 안 보낸 말\n눈이 내린다');
});

test('in a room without a mode the person chooses one first', async ({ page, service, signIn }) => {
  await service.patchRecord('chatbot-threads', 'room-miho', { threadSettings: {} });
  await signIn();
  await openSituationScreen(page);
  await field(page).fill('해가 뜬다');
  await complete(page).click();
  const modes = page.getByRole('dialog', { name: '채팅 모드 선택' });
  await modes.getByRole('radio', { name: /Saga/ }).click();
  await modes.getByRole('button', { name: '완료' }).click();
  await expect(modes).toBeHidden();
  await complete(page).click();
  await expect(field(page)).toBeHidden();
  const sent = await messagesIn(service, 'room-miho');
  expect(sent.at(-1)).toMatchObject({ message: '해가 뜬다', modelType: 'SAGA' });
});
