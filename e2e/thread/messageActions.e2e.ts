import type { Service } from '../Service';
import { composer, enterRoom, messages, messagesIn, openRoom, send } from '../steps/room';
import { expect, letDialogSettle, type Page, test } from '../test';

async function messageSaying(service: Service, threadId: string, words: string) {
  const taken = await messagesIn(service, threadId);
  return taken.find(({ message }) => message?.includes(words));
}

/** A message on the screen that is in front. */
const bubble = (page: Page, words: string) => page.getByText(words).locator('visible=true').last();

async function chooseFor(page: Page, words: string, option: string) {
  await bubble(page, words).click({ button: 'right' });
  await page
    .getByRole('dialog', { name: '메시지 메뉴' })
    .getByRole('button', { name: option })
    .click();
}

const modeButton = (page: Page) => page.getByRole('button', { name: /^채팅 모드 선택/ });
const modeDialog = (page: Page) => page.getByRole('dialog', { name: '채팅 모드 선택' });

test('a room without a mode asks for one, once; a mode that is not saved goes back', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-rowan');
  await expect(modeDialog(page).getByRole('radio', { name: /Standard/ })).toBeChecked();
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await expect(modeDialog(page)).toBeHidden();
  await page.getByRole('button', { name: '채팅 도구' }).click();
  await page.getByRole('button', { name: '캡쳐하기' }).click();
  await page.getByRole('button', { name: '뒤로' }).click();
  await expect(composer(page)).toBeVisible();
  await expect(modeDialog(page)).toBeHidden();

  await modeButton(page).click();
  const done = modeDialog(page).getByRole('button', { name: '완료' });
  await modeDialog(page)
    .getByRole('radio', { name: /Classic/ })
    .click();
  await expect(done).toBeDisabled();
  await modeDialog(page).getByRole('radio', { name: /Saga/ }).click();
  await service.fault({
    method: 'PUT',
    path: '/chatbot-threads/room-rowan',
    times: 1,
    status: 403,
  });
  await done.click();
  await expect(page.getByRole('alert')).toHaveText('저장하지 못했어요. 다시 시도해 주세요.');
  await expect(modeButton(page)).toHaveText('선택되지 않음');

  await done.click();
  await expect(modeDialog(page)).toBeHidden();
  await expect(modeButton(page)).toHaveText('Saga');
  const { threadSettings } = await service.record('chatbot-threads', 'room-rowan');
  expect(threadSettings).toEqual({ modeId: 'SAGA' });
});

