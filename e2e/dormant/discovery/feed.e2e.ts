/*
 * Tests the feed of recommended scenes, the settings behind it and the list of liked scenes. The
 * prepared answers keep their state in globals of the page, such as recommended, liked and saved,
 * which the tests read or change between two steps through page.evaluate. Refusals are tested by
 * leaving a call without an answer, by fail, or by a fault in the service, and the same screen
 * then has to recover.
 */
import { roomTools } from '../../steps/room';
import { tapTwice } from '../../steps/tapTwice';
import {
  answer,
  back,
  expect,
  fail,
  openScreen,
  type Page,
  retry,
  save,
  sendButton,
  startChat,
  test,
} from '../../test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Several buttons can bear this name at once, and a click on a locator with several matches fails,
 * so the last one is taken.
 */
const next = (page: Page) => button(page, 'Next').last();

/** Recommends one character. The person has not liked its first scene yet. */
async function recommend(page: Page, chatbotId: string) {
  // The script below uses vantle at once and would throw if the app had not set it yet.
  await page.waitForFunction('window.vantle');
  // The answers read the globals when they are called. A test can therefore assign recommended or
  // liked later and change the next answer without registering it again. The id is pasted between
  // single quotes, so it must not contain one.
  await page.evaluate(`
    window.recommended = ['${chatbotId}'];
    vantle.answer('getChatbotRecommendations', async () => recommended);
    window.liked = false;
    vantle.answer('getIsUserLikedFirstSituation', async () => liked);
    vantle.answer('addUserLikedFirstSituation', async () => { liked = true; });
    vantle.answer('removeUserLikedFirstSituation', async () => { liked = false; });
  `);
}

test('without recommendations the feed says so, and people can leave its screens', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'Recommendation');
  const nothing = page.getByText('No opening scenes to recommend');
  await expect(nothing).toBeVisible();
  await button(page, 'Refresh').last().click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(nothing).toBeVisible();
  await button(page, 'Liked characters').click();
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await back(page).click();
  await button(page, 'For You settings').click();
  await back(page).click();
  await expect(nothing).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('people can like a recommended scene, begin a chat with a first line, and ask for new scenes', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('vex');
  await signIn();
  await recommend(page, 'vex');
  await openScreen(page, 'Recommendation');
  const heart = page.getByRole('checkbox', { name: 'Like' });
  await expect(heart).toBeInViewport();
  await heart.click();
  await expect(heart).toBeChecked();
  // A double tap on a scene only ever likes it. It never removes a like.
  const scene = page.getByText('The lights come up');
  // The heart has already liked the scene, so a double tap that toggled would turn liked to false
  // here. Once the heart has removed the like, the same double tap has to set it again.
  await tapTwice(scene);
  expect(await page.evaluate('liked')).toBe(true);
  await heart.click();
  await expect(heart).not.toBeChecked();
  await tapTwice(scene);
  await expect(heart).toBeChecked();
  // Takes the like away, so that a like caused by the double tap in the text field would show as
  // true below.
  await heart.click();
  await expect(heart).not.toBeChecked();

  // A double tap in the text field only selects a word, and likes nothing.
  await page.getByRole('textbox').fill('I will leave the door open.');
  await tapTwice(page.getByRole('textbox'));
  // Following and waiting for its alert gives an unwanted like time to arrive before liked is
  // read.
  await button(page, 'Follow').click();
  await expect(page.getByRole('alert')).toBeVisible();
  expect(await page.evaluate('liked')).toBe(false);

  await sendButton(page).click();
  await startChat(page.getByRole('dialog')).click();
  await expect(roomTools(page)).toBeVisible();
  // The line must stand in the text field of the room, carried over from the feed and still
  // unsent.
  await expect(page.getByRole('textbox')).toHaveValue('I will leave the door open.');
  await back(page).click();

  await next(page).click();
  await expect(page.getByText('You’ve seen all the opening scenes')).toBeInViewport();
  // Replaces the list behind the prepared answer, so only a new question, asked by Refresh, can
  // bring Sorrel.
  await page.evaluate(`recommended = ['sorrel']`);
  await button(page, 'Refresh').last().click();
  await expect(page.getByRole('button', { name: /^Sorrel/ }).last()).toBeInViewport();
});

