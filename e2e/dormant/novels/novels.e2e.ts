/*
 * Scenarios for the pages around the novels: the page of one novel with its episodes, banner,
 * heart and hidden story, and the list of a person's own novels. Each scenario starts signed in
 * and sets its answers before it opens a screen. Fixed answers go through `answer`, while answers
 * that depend on their argument, wait or remember something are written as functions inside the
 * page. Those functions can use only what is passed to them, and some keep their calls in the
 * global `calls`, which the scenario reads at the end.
 */
import { firstEpisode, novel, prologue } from '../../answers/novel';
import { chinese } from '../../chinese';
import { tapTwice } from '../../steps/tapTwice';
import {
  answer,
  back,
  button,
  expect,
  fail,
  heading,
  openScreen,
  type Page,
  retry,
  test,
} from '../../test';

/** Texts of the novels. They are in Korean, whatever the language of the person is. */
const words = {
  introduction: '작품 소개',
  episodes: '에피소드',
  newestFirst: '최신순',
  views: '조회수 1.3만',
  notice: '공지',
  enter: '스토리 확인하기',
  keep: '관심 작품',
  kept: '관심 작품으로 등록되었습니다.',
  hiddenStory: '의 히든 스토리',
  openHint: /^열기/,
  openAllHints: '힌트 모두 열기',
  chat: '채팅방 가기',
  own: '내 소설 보러가기',
  write: '새 소설 연재',
  ongoing: '연재중',
  latest: '회차별 현황',
  all: '전체 보기',
};

/**
 * Has a first and a third hint but no second one, so two hints are on offer and their ids are not
 * consecutive.
 */
const hiddenEpisode = {
  id: 'umbrella',
  title: 'A letter in the umbrella',
  episodeNumber: 2,
  type: 'hidden',
  payload: { keyword: 'umbrella', hint1: 'It opens on rainy days.', hint3: 'It has a handle.' },
  status: 'PUBLISHED',
};
/**
 * In ascending order, which the answer for the list of episodes below relies on.
 */
const episodes = [prologue, firstEpisode, hiddenEpisode];
/**
 * Everything that is not replaced here stays as in `novel`.
 */
const otherNovel = { ...novel, id: 'day-shift', title: 'Day shift', characters: [] };

const nothing = (page: Page) => page.getByText('Nothing here yet');

/** The arguments of the calls that the scenario records. */
const calls = (page: Page) => page.evaluate('calls');

// Runs before the body of each scenario, so answers are put into a page that is already signed in.
test.beforeEach(async ({ signIn }) => signIn());

// The language is set for this group alone, and here the title of the novel contains a Korean name
// instead of "Hannah".
test.describe('in Korean', () => {
  test.use({ language: 'ko' });

  test('the page of a character leads to its novel', async ({ page }) => {
    await answer(page, { getNovelByChatbotId: novel, getNovelById: novel });
    await openScreen(page, 'ChatbotSocialProfile', { chatbotId: novel.chatbotId });
    await page.getByRole('tab', { name: '콘텐츠' }).click();
    await button(page, /Night shift/).click();
    await expect(heading(page, 'Night shift for 하늘')).toBeVisible();
  });
});