test('modes that could not be loaded are asked for again', async ({ page, service, signIn }) => {
  await service.fault({ path: '/chat-modes/all', times: 1, status: 400 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await modeButton(page).click();
  await modeDialog(page).getByRole('button', { name: '다시 시도' }).click();
  await expect(modeDialog(page).getByRole('radio')).toHaveCount(5);
});

test('copies, likes and bookmarks a reply', async ({ page, service, signIn, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = '지갑은 챙겨 나왔으렷다?';

  await chooseFor(page, words, '메시지 복사');
  await expect(page.getByText('메시지가 복사되었습니다.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(words);

  const heart = messages(page)
    .filter({ hasText: words })
    .getByRole('img', { name: '좋아요 표시함' });
  await expect(heart).toBeHidden();
  // A finger needs more than 100 ms for two taps.
  await bubble(page, words).dblclick({ delay: 55 });
  await expect(heart).toBeVisible();
  await bubble(page, words).dblclick({ delay: 55 });
  await expect(heart).toBeHidden();

  await chooseFor(page, words, '북마크 하기');
  await expect
    .poll(async () => (await messageSaying(service, 'room-miho', words))?.bookmarkedAt)
    .toBeGreaterThan(0);
  await chooseFor(page, words, '북마크 해제하기');
  await expect
    .poll(async () => (await messageSaying(service, 'room-miho', words))?.bookmarkedAt)
    .toBeNull();
});

test('a bookmark or a like that could not be saved goes back, and says so', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = '지갑은 챙겨 나왔으렷다?';
  const told = page.getByRole('alert').filter({ hasText: '잠시 후 다시 시도해 주세요.' });
  await service.fault({ method: 'PUT', path: '/chatbot-messages', status: 502 });

  await chooseFor(page, words, '북마크 하기');
  await expect(told).toBeVisible();
  await expect(told).toBeHidden();
  await bubble(page, words).dblclick({ delay: 55 });
  await expect(told).toBeVisible();
  await expect(
    messages(page).filter({ hasText: words }).getByRole('img', { name: '좋아요 표시함' }),
  ).toBeHidden();
});

test('an edit that the service refuses comes back with its reason', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  await service.fault({
    method: 'PUT',
    path: '/chatbot-messages',
    times: 1,
    status: 400,
    message: 'FORBIDDEN_WORDS',
  });
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  const dialog = page.getByRole('dialog', { name: '메시지 교정하기' });
  await dialog.getByRole('textbox', { name: '메시지 교정하기' }).fill('  별이 좀 많다.  ');
  await dialog.getByRole('textbox', { name: '메시지 교정 이유' }).fill('별을 좋아함');
  await dialog.getByRole('button', { name: '완료' }).click();
  await expect(page.getByRole('alert')).toHaveText('사용할 수 없는 단어가 들어 있어요.');

  await dialog.getByRole('button', { name: '완료' }).click();
  await expect(bubble(page, '별이 좀 많다.')).toBeVisible();
  await expect
    .poll(() => messageSaying(service, 'room-dohyun', '별이 좀 많다.'))
    .toMatchObject({ message: '별이 좀 많다.', modified: true, modifiedReason: '별을 좋아함' });
});

test('of two quick changes on a slow line the newer one stays', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = '지갑은 챙겨 나왔으렷다?';
  await service.fault({ method: 'PUT', path: '/chatbot-messages', times: 1, delayMs: 1_500 });
  await chooseFor(page, words, '북마크 하기');
  await chooseFor(page, words, '북마크 해제하기');
  const changes = async () => service.requests('PUT', '/chatbot-messages');
  await expect.poll(async () => (await changes()).map(({ status }) => status)).toEqual([200, 200]);
  expect((await messageSaying(service, 'room-miho', words))?.bookmarkedAt).toBeNull();
});

test('a half-written edit outlasts the app, unless it is given up', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const text = page.getByRole('dialog').getByRole('textbox', { name: '메시지 교정하기' });
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  await text.fill('별이 좀 많다.');
  // Nobody closes an app in the very moment of the last letter.
  await expect
    .poll(() => page.evaluate(() => Object.values(localStorage).join()))
    .toContain('별이 좀 많다.');
  await page.reload();

  await enterRoom(page, 'room-dohyun');
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  await expect(text).toHaveValue('별이 좀 많다.');
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  await expect(text).toHaveValue(/달이 좀 크다/);
});

test('an edit that is refused after its room was left waits there', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const edits = { method: 'PUT', path: '/chatbot-messages', times: 1 };
  await service.fault({ ...edits, status: 400, message: 'FORBIDDEN_WORDS', delayMs: 1_500 });
  const dialog = page.getByRole('dialog', { name: '메시지 교정하기' });
  const text = dialog.getByRole('textbox', { name: '메시지 교정하기' });
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  await text.fill('별이 좀 많다.');
  await dialog.getByRole('button', { name: '완료' }).click();

  // The second wording would be lost behind the first.
  await chooseFor(page, '별이 좀 많다.', '메시지 수정');
  await expect(page.getByText('앞서 고친 내용을 저장하고 있어요.')).toBeVisible();
  await page.getByRole('button', { name: '뒤로' }).click();
  await expect(page.getByRole('alert')).toContainText('‘강도현’');
  await expect(dialog).toBeHidden();

  await enterRoom(page, 'room-dohyun');
  await expect(text).toHaveValue('별이 좀 많다.');
  await dialog.getByRole('button', { name: '완료' }).click();
  await expect
    .poll(() => messageSaying(service, 'room-dohyun', '별이 좀 많다.'))
    .toMatchObject({ modified: true });
});

test('an edit that is refused while the next message is written takes no letter of it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const edits = { method: 'PUT', path: '/chatbot-messages', times: 1 };
  await service.fault({ ...edits, status: 400, message: 'FORBIDDEN_WORDS', delayMs: 800 });
  const dialog = page.getByRole('dialog', { name: '메시지 교정하기' });
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  await dialog.getByRole('textbox', { name: '메시지 교정하기' }).fill('별이 좀 많다.');
  await dialog.getByRole('button', { name: '완료' }).click();

  await composer(page).pressSequentially('내일은 어디로 갈까', { delay: 50 });
  await expect(page.getByRole('alert')).toHaveText('사용할 수 없는 단어가 들어 있어요.');
  await page.keyboard.type('요?');
  await expect(dialog.getByRole('textbox', { name: '메시지 교정하기' })).toHaveValue(
    '별이 좀 많다.',
  );
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await expect(composer(page)).toHaveValue('내일은 어디로 갈까요?');
});

test('a refused edit does not close the dialog in which another one is written', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const edits = { method: 'PUT', path: '/chatbot-messages', times: 1 };
  await service.fault({ ...edits, status: 400, message: 'FORBIDDEN_WORDS', delayMs: 1_500 });
  const dialog = page.getByRole('dialog', { name: '메시지 교정하기' });
  const text = dialog.getByRole('textbox', { name: '메시지 교정하기' });
  const complete = dialog.getByRole('button', { name: '완료' });
  await chooseFor(page, '달이 좀 크다', '메시지 수정');
  await text.fill('별이 좀 많다.');
  await complete.click();
  await chooseFor(page, '자냐.', '메시지 수정');
  await text.fill('자니?');
  await expect(page.getByRole('alert').first()).toHaveText('사용할 수 없는 단어가 들어 있어요.');
  // Whoever looks for a word for longer than the refused text waits for.
  await page.waitForTimeout(3_500);
  await expect(text).toHaveValue('자니?');
  await complete.click();

  await expect(text).toHaveValue('별이 좀 많다.');
  await complete.click();
  for (const words of ['자니?', '별이 좀 많다.']) {
    await expect.poll(() => messageSaying(service, 'room-dohyun', words)).toBeTruthy();
  }
});

