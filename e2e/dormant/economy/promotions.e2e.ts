/*
 * Tests the screens around rewards and events: codes of friends, invitations, an event page, the
 * daily wheel, chat tickets and free jam. A call without a prepared answer serves as the failing
 * service, so several tests press once, see the failure, give the answer and press again on the
 * same screen. The time matters in many of them, since check-ins, videos and the end of the event
 * depend on it. Helpers inside the larger groups prepare the answers before they open the screen.
 */
import { chinese } from '../../chinese';
import { tapTwice } from '../../steps/tapTwice';
import {
  answer,
  back,
  button,
  confirm,
  expect,
  openScreen,
  type Page,
  stopClock,
  test,
} from '../../test';

/** The texts for inviting friends. They are in Korean, whatever the language of the person is. */
const invitation = {
  enterCode: '초대 코드 입력',
  confirm: '확인',
  registered: '초대 코드가 등록되었습니다.',
  invalidCode: '유효하지 않은 초대 코드입니다.',
  tooLate: '가입한지 하루가 지나셨어요.',
  copyLink: '초대 링크 복사하기',
  myCode: /내 초대코드/,
  title: '캐릭터 채팅 앱 ‘소렐윅’에 초대합니다.',
  codeAndLink: /코드 : \[LANTERN5\]\n링크 : \[https:\/\/vantle.example\/i\]$/,
};

const failure = (page: Page) => page.getByText('Please try again in a moment');
/**
 * The row of this chat stands for the list of chats, so seeing it shows that the person has left
 * the screen under test.
 */
const chats = (page: Page) => page.getByRole('button', { name: /Miho/ });

test.describe('the code of a friend', () => {
  const field = (page: Page) => page.getByRole('textbox', { name: invitation.enterCode });
  const confirmCode = (page: Page) => button(page, invitation.confirm);

  test('is accepted only after the service has saved it', async ({ page, signIn }) => {
    await signIn();
    await openScreen(page, 'ReferrerCodeInput', { referrerCode: 'SKYMATE7' });
    // Only the check of the code is answered, while saving it with upsertUserInfo is not. A valid
    // code alone must therefore end in the failure notice, with the code still in the field for
    // the next press.
    await answer(page, { verifyReferrerCode: { valid: true } });
    await confirmCode(page).click();
    await expect(failure(page)).toBeVisible();
    await expect(field(page)).toHaveValue('SKYMATE7');

    await answer(page, { upsertUserInfo: null });
    await confirmCode(page).click();
    await expect(page.getByText(invitation.registered)).toBeVisible();
    await expect(field(page)).toHaveCount(0);
    await expect(chats(page)).toBeVisible();
  });

  test('shows the reason if it is refused', async ({ page, signIn }) => {
    await signIn();
    await openScreen(page, 'ReferrerCodeInput');
    // A refusal is an ordinary answer with valid set to false, and its reason chooses the text. A
    // wrong code leaves the field open for another try, while notNewUser leads back to the chats
    // once it is confirmed.
    await answer(page, { verifyReferrerCode: { valid: false, reason: 'invalidReferrerCode' } });
    await field(page).fill('wrong');
    await confirmCode(page).click();
    await expect(page.getByText(invitation.invalidCode)).toBeVisible();
    await expect(field(page)).toHaveValue('wrong');

    await answer(page, { verifyReferrerCode: { valid: false, reason: 'notNewUser' } });
    await confirmCode(page).click();
    await expect(page.getByText(invitation.tooLate)).toBeVisible();
    // The message can add a second button with this name, so the later one in the page is pressed.
    await confirmCode(page).last().click();
    await expect(chats(page)).toBeVisible();
  });
});