test('the page of a novel leads to its episodes, and to other novels of its author', async ({
  page,
}) => {
  await answer(page, {
    getChatbotEpisode: prologue,
    getNovelsByUserId: [novel, otherNovel, { ...otherNovel, id: 'draft', status: 'PENDING' }],
  });
  // These two answers depend on what the page asks for, so they are functions in the page. The
  // novels and episodes are handed over as an argument because such a function cannot see the
  // variables of the scenario.
  await page.evaluate(
    ({ novels, list }) => {
      window.vantle?.answer('getNovelById', async ({ novelId }: { novelId: string }) =>
        novels.find(({ id }) => id === novelId),
      );
      window.vantle?.answer('getEpisodesByNovelId', async (by: { orderDirectionStr: string }) =>
        by.orderDirectionStr === 'asc' ? list : list.toReversed(),
      );
    },
    { novels: [novel, otherNovel], list: episodes },
  );
  await openScreen(page, 'ChatbotNovelDetail', { novelId: novel.id });
  await expect(heading(page, 'Night shift for Hannah')).toBeVisible();
  await expect(page.getByRole('img', { name: words.views })).toBeVisible();

  const rows = button(page, /The sound of a door|Two keys|A letter in the umbrella/);
  // A list of patterns checks the number of rows and their order together.
  await expect(rows).toHaveText([
    /The sound of a door/,
    /Two keys for Hannah/,
    /A letter in the umbrella/,
  ]);
  await page.getByRole('radio', { name: words.newestFirst }).click();
  await expect(rows.first()).toHaveText(/A letter in the umbrella/);

  await button(page, /The sound of a door/).click();
  await expect(button(page, words.enter)).toBeVisible();
  await page.keyboard.press('Escape');

  // Scrolls down before the place of the tab is measured. At the top of the page, a shorter tab
  // would have no reason to move anything.
  await button(page, 'Day shift').scrollIntoViewIfNeeded();
  const introduction = page.getByRole('tab', { name: words.introduction });
  const place = await introduction.boundingBox();
  await introduction.click();
  await expect(page.getByText('One of its books is for Hannah.')).toBeVisible();
  // The tab with the introduction is shorter. The page must stay where it is all the same.
  expect(await introduction.boundingBox()).toEqual(place);
  await expect(button(page, 'Day shift')).toHaveCount(1);
  await button(page, 'Day shift').click();
  await expect(heading(page, 'Day shift')).toBeVisible();
  await expect(page.getByRole('tab', { name: words.episodes })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  // Leaves the second novel. The first one is still on its introduction, although the second one
  // opened on its episodes.
  await page.keyboard.press('Escape');
  await expect(page.getByText('One of its books is for Hannah.')).toBeVisible();
});

// The setting with the banner takes a second longer than the novel. The page has to wait for both,
// or the banner would push the content down later.
test('the banner on the page of a novel appears together with the page, and opens its own link', async ({
  page,
  service,
}) => {
  const linkUrl = `${service.address}/pages/creator-tips`;
  const image = { src: '/static/images/badge_banner.svg', aspectRatio: 4 };
  await answer(page, { getNovelById: novel });
  await page.evaluate(
    (setting) =>
      window.vantle?.answer('getChatbotNovelSetting', async () => {
        // Makes the setting arrive clearly after the novel.
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return setting;
      }),
    { chatTicketBenefitEnabled: true, notice: { linkUrl, image } },
  );
  await openScreen(page, 'ChatbotNovelDetail', { novelId: novel.id });
  await expect(heading(page, 'Night shift for Hannah')).toBeVisible();
  const banner = page.getByRole('link', { name: words.notice });
  // `count` looks once and does not wait, unlike `toHaveCount`. The banner must therefore be there
  // as soon as the heading is.
  expect(await banner.count()).toBe(1);
  // Starts waiting before the click, so that a window that opens quickly is not missed.
  const opened = page.waitForEvent('popup');
  await banner.click();
  expect((await opened).url()).toBe(linkUrl);
});

test('quick taps on the heart save a novel only once, and a failure is shown', async ({ page }) => {
  await answer(page, { getNovelById: novel });
  await page.evaluate(() => {
    // `made` has each attempt to save, `kept` only what was saved. A second tap would show in
    // `made` even while the first one is still being saved.
    const made: unknown[] = [];
    const kept: unknown[] = [];
    Object.assign(window, { calls: made });
    // Answers with a copy, so the page does not hold the array that changes here.
    window.vantle?.answer('getMyChatbotNovelInterests', async () => [...kept]);
    window.vantle?.answer('createChatbotNovelInterest', async (interest: unknown) => {
      made.push(interest);
      // Keeps the first save under way for a second, long enough for the second tap to fall into
      // it.
      await new Promise((resolve) => setTimeout(resolve, 1000));
      kept.push(interest);
    });
  });
  await openScreen(page, 'ChatbotNovelDetail', { novelId: novel.id });
  const heart = page.getByRole('checkbox', { name: words.keep });
  await tapTwice(heart);
  await expect(page.getByText(words.kept)).toBeVisible();
  await expect(heart).toBeChecked();
  expect(await calls(page)).toEqual([{ novelId: novel.id }]);

  // This scenario has no answer for taking a novel off the list, so the click fails and the heart
  // has to stay checked.
  await heart.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(heart).toBeChecked();
});

test('hints for a hidden story are bought one at a time, and each one appears in its place', async ({
  page,
}) => {
  await answer(page, {
    getNovelById: novel,
    getEpisodesByNovelId: episodes,
    getChatbotEpisode: hiddenEpisode,
  });
  await page.evaluate(() => {
    const made: unknown[] = [];
    // Stands for what the person has bought. It starts empty, and the page sees a new hint only
    // when it asks for the session again.
    const session: Record<string, boolean> = {};
    Object.assign(window, { calls: made });
    window.vantle?.answer('getChatbotHiddenEpisodeSession', async () => ({ ...session }));
    window.vantle?.answer('purchaseEpisodeHintMulti', async ({ hintId }: { hintId: string }) => {
      // Noted before the wait and before the error, so a double tap and a failed purchase would
      // both be in the list.
      made.push(hintId);
      await new Promise((resolve) => setTimeout(resolve, 1000));
      if (hintId === 'hint3') throw new Error('no answer');
      session.isHintBought1 = true;
    });
  });
  await openScreen(page, 'ChatbotNovelDetail', { novelId: novel.id });
  await button(page, /A letter in the umbrella/).click();
  const story = page.getByRole('dialog', { name: words.hiddenStory });
  // The pattern is tied to the start of the name. Otherwise the button that opens all hints, whose
  // name ends in the same word, would match as well.
  const hints = story.getByRole('button', { name: words.openHint });
  await expect(hints).toHaveCount(2);
  await tapTwice(hints.first());
  await expect(story.getByText('It opens on rainy days.')).toBeVisible();
  // With one of the two hints bought, opening all of them at once is no longer possible.
  await expect(story.getByRole('button', { name: words.openAllHints })).toBeDisabled();
  // Needs no `first()`: the bought hint has lost its button, and a click on a locator demands
  // exactly one match.
  await hints.click();
  await expect(story.getByRole('alert')).toBeVisible();
  // After a failure the button must be usable again, so that the person can retry.
  await expect(hints).toBeEnabled();
  // `hint1` is there once in spite of the double tap, and `hint3` is there although its purchase
  // failed.
  expect(await calls(page)).toEqual(['hint1', 'hint3']);

  await story.getByRole('button', { name: words.chat }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
});

test('the authors of novels see their latest episodes, and edit them on a website', async ({
  page,
}) => {
  // Seven episodes, more than the page shows. Index 0 is "Night 1" and index 6 is "Night 7".
  const many = Array.from({ length: 7 }, (_, index) => ({
    ...firstEpisode,
    id: `episode-${index}`,
    title: `Night ${index + 1}`,
  }));
  await answer(page, { getNovelsByUserId: [novel, otherNovel] });
  await page.evaluate((list) => {
    const made: unknown[] = [];
    Object.assign(window, { calls: made });
    window.vantle?.answer('getEpisodesByNovelId', async ({ novelId }: { novelId: string }) => {
      made.push(novelId);
      return list;
    });
  }, many);
  await page.getByRole('tab', { name: chinese.profile }).click();
  await button(page, words.own).click();
  await expect(page.getByText(words.ongoing)).toHaveCount(2);
  await button(page, words.latest).first().click();
  // The last five of the seven, the newest first: Night 7 down to Night 3.
  await expect(page.getByText(/^Night \d/)).toHaveText([7, 6, 5, 4, 3].map((n) => `Night ${n}`));
  // Two novels are listed, but episodes were requested for just the one that was opened, and once.
  expect(await calls(page)).toEqual([novel.id]);
  const site = page.waitForEvent('popup');
  await button(page, words.all).click();
  expect(new URL((await site).url()).pathname).toBe('/sorrelwick/novels/night-shift');
});

test('if a novel or its episodes could not be loaded, they are loaded again', async ({ page }) => {
  await fail(page, 'getNovelById');
  await openScreen(page, 'ChatbotNovelDetail', { novelId: novel.id });
  await expect(retry(page)).toBeVisible({ timeout: 15_000 });
  // Set before the novel can load, so that the request for its episodes meets the failure.
  await fail(page, 'getEpisodesByNovelId');
  // Nobody presses the retry button in this scenario. The page has to recover once an answer is
  // there.
  await answer(page, { getNovelById: novel });
  await expect(heading(page, 'Night shift for Hannah')).toBeVisible();
  await expect(retry(page)).toBeVisible({ timeout: 15_000 });
  await answer(page, { getEpisodesByNovelId: episodes });
  await expect(button(page, /The sound of a door/)).toBeVisible();
});

test("if the person's own novels could not be loaded, they are loaded again", async ({ page }) => {
  await fail(page, 'getNovelsByUserId');
  await openScreen(page, 'MyNovels');
  await expect(page.getByText('Couldn’t load this')).toBeVisible({ timeout: 15_000 });
  // An empty list is a valid answer: the error gives way to the note that there is nothing yet,
  // and writing a novel is still offered.
  await answer(page, { getNovelsByUserId: [] });
  await expect(nothing(page)).toBeVisible();
  await expect(button(page, words.write)).toBeVisible();
});

test('without any novels, the pages say so at once and can be left', async ({ page }) => {
  await openScreen(page, 'MyNovels');
  await expect(nothing(page)).toBeVisible();
  await back(page).click();
  await openScreen(page, 'ChatbotNovelDetail', { novelId: 'gone' });
  await expect(nothing(page)).toBeVisible();
  await page.getByRole('checkbox', { name: words.keep }).click();
  // The message must be one for people, without the name of the operation that failed.
  await expect(page.getByRole('alert')).not.toContainText('ChatbotNovelInterest');
  await back(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
