import { answerCommentBoard } from '../../answers/commentBoard';
import { choosePicture } from '../../steps/pickPicture';
import {
  answer,
  back,
  close,
  expect,
  menu,
  openScreen,
  remove,
  sendButton,
  test,
} from '../../test';

const board = { chatbotId: 'okja' };
const hour = 3_600_000;

test('the creator of a character writes, likes, pins, answers and deletes comments', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await answerCommentBoard(page, [
    { id: 'ao', userId: 'ao', content: 'Okja is the best!', createdAt: Date.now() - 2.5 * hour },
    {
      id: 'staff',
      userId: 'staff',
      content: 'This is a notice.',
      createdAt: Date.UTC(2026, 0, 2, 15, 5),
    },
  ]);
  await answer(page, { uploadImage: `${service.address}/static/photos/lunch-box.svg` });
  await page.exposeFunction('pin', (pinnedCommentId: string) =>
    service.patchRecord('chatbots', 'okja', { pinnedCommentId }),
  );
  await page.evaluate(() =>
    window.vantle?.answer(
      'updateChatbotPinnedCommentId',
      ({ pinnedCommentId }: { pinnedCommentId: string }) =>
        (window as unknown as { pin: (id: string) => Promise<void> }).pin(pinnedCommentId),
    ),
  );
  await openScreen(page, 'ChatbotComment', board);
  const row = (text: string) => page.getByRole('article').filter({ hasText: text });
  await expect(row('Okja is the best!')).toContainText('2h ago');
  await expect(row('This is a notice.')).toContainText(/\d:05/);

  await choosePicture(page);
  const field = page.getByRole('textbox', { name: 'Add a comment' });
  await field.fill('Lunch of the day');
  await sendButton(page).click();
  const own = row('Lunch of the day');
  await expect(own.getByRole('button', { name: 'Photo' })).toBeVisible();
  await expect(field).toHaveValue('');

  const like = own.getByRole('checkbox', { name: 'Like' });
  await like.click();
  await expect(like).toBeChecked();
  await expect(like).toHaveText('1');

  await menu(row('This is a notice.')).click();
  await page.getByRole('button', { name: 'Pin comment' }).click();
  await expect(page.getByRole('article').first()).toContainText('This is a notice.');
  await expect(row('This is a notice.').getByRole('img', { name: 'Pinned' })).toBeVisible();

  await page.getByText('Okja is the best!').click();
  await expect(page.getByText('No replies yet')).toBeVisible();
  await field.fill('Enjoy your meal');
  await sendButton(page).click();
  await expect(page.getByText('Enjoy your meal')).toBeVisible();
  await back(page).click();
  await expect(row('Okja is the best!')).toContainText('1');
  await page.getByText('Okja is the best!').click();
  await expect(page.getByText('Enjoy your meal')).toBeVisible();
  await menu(page).last().click();
  await remove(page).click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByText('Comment deleted')).toBeVisible();
  await expect(page.getByText('Enjoy your meal')).toBeHidden();
  await back(page).click();
  await expect(row('Okja is the best!')).toBeVisible();
  await expect(row('Okja is the best!')).not.toContainText('1');

  await page.getByText('Lunch of the day').click();
  await expect(page.getByText('No replies yet')).toBeVisible();
  await menu(page).last().click();
  await remove(page).click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByRole('radio', { name: 'Popular' })).toBeVisible();
  await expect(own).toBeHidden();
});

test('a text from the list of comments can be sent as a reply, and the back key returns to the same place in the list', async ({
  page,
  signIn,
  service,
}) => {
  await signIn();
  const comments = Array.from({ length: 40 }, (_, index) => ({
    id: String(index),
    userId: 'ao',
    content: `Comment ${index}`,
    createdAt: Date.now(),
  }));
  await answerCommentBoard(page, comments);
  await answer(page, { uploadImage: `${service.address}/static/photos/lunch-box.svg` });
  await openScreen(page, 'ChatbotComment', board);
  await choosePicture(page);
  const field = page.getByRole('textbox', { name: 'Add a comment' });
  await field.fill('Quite right');
  await page.getByText('Comment 2', { exact: true }).hover();
  const late = page.getByText('Comment 30');
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(late).toBeInViewport({ timeout: 100 });
  }).toPass();
  await late.click();
  await expect(page.getByText('No replies yet')).toBeVisible();
  await sendButton(page).click();
  const reply = page.getByText('Quite right', { exact: true });
  await expect(reply).toBeVisible();
  await expect(page.getByRole('button', { name: 'Photo', exact: true })).toBeVisible();
  await expect(field).toHaveValue('');

  await field.fill('And another thing');
  await field.blur();
  await page.keyboard.press('Escape');
  await expect(reply).toBeHidden();
  await expect(late).toBeInViewport();
  await expect(field).toHaveValue('And another thing');
});