test('people invite friends with a link and their code', async ({ page, service, signIn }) => {
  // The pattern codeAndLink expects this same code in the shared text, so the two must change
  // together.
  await service.patchRecord('users', 'demo', { myInviteCode: 'LANTERN5' });
  // The clock is fixed before the app starts. The end of the event, 1/15, then does not depend on
  // the day on which the test runs.
  await page.clock.setFixedTime('2026-12-05T12:00:00+08:00');
  // An init script runs before the scripts of the page, so the app finds this replacement from the
  // start. It records what is shared and resolves with undefined, as a finished share does,
  // without opening a dialog of the system.
  await page.addInitScript(() => {
    const shared: unknown[] = [];
    Object.assign(window, { shared });
    navigator.share = async (content) => void shared.push(content);
  });
  await signIn();
  await openScreen(page, 'UserInvitationStart');
  await expect(page.getByText('EVENT (~1/15)')).toBeVisible();
  // No link has been prepared yet, so this press has to fail before the answer below supplies one.
  await button(page, invitation.copyLink).click();
  await expect(failure(page)).toBeVisible();

  await answer(page, { requestInvitationDynamicLink: { shortURL: 'https://vantle.example/i' } });
  await button(page, invitation.myCode).click();
  // The app needs the link before it can share, so the list is polled. Its length is compared too:
  // exactly one share must have been made.
  await expect
    .poll(() => page.evaluate('shared'))
    .toMatchObject([
      {
        title: invitation.title,
        text: expect.stringMatching(invitation.codeAndLink),
      },
    ]);
});

test.describe('the page of an event', () => {
  const link = (page: Page) => button(page, 'Get jam');

  // The second section is empty and the third is null. The page has to show its title and button
  // in spite of them. The answer is registered before the screen opens, so the first load finds
  // it.
  const open = async (page: Page, deepLink: string) => {
    await answer(page, {
      getEventPage: {
        title: 'Winter festival',
        sections: [
          { bgImage: { src: '/static/images/calendar_image.png', aspectRatio: 2 } },
          {},
          null,
        ],
        button: { text: 'Get jam', deepLink },
      },
    });
    await openScreen(page, 'Event', { eventId: 'winter' });
  };

  test('opens the screen that it advertises', async ({ page, signIn }) => {
    await signIn();
    await open(page, '/iap');
    await expect(page.getByRole('heading', { name: 'Winter festival' })).toBeVisible();
    await link(page).click();
    await expect(page.getByRole('heading', { name: chinese.myJam })).toBeVisible();
  });

  test('opens no address outside the app', async ({ page, signIn }) => {
    await signIn();
    // The path is the same as in the test above, and only the foreign host in front of it differs.
    // The refusal must therefore come from the host, and the person must stay on the page.
    await open(page, 'https://elsewhere.example/iap');
    await link(page).click();
    await expect(page.getByText('Couldn’t open this link')).toBeVisible();
    await expect(link(page)).toBeVisible();
  });

  test('says that it could not be loaded, and can be left', async ({ page, signIn }) => {
    await signIn();
    // Opens the screen without the helper, so getEventPage has no answer and loading fails.
    await openScreen(page, 'Event', { eventId: 'winter' });
    await expect(page.getByText('Couldn’t load this')).toBeVisible();
    await back(page).click();
    await expect(chats(page)).toBeVisible();
  });
});

