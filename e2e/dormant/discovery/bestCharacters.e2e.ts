/*
 * Checks the page of the best characters, with prepared lists in Korean and without them in the
 * default language. The prepared answer computes its list from the question, so the names and the
 * order of the rows reveal which sorting, hashtag and language the app has sent. The Korean test
 * changes these one after another and then looks for them again after a reload.
 */
import { answer, back, expect, openScreen, type Page, test } from '../../test';

type Asked = { by: string; category?: string[]; visibleLanguageCode?: string };

/** Gives a different list for each question, so that the rows show what the app has asked for. */
async function answerLists(page: Page) {
  await answer(page, {
    getFilterableHashtagsByLanguage: [
      { id: '1', order: 1, ko: '로맨스', en: 'Romance' },
      { id: '2', order: 2, ko: '코미디', en: 'Comedy' },
    ],
    getChatbotSettingOperation: { showBestChallengeChatbots: true },
  });
  // The hashtag is tested first and overrides the rest: Comedy gives okja alone, another hashtag
  // gives nothing. Even an empty category array would count as a hashtag, so the app has to leave
  // the field out for all characters. Without it, 'ja' selects yuzu and rei, other languages okja
  // and dohyun, and createdAt reverses the pair. A question by createdAt in 'ja' thus gives yuzu,
  // then rei.
  await page.evaluate(() => {
    const listed = ({ by, category, visibleLanguageCode }: Asked) => {
      if (category) return category.includes('Comedy') ? ['okja'] : [];
      if (visibleLanguageCode === 'ja')
        return by === 'createdAt' ? ['yuzu', 'rei'] : ['rei', 'yuzu'];
      return by === 'createdAt' ? ['dohyun', 'okja'] : ['okja', 'dohyun'];
    };
    window.vantle!.answer('getBestChallengeChatbots', async (asked: Asked) => ({
      bestChallengeChatbots: listed(asked).map((id) => ({ id, chatbotId: id })),
    }));
  });
}

/**
 * Rows are told apart from the other buttons by the ' | ' in their names. Comparing them with an
 * array checks their number and order as well as their texts.
 */
const rows = (page: Page) => page.getByRole('button', { name: / \| / });

// The app shows the best characters only in Korean, Japanese, Chinese and Thai.
test.describe('in Korean', () => {
  test.use({ language: 'ko' });

  test('the list of the best characters keeps its order and language after a restart', async ({
    page,
    signIn,
  }) => {
    await signIn();
    await answerLists(page);
    await openScreen(page, 'ChatbotSetting');
    await page.getByRole('button', { name: '선발된 베스트 캐릭터' }).click();
    await expect(page.getByRole('heading', { name: '베스트 캐릭터', exact: true })).toBeVisible();
    await expect(rows(page)).toHaveText([/오옥자/, /도현/]);

    // A name given without exact matches a part, so this finds the tab both as '최신' and as '최신순',
    // the name expected once it is selected.
    await page.getByRole('tab', { name: '최신' }).click();
    await expect(page.getByRole('tab', { name: '최신순', selected: true })).toBeVisible();
    await expect(rows(page)).toHaveText([/도현/, /오옥자/]);
    await page.getByRole('radio', { name: '코미디', exact: true }).click();
    await expect(rows(page)).toHaveText([/오옥자/]);
    await page.getByRole('radio', { name: '전체', exact: true }).click();
    await page.getByRole('button', { name: '한국어' }).click();
    const languages = page.getByRole('dialog', { name: '캐릭터의 모국어를 선택해주세요' });
    await expect(languages.getByRole('button', { name: '전체' })).toBeVisible();
    await languages.getByRole('button', { name: '日本語' }).click();
    await expect(rows(page)).toHaveText([/유즈/, /레이/]);

    await page.reload();
    // The reload drops the answers that were registered in the page, so they are given again
    // before the list opens. Nothing is chosen again: yuzu before rei can come only from a
    // question with both 'ja' and createdAt.
    await answerLists(page);
    await openScreen(page, 'BestChallengeChatbotList');
    await expect(page.getByRole('tab', { name: '최신순', selected: true })).toBeVisible();
    await expect(page.getByRole('button', { name: '日本語' })).toBeVisible();
    await expect(rows(page)).toHaveText([/유즈/, /레이/]);
    await rows(page).first().click();
    await expect(page.getByRole('heading', { name: '유즈', exact: true })).toBeVisible();
  });
});

test('without the best characters their page says so, and lets the person out', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'BestChallengeChatbotList');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Popular this hour', selected: true })).toBeVisible();
  await back(page).click();
  await expect(page.getByText('Nothing here yet')).toBeHidden();
});