test('the choices for recommendations outlast a refused save, and late answers do not overwrite them', async ({
  page,
  signIn,
}) => {
  await signIn('newcomer');
  await openScreen(page, 'ChatbotRecommendationSetting');
  await page.getByRole('radio', { name: 'Female' }).click();
  const slider = page.getByRole('slider', { name: 'Recommendation mix' });
  // One step to the right sets the share of new characters to 25%, which is saved as a
  // newestPreferenceWeight of 0.25.
  await slider.press('ArrowRight');
  await expect(page.getByText('New 25%')).toBeVisible();
  await button(page, 'All').click();
  // The saved codes keep the order of these presses, 'ja' before 'en', although the button names
  // English first.
  await page.getByRole('checkbox', { name: '日本語' }).click();
  await page.getByRole('checkbox', { name: 'English' }).click();
  await button(page, 'Done').click();
  await expect(button(page, 'English and 1 more')).toBeVisible();
  await save(page).click();
  await expect(page.getByRole('alert')).toBeVisible();

  // These settings arrive after the person has chosen. MALE must not replace the chosen Female,
  // but the hashtags and the switch were not touched and take the loaded values.
  await answer(page, {
    getChatbotRecommendationSetting: {
      gender: 'MALE',
      tagIds: ['fantasy'],
      enableHarmfulContent: true,
      updatedAt: 1,
    },
  });
  await page.evaluate(`
    vantle.answer('saveChatbotRecommendationSetting', async (setting) => { window.saved = setting; });
  `);
  await expect(page.getByText('#fantasy')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Female' })).toBeChecked();
  // Only adults may switch this on, but everybody may switch it off.
  const harmful = page.getByRole('switch');
  await harmful.click();
  await expect(harmful).not.toBeChecked();
  await harmful.click();
  // The text is there twice: once as the answer to this press, and once below the switch.
  await expect(page.getByText('Only verified adults can turn this on')).toHaveCount(2);
  await save(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  // The result joins both sources. Gender, languages and weight come from the person, fantasy from
  // the late answer, and the switch, loaded as on, was turned off by hand and refused to go on
  // again.
  expect(await page.evaluate('saved')).toEqual({
    tagIds: ['fantasy'],
    dislikeTagIds: [],
    gender: 'FEMALE',
    languageCodes: ['ja', 'en'],
    enableHarmfulContent: false,
    newestPreferenceWeight: 0.25,
  });
});

test('settings that could not be loaded cannot be overwritten', async ({ page, signIn }) => {
  await signIn();
  // The failure is set before the screen opens, so that its first load already meets it. The form
  // must then hide the save button, or its defaults could replace settings that nobody has seen.
  await fail(page, 'getChatbotRecommendationSetting');
  await openScreen(page, 'ChatbotRecommendationSetting');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(save(page)).toBeHidden();
  await expect(retry(page)).toBeVisible();
  await answer(page, { getChatbotRecommendationSetting: { gender: 'MALE' } });
  // The match has to be exact: a loose one ignores case, and 'male' is also a part of 'Female'.
  await expect(page.getByRole('radio', { name: 'Male', exact: true })).toBeChecked();
});

test('if the hashtags could not be loaded, a retry loads them, and a search finds them', async ({
  page,
  service,
  signIn,
}) => {
  // Makes Tag0 to Tag34. The check of nth(30) below looks for the 31st checkbox, so the list has
  // to be longer than that.
  const hashtagNames = Array.from({ length: 35 }, (_, index) => `Tag${index}`);
  await service.patchRecord('chatbots', 'vex', { hashtagNames });
  await signIn();
  await openScreen(page, 'ChatbotRecommendationSetting');
  // The fault comes after the screen has opened and before the sheet does, so it is the sheet that
  // has to show the alert and offer the retry.
  await service.fault({ path: '/hashtags', status: 403 });
  await page.getByRole('group', { name: 'Preferred hashtags' }).getByRole('button').first().click();
  const sheet = page.getByRole('dialog', { name: 'Preferred hashtags' });
  await expect(sheet.getByRole('alert')).toBeVisible();
  await service.clearFaults();
  await retry(sheet).click();
  // The list has loaded more than its first page, although nobody has scrolled.
  await expect(sheet.getByRole('checkbox').nth(30)).toBeAttached();

  const search = sheet.getByRole('searchbox');
  // The search has to ignore the leading #, the capitals and the space at the end to find Tag34,
  // and no other hashtag may remain.
  await search.fill('#TAG34 ');
  await expect(sheet.getByRole('checkbox')).toHaveText(['#Tag34']);
  await search.fill('no such tag');
  await expect(sheet.getByText('No results')).toBeVisible();
});

test('the list of liked scenes leads to their characters', async ({ page, signIn }) => {
  await signIn();
  await recommend(page, 'vex');
  // This must follow recommend, which sets liked to false. The press on the heart below then
  // removes a like instead of adding one.
  await page.evaluate('liked = true');
  await answer(page, {
    getUserLikedFirstSituations: { userLikedFirstSituations: [{ chatbotId: 'vex' }] },
  });
  await openScreen(page, 'UserLikedFirstSituationList');
  await page.getByRole('checkbox', { name: 'Like' }).click();
  // The app removes the like in its own time after the press, so the value is polled and not read
  // once.
  await expect.poll(() => page.evaluate('liked')).toBe(false);
  await button(page, 'VEX').click();
  await expect(startChat(page)).toBeVisible();
});