test.describe('the daily wheel', () => {
  const spin = (page: Page) => button(page, 'Spin');
  // A spin takes two presses, because the first opens this question, whose own button is also
  // named Spin.
  const question = (page: Page) =>
    page.getByRole('dialog', { name: 'Use up your chat tickets before you spin!' });
  const prize = (page: Page) => page.getByRole('dialog', { name: /^Congratulations, you won/ });
  const turns = (page: Page) => page.evaluate('window.turns');

  // The languages are JSON inside a string, not an object. Without this answer the screen says
  // that there is nothing, as the last test of this group shows. The label of a sector is awaited
  // so that the wheel is there before a test goes on.
  async function openWheel(page: Page) {
    await answer(page, { dailyRouletteBannerShowableLanguages: '{"languageCodes": ["en"]}' });
    await openScreen(page, 'Roulette');
    await expect(page.getByText('Chat ticket 8')).toBeVisible();
  }

  /**
   * Lets the service choose the sector with six tickets, and counts how often the wheel is turned.
   * It turns until `stopWheel` is called.
   */
  const pickSix = (page: Page) =>
    page.evaluate(`
      window.turns = 0;
      const end = new Promise((come) => { window.stopWheel = come; });
      vantle.answer('spinDailyCheckInRoulette', async () => {
        window.turns += 1;
        await end;
        return { pickedRuleIndex: 5 };
      });
    `);

  async function turnWheel(page: Page) {
    await spin(page).click();
    await question(page).getByRole('button', { name: 'Spin' }).click();
  }

  // Judges the position by geometry. The line of text above the wheel is the fixed mark, and the
  // sector at the pointer has to be centred below it and close to it.
  async function expectAtPointer(page: Page, label: string) {
    const [found, first] = [page.getByText(label), page.getByText('You get one spin a day!')];
    const [place, above] = [await found.boundingBox(), await first.boundingBox()];
    // boundingBox gives null for an element that is not visible. The error names the cause, and
    // the type is narrowed for the sums below.
    if (!place || !above) throw new Error('The wheel is not there');
    // A precision of -1 allows a difference of less than 5 pixels. With the mark centred at 200, a
    // sector centred at 204 passes and one at 206 fails.
    expect(place.x + place.width / 2).toBeCloseTo(above.x + above.width / 2, -1);
    // A sector at the bottom of the wheel can be centred as well, so the distance from the text is
    // limited too: 159 pixels pass, 160 do not.
    expect(place.y - above.y).toBeLessThan(160);
  }

  test('turns once, even if it is tapped several times, and stops at the prize', async ({
    page,
    signIn,
  }) => {
    await signIn();
    await openWheel(page);
    await pickSix(page);
    const agree = question(page).getByRole('button', { name: 'Spin' });
    // Doubles the presses on the way to a spin: on the first button, on the agreement, and on the
    // first button again while the wheel is turning. The answer waits for stopWheel, so all these
    // taps fall before the end of the spin.
    await tapTwice(spin(page), () => expect(agree).toBeVisible());
    await tapTwice(agree);
    await tapTwice(spin(page));
    await expect(question(page)).toHaveCount(0);

    await page.evaluate('stopWheel()');
    await expect(prize(page)).toContainText('6Chat ticket');
    // The counter rises with each request, so 1 proves that the extra taps never reached the
    // service.
    expect(await turns(page)).toBe(1);
    // The pickedRuleIndex of 5 from pickSix belongs to the sector labelled Chat ticket 6, and this
    // label must have come to rest at the pointer.
    await expectAtPointer(page, 'Chat ticket 6');
    await confirm(page).click();
    await expect(spin(page)).toHaveCount(0);
  });

  test('does not turn for people who want less motion, and shows their prize at once', async ({
    page,
    signIn,
  }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await signIn();
    await openWheel(page);
    await pickSix(page);
    // The clock is stopped once the wheel is open and before it is started. From here the test
    // moves the time of the page itself with runFor.
    await stopClock(page);
    await turnWheel(page);
    await page.evaluate('stopWheel()');
    // The app gets only a few milliseconds. A wheel that turns needs two seconds.
    await expect(async () => {
      // Each try moves the clock of the page by 1 ms, while the timeout of 100 ms passes in real
      // time. Twenty tries add just 20 ms for the app, so a turn of two seconds could not finish
      // unnoticed.
      await page.clock.runFor(1);
      await expect(prize(page)).toBeVisible({ timeout: 100 });
    }).toPass();
    // Lets the position settle, and still stays far below the time of a turn.
    await page.clock.runFor(100);
    await expectAtPointer(page, 'Chat ticket 6');
  });

  test('returns to its start after a failure, and can be turned again', async ({
    page,
    signIn,
  }) => {
    await signIn();
    await openWheel(page);
    // pickSix was not called, so the spin has no answer and fails. The wheel then has to stand at
    // Chat ticket 1 again.
    await turnWheel(page);
    await expect(failure(page)).toBeVisible();
    await expectAtPointer(page, 'Chat ticket 1');
    // This time an answer comes, but its index must not lead to a prize: 12 has to end in the same
    // notice as a failed call.
    await answer(page, { spinDailyCheckInRoulette: { pickedRuleIndex: 12 } });
    // The first notice has to be gone before the next turn. Otherwise the check after that turn
    // could find the old one and pass too early.
    await expect(failure(page)).toHaveCount(0);
    await turnWheel(page);
    await expect(failure(page)).toBeVisible();
    await expect(prize(page)).toHaveCount(0);
    await spin(page).click();
    await expect(question(page)).toBeVisible();
  });

  test('cannot be turned before tomorrow if the person has already checked in', async ({
    page,
    service,
    signIn,
  }) => {
    // The record carries the present time, so it counts as the check-in of today, and it is stored
    // before the person signs in.
    await service.putRecord('daily-check-ins', 'now', { userId: 'demo', createdAt: Date.now() });
    await signIn();
    await openWheel(page);
    await spin(page).click();
    await expect(page.getByText(/Come back in/)).toBeVisible();
    await expect(question(page)).toHaveCount(0);
  });

  test('says that there is nothing where it is not offered, and can be left', async ({
    page,
    signIn,
  }) => {
    await signIn();
    await openScreen(page, 'Roulette');
    await expect(page.getByText('Nothing here yet')).toBeVisible();
    await back(page).click();
    await expect(chats(page)).toBeVisible();
  });
});