test('deletes a situation at once, and chosen messages together', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-bel');
  const reply = await messageSaying(service, 'room-bel', '데워 드릴');
  await service.putRecord('chatbot-messages', 'rain', {
    ...reply,
    id: 'rain',
    type: 'environment',
    message: '비가 온다.',
    createdAt: Date.now(),
  });
  await chooseFor(page, '비가 온다.', '메시지 삭제');
  await expect(page.getByText('상황 스크립트를 삭제했습니다.')).toBeVisible();
  await expect(page.getByText('비가 온다.').locator('visible=true')).toHaveCount(0);
  const before = await messagesIn(service, 'room-bel');

  await chooseFor(page, '감사합니다 마왕님', '메시지 삭제');
  await page.getByRole('checkbox', { name: /감사합니다 마왕님/ }).click();
  await page.getByRole('checkbox', { name: /세계 정복은 언제/ }).click();
  // A second tap takes out only that one.
  const another = page.getByRole('checkbox').last();
  await another.click();
  await expect(page.getByRole('button', { name: '선택 해제(3)' })).toBeVisible();
  await another.click();
  await expect(page.getByRole('button', { name: '선택 해제(2)' })).toBeVisible();
  await page.getByRole('button', { name: '삭제', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: '삭제' }).click();
  await expect(page.getByText('메시지를 삭제했습니다.')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  const after = await messagesIn(service, 'room-bel');
  const kept = new Set(after.map(({ id }) => id));
  expect(before.filter(({ id }) => !kept.has(id)).map(({ message }) => message)).toEqual([
    '감사합니다 마왕님',
    '세계 정복은 언제 다시 해요?',
  ]);
});

test('a message that is still being sent cannot be deleted, only held back', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await service.fault({ method: 'POST', path: '/chatbot-messages', cut: 'before' });
  await send(page, '아직 가는 중');
  await chooseFor(page, '1+1이 되는지 물어보고 오마.', '메시지 삭제');
  await expect(page.getByRole('checkbox', { name: '아직 가는 중' })).toBeDisabled();
  await expect(page.getByRole('checkbox', { name: /1\+1이 되는지/ })).toBeEnabled();
});

test('who follows a link to another room no longer picks messages', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-bel');
  await chooseFor(page, '감사합니다 마왕님', '메시지 삭제');
  await expect(page.getByRole('checkbox').first()).toBeVisible();
  await page.evaluate(() => window.vantle?.link('vantle://chatbot/room-dohyun'));
  await expect(composer(page)).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
});

test('a bad rating with its reasons, sent again after a refusal, asked for once', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  const words = '1+1이 되는지 물어보고 오마.';
  await chooseFor(page, words, '아쉬워요');
  await page.getByRole('button', { name: '이유 남기기' }).click();
  await page.getByRole('checkbox', { name: '문법' }).click();
  await page.getByRole('checkbox', { name: '길이' }).click();
  await service.fault({ method: 'PUT', path: '/content-feedbacks', times: 1, status: 400 });
  await page.getByRole('button', { name: '확인' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: '확인' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const rated = await messageSaying(service, 'room-miho', words);
  expect(await service.record('content-feedbacks', rated?.id ?? '')).toMatchObject({
    type: 'down',
    reason: '',
    selectedReasons: ['grammar', 'length'],
  });
  await page.getByRole('button', { name: '아쉬워요' }).click();
  const menu = page.getByRole('dialog', { name: '메시지 메뉴' });
  await expect(menu.getByRole('button', { name: '메시지 복사' })).toBeVisible();
  await expect(menu.getByRole('button', { name: '아쉬워요' })).toHaveCount(0);
});

test('at night a slow reply is stopped only after a question', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install({ time: new Date('2026-12-23T22:00:00+08:00') });
  await service.configure({ now: Date.parse('2026-12-23T22:00:00+08:00') });
  await service.replies({ mode: 'hold' });
  await openRoom({ page, service, signIn }, 'room-guyan');
  await send(page, '오늘 밤은 길군요');

  const stop = page.getByRole('button', { name: '응답 멈추기' });
  await stop.click();
  await page.getByRole('dialog').getByRole('button', { name: '취소' }).click();
  await expect(stop).toBeEnabled();
  expect(await service.requests('PUT', '/chatbot-messages')).toEqual([]);

  await stop.click();
  await page.getByRole('dialog').getByRole('button', { name: '중지하기' }).click();
  await expect(stop).toBeHidden();
  await expect(composer(page)).toBeEditable();
});

test('too little jam: a sentence says so, and the text is back', async ({
  page,
  service,
  signIn,
}) => {
  await service.putRecord('user-points', 'demo', { amount: 1 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await send(page, '만두 하나만요');
  await expect(page.getByRole('alert')).toHaveText('잼이 부족해요.');
  await expect(composer(page)).toHaveValue('만두 하나만요');
});