test('people translate and report a comment, and a refused report keeps its text', async ({
  page,
  signIn,
}) => {
  await signIn();
  await answerCommentBoard(page, [
    {
      id: 'thanks',
      userId: 'ao',
      content: 'Danke für heute.',
      languageCode: 'de',
      createdAt: Date.now(),
    },
    { id: 'bad', userId: 'nobody', content: 'Hidden words', hidden: true, createdAt: Date.now() },
  ]);
  await page.evaluate(() => {
    const reports: unknown[] = [];
    Object.assign(window, { reports });
    window.vantle?.answer('createChatbotCommentReport', async (report: unknown) => {
      reports.push(report);
      if (reports.length === 1) throw new Error('offline');
    });
  });
  await openScreen(page, 'ChatbotComment', { chatbotId: 'sorrel' });
  await expect(page.getByText('This comment is hidden')).toBeVisible();
  await expect(page.getByText('Hidden words')).toBeHidden();
  await expect(page.getByText('Deleted user')).toBeVisible();

  await page.getByRole('button', { name: 'Translate' }).click();
  await expect(page.getByText('Thanks for today.')).toBeVisible();
  await page.getByRole('button', { name: 'See original' }).click();
  await expect(page.getByText('Danke für heute.')).toBeVisible();

  await menu(page).click();
  await page.getByRole('button', { name: 'Report' }).click();
  await page.getByRole('radio', { name: 'Other', exact: true }).click();
  const report = page.getByRole('dialog');
  await report.getByRole('textbox').fill('Always says the same');
  await report.getByRole('button', { name: 'Report' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(report.getByRole('textbox')).toHaveValue('Always says the same');
  await report.getByRole('button', { name: 'Report' }).click();
  await expect(page.getByText('Report sent')).toBeVisible();
  expect(await page.evaluate('reports[1]')).toEqual({
    chatbotId: 'sorrel',
    commentId: 'thanks',
    reporterId: 'demo',
    reason: 'etc: Always says the same',
  });
});

test('if the comments cannot be loaded, the list is empty, and a refused comment stays in its field', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotComment', board);
  await expect(page.getByText('No comments yet')).toBeVisible();
  await choosePicture(page);
  const field = page.getByRole('textbox', { name: 'Add a comment' });
  await field.fill('  Hello ');
  await sendButton(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field).toHaveValue('  Hello ');
  await expect(page.getByRole('img', { name: 'Photo' })).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

/** Texts of the novels. They are in Korean, whatever the language of the person is. */
const novel = {
  comment: '댓글을 입력해주세요.',
  noComments: '아직 댓글이 없습니다.',
  manners: '💬 유의사항',
  tooLong: '300자 이내로 작성해주세요.',
  sent: '댓글이 등록되었습니다.',
  next: '다음화 보러가기',
  locked: '호감도 50점 도달 시 잠금 해제',
  notCloseEnough: '호감도가 부족해요. 🥲',
  chat: '채팅하러 가기',
};

const episode = { novelId: 'shop', episodeId: 'one' };
const friend = { chatbotId: 'sorrel', userId: 'demo' };

test('readers comment on an episode and go on to the next one', async ({ page, signIn }) => {
  await signIn();
  await answer(page, {
    getNovelById: {
      id: 'shop',
      chatbotId: 'sorrel',
      userId: 'ao',
      title: 'The bookshop',
      status: 'ONGOING',
    },
    getChatbotEpisode: { id: 'one', episodeNumber: 1, status: 'PUBLISHED' },
    getEpisodesByNovelId: [
      { id: 'one', title: 'First snow', episodeNumber: 1, status: 'PUBLISHED' },
      {
        id: 'two',
        title: 'Spring rain',
        episodeNumber: 2,
        status: 'PUBLISHED',
        minIntimacyScore: 50,
      },
    ],
    findChatbotContactById: { ...friend, intimacyScore: 49 },
  });
  await page.evaluate(() => {
    const createdAt = '2026-05-01T15:05:00';
    const comments = [{ id: '1', userId: 'ao', content: 'More, please', createdAt }];
    window.vantle?.answer('getCommentsByEpisodeId', async () => ({ comments: [...comments] }));
    window.vantle?.answer('createComment', async ({ content }: { content: string }) => {
      comments.push({ id: '2', userId: 'demo', content, createdAt });
    });
  });
  await openScreen(page, 'ChatbotNovelEpisodeComment', episode);
  await expect(page.getByText('2026/5/1 15:05')).toBeVisible();

  const field = page.getByRole('textbox', { name: novel.comment });
  const send = sendButton(page);
  const long = 'a'.repeat(300);
  await field.fill(`${long}!`);
  await expect(page.getByText(novel.manners)).toBeVisible();
  await send.click();
  await expect(page.getByText(novel.tooLong)).toBeVisible();
  await expect(field).toHaveValue(`${long}!`);
  await field.fill(` ${long} `);
  await send.click();
  await expect(page.getByText(novel.sent)).toBeVisible();
  await expect(page.getByText(long, { exact: true })).toBeVisible();
  await expect(field).toHaveValue('');

  const next = page.getByRole('button', { name: novel.next });
  await expect(next).toContainText(novel.locked);
  await next.click();
  await expect(page.getByText(novel.notCloseEnough)).toBeVisible();
  await page.keyboard.press('Escape');
  await answer(page, { findChatbotContactById: { ...friend, intimacyScore: 50 } });
  await expect(next).not.toContainText(novel.locked);
  await next.click();
  await expect(field).toBeHidden();
});

test('if the comments of an episode cannot be loaded, the list is empty, and a refused comment stays in its field', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotNovelEpisodeComment', episode);
  await expect(page.getByText(novel.noComments)).toBeVisible();
  await expect(page.getByText(novel.chat)).toBeVisible();
  const field = page.getByRole('textbox', { name: novel.comment });
  await field.fill('I like it');
  await sendButton(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field).toHaveValue('I like it');
  await close(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