test('the page of chat tickets shows which were received and which were used, and leads to the wheel', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatTickets');
  await expect(page.getByText('Nothing here yet')).toBeVisible();

  // The screen is not opened again after these answers, so the page has to replace its empty
  // notice by itself.
  await answer(page, {
    dailyRouletteBannerShowableLanguages: '{"languageCodes": ["en"]}',
    getDailyCheckInOperation: { rouletteEnabled: true },
    getUserWallet: { ticketCount: 7 },
  });
  // The answer repeats the requested type and gives the amount 3 for either tab. The sign must
  // therefore come from the app, which shows +3 for received tickets and -3 for used ones.
  await page.evaluate(`
    vantle.answer('getNextChatTicketTransactions', ({ transactionType }) => ({
      transactions: [{ id: '1', amount: 3, reason: transactionType, transactionType, createdAt: 0 }],
    }));
  `);
  await expect(page.getByText('+3')).toBeVisible();
  await expect(page.getByText('7', { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Used' }).click();
  await expect(page.getByText('-3')).toBeVisible();
  await expect(page.getByText('+3')).toHaveCount(0);
  await button(page, 'Spin the daily wheel for free chat tickets').click();
  await expect(button(page, 'Spin')).toBeVisible();
});

test.describe('the page of free rewards', () => {
  // Names both languages because the tests of this group run in English and, at the end, in
  // Japanese.
  const languages = '{"languageCodes": ["en", "ja"]}';
  const video = (page: Page) => button(page, /^Watch an ad, get 3 jam/);
  const picture = { en: { src: '/static/images/calendar_image.png' }, aspectRatio: 3 };

  // Takes the age of the last video in seconds and turns it into a time: 60 becomes the present
  // minus 60,000 ms. The answer is fixed at this moment and does not grow older with later calls.
  // Waiting for the video button ensures that a test can press it at once.
  async function openBenefits(page: Page, today: { count: number; secondsAgo: number }) {
    await answer(page, {
      benefitFactoryBannerShowableLanguages: languages,
      dailyCheckInBannerShowableLanguages: languages,
      videoRewardBannerShowableLanguages: languages,
      getBenefitFactorySetting: { headerImage: picture, dailyJam: picture },
      getDailyVideoAds: {
        count: today.count,
        lastRewardedAt: Date.now() - today.secondsAgo * 1000,
      },
    });
    await openScreen(page, 'BenefitFactory');
    await expect(video(page)).toBeVisible();
  }

  // The press must open a notice instead of a video. The notice is closed and its absence awaited,
  // so that it cannot cover what a test does next.
  async function expectNotice(page: Page, text: string | RegExp) {
    await video(page).click();
    const notice = page.getByRole('dialog', { name: text });
    await confirm(notice).click();
    await expect(notice).toHaveCount(0);
  }

  test('gives jam for a video, and then waits for a minute', async ({ page, service, signIn }) => {
    await signIn();
    // A press waits until the app knows how many videos people can watch in a day.
    await service.fault({ path: '/reward-points/VIDEO_AD', delayMs: 3000, times: 1 });
    // Sixty seconds have passed since the last video, so the wait of one minute is over and the
    // press may start another.
    await openBenefits(page, { count: 2, secondsAgo: 60 });
    await video(page).click();
    // Nothing answers claimRewardedAdPoints yet, so the first video ends without jam.
    await expect(page.getByText('Couldn’t add your jam.')).toBeVisible();

    // The service counts the video, but its answer is lost, and no live event tells the app about
    // it.
    await page.evaluate(`
      let today = { count: 2 };
      vantle.answer('getDailyVideoAds', async () => today);
      vantle.answer('claimRewardedAdPoints', () => {
        today = { count: 3, lastRewardedAt: Date.now() };
        throw new Error('offline');
      });
    `);
    // The claim raises the count from 2 to 3 before it throws. The app can learn of the success
    // only by asking for getDailyVideoAds again and comparing.
    await video(page).click();
    await expect(page.getByText('You’ve received your jam')).toBeVisible();
    // The pattern accepts 0:40 to 0:69. A countdown from one minute therefore still passes when
    // the check comes up to twenty seconds late.
    await expect(page.getByText(/^0:[456]\d$/)).toBeVisible();
    await expectNotice(page, 'You can watch one ad a minute');
  });

  test('offers no more videos when the daily limit is reached', async ({ page, signIn }) => {
    await signIn();
    // The last video was 5 seconds ago, so the wait of a minute would still be running. With ten
    // videos watched the daily limit must win: no countdown appears, and the notice speaks of
    // today.
    await openBenefits(page, { count: 10, secondsAgo: 5 });
    await expect(page.getByText(/^0:\d\d$/)).toHaveCount(0);
    await expectNotice(page, /^No more ads for today/);
  });

  test('collects the daily jam', async ({ page, signIn }) => {
    await signIn();
    await openBenefits(page, { count: 0, secondsAgo: 60 });
    await button(page, 'Check-in jam').click();
    await expect(page.getByText('Check-in reward received')).toBeVisible();
    // The second press on the same button finds the jam of today already collected, and has to
    // name the time left instead of giving more.
    await button(page, 'Check-in jam').click();
    await expect(page.getByText(/Come back in/)).toBeVisible();
  });

  test('says that it could not be loaded, and can be left', async ({ page, signIn }) => {
    await signIn();
    // The page is offered in this language, but getBenefitFactorySetting has no answer. This has
    // to show as a failed load and not as an empty page.
    await answer(page, { benefitFactoryBannerShowableLanguages: languages });
    await openScreen(page, 'BenefitFactory');
    await expect(page.getByText('Couldn’t load this')).toBeVisible();
    await back(page).click();
    await expect(chats(page)).toBeVisible();
  });

  test.describe('in Japanese', () => {
    test.use({ locale: 'ja' });

    test('leads to the missions', async ({ page, signIn }) => {
      await signIn();
      await answer(page, {
        showJaOfferwallBanner: true,
        benefitFactoryBannerShowableLanguages: languages,
        offerwallBannerShowableLanguages: languages,
        getBenefitFactorySetting: { mission: { ja: { src: '' }, aspectRatio: 3 } },
      });
      await openScreen(page, 'BenefitFactory');
      // The wait begins before the press, because a request that is sent at once could otherwise
      // pass before anything listens for it. It is awaited only after the press, as it could not
      // end earlier.
      const missions = page.waitForRequest(/\/pages\/messages\?u=demo$/);
      await page.getByRole('button', { name: /ミッション/ }).click();
      await missions;
    });
  });
});
