import { answer, expect, openScreen, type Page, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const failure = (page: Page) => page.getByText('잠시 후 다시 시도해 주세요.');
const chats = (page: Page) => page.getByRole('button', { name: /미호/ });

test.describe('the code of a friend', () => {
  const field = (page: Page) => page.getByRole('textbox', { name: '초대 코드 입력' });

  test('is taken once the service has kept it', async ({ page, signIn }) => {
    await signIn();
    await openScreen(page, 'ReferrerCodeInput', { referrerCode: 'SKYMATE7' });
    await answer(page, { verifyReferrerCode: { valid: true } });
    await button(page, '확인').click();
    await expect(failure(page)).toBeVisible();
    await expect(field(page)).toHaveValue('SKYMATE7');

    await answer(page, { upsertUserInfo: null });
    await button(page, '확인').click();
    await expect(page.getByText('초대 코드가 등록되었습니다.')).toBeVisible();
    await expect(field(page)).toHaveCount(0);
    await expect(chats(page)).toBeVisible();
  });

  test('is refused with its reason', async ({ page, signIn }) => {
    await signIn();
    await openScreen(page, 'ReferrerCodeInput');
    await answer(page, { verifyReferrerCode: { valid: false, reason: 'invalidReferrerCode' } });
    await field(page).fill('wrong');
    await button(page, '확인').click();
    await expect(page.getByText('유효하지 않은 초대 코드입니다.')).toBeVisible();
    await expect(field(page)).toHaveValue('wrong');

    await answer(page, { verifyReferrerCode: { valid: false, reason: 'notNewUser' } });
    await button(page, '확인').click();
    await expect(page.getByText('가입한지 하루가 지나셨어요.')).toBeVisible();
    await button(page, '확인').last().click();
    await expect(chats(page)).toBeVisible();
  });
});

test('friends are invited by a link, together with the code', async ({ page, service, signIn }) => {
  await service.patchRecord('users', 'demo', { myInviteCode: 'LANTERN5' });
  await page.clock.setFixedTime('2026-12-05T12:00:00+08:00');
  await page.addInitScript(() => {
    const shared: unknown[] = [];
    Object.assign(window, { shared });
    navigator.share = async (content) => void shared.push(content);
  });
  await signIn();
  await openScreen(page, 'UserInvitationStart');
  await expect(page.getByText('EVENT (~1/15)')).toBeVisible();
  await button(page, '초대 링크 복사하기').click();
  await expect(failure(page)).toBeVisible();

  await answer(page, { requestInvitationDynamicLink: { shortURL: 'https://vantle.example/i' } });
  await button(page, /내 초대코드/).click();
  await expect
    .poll(() => page.evaluate('shared'))
    .toMatchObject([
      {
        title: '캐릭터 채팅 앱 ‘소렐윅’에 초대합니다.',
        text: expect.stringMatching(/코드 : \[LANTERN5\]\n링크 : \[https:\/\/vantle.example\/i\]$/),
      },
    ]);
});

test.describe('the page of an event', () => {
  const link = (page: Page) => button(page, '잼 받으러 가기');

  const open = async (page: Page, deepLink: string) => {
    await answer(page, {
      getEventPage: {
        title: '겨울 축제',
        sections: [{ bgImage: { src: '/static/images/calendar_image.png', aspectRatio: 2 } }, {}],
        button: { text: '잼 받으러 가기', deepLink },
      },
    });
    await openScreen(page, 'Event', { eventId: 'winter' });
  };

  test('leads to the screen that it advertises', async ({ page, signIn }) => {
    await signIn();
    await open(page, '/iap');
    await expect(page.getByRole('heading', { name: '겨울 축제' })).toBeVisible();
    await link(page).click();
    await expect(page.getByRole('heading', { name: '我的果酱' })).toBeVisible();
  });

  test('leads nowhere else', async ({ page, signIn }) => {
    await signIn();
    await open(page, 'https://elsewhere.example/iap');
    await link(page).click();
    await expect(page.getByText('링크를 열지 못했어요.')).toBeVisible();
    await expect(link(page)).toBeVisible();
  });

  test('says that it could not be loaded, and lets people out', async ({ page, signIn }) => {
    await signIn();
    await openScreen(page, 'Event', { eventId: 'winter' });
    await expect(page.getByText('불러오지 못했어요.')).toBeVisible();
    await button(page, '뒤로').click();
    await expect(chats(page)).toBeVisible();
  });
});
