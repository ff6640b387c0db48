import { chinese } from '../chinese';
import type { Service } from '../Service';
import {
  field,
  fillIn,
  fillRequired,
  untilKept,
  openCard,
  openForm,
  own,
  pickOrigin,
  pickScene,
  required,
  texts,
  notice,
  complaint,
  shownPicture,
} from '../steps/characterForm';
import { pickPicture } from '../steps/pickPicture';
import { tapTwice } from '../steps/tapTwice';
import {
  back,
  confirm,
  done,
  expect,
  heading,
  letTimePass,
  openScreen,
  startChat,
  test,
} from '../test';

const writes = async (service: Service) =>
  (await service.requests())
    .filter(({ method, path }) => method !== 'GET' && /^\/(uploads|chatbots)/.test(path))
    .map(({ method, path }) => `${method} /${path.split('/')[1]}`);

/** Texts of the form in Korean. */
const korean = {
  name: '이름',
  age: '나이',
  addPhoto: '사진 추가',
  more: '더보기',
  reset: '초기화',
  wasReset: '모든 내용이 초기화되었습니다.',
  done: '완료',
};

test.beforeEach(async ({ signIn }) => signIn('newcomer'));

test('a character with every field filled in is saved completely, and comes first in the lists', async ({
  page,
  service,
}) => {
  // The app loads this list before the new character exists. So it has to notice later that the
  // list is old.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('radio', { name: chinese.newest, exact: true }).click();
  await expect(page.getByRole('button', { name: /^Old Thistle/ })).toBeInViewport();
  await openForm(page);
  await fillRequired(page);
  await fillIn(page, [chinese.classicLine, chinese.story]);
  await page.getByRole('button', { name: 'Choose hashtags' }).click();
  for (const name of ['island', 'storm', 'ships', 'gulls', 'night']) {
    await page.getByPlaceholder('Enter a hashtag without the #').fill(`${name} `);
    await page.getByRole('button', { name: 'Add', exact: true }).click();
  }
  await done(page).last().click();
  await openCard(page, 'Opening scene');
  await fillIn(page, ['Opening situation', 'First message']);
  await pickScene(page);
  await openCard(page, 'Character details');
  await fillIn(page, ['Likes', 'Dislikes']);
  await page.getByRole('button', { name: /^Birthday/ }).click();
  await page.getByLabel('Birthday').last().fill('2001-02-03');
  await confirm(page).click();
  await page.getByRole('button', { name: /Add more info/ }).click();
  await page.getByPlaceholder('Enter a title').fill('A secret');
  await page.keyboard.press('Enter');
  await expect(page.getByPlaceholder('Enter the details')).toBeFocused();
  await page.keyboard.type('Cannot swim.');
  await page.getByRole('radio', { name: 'Public', exact: true }).click();
  await field(page, 'Chat room code').fill('0412');
  await done(page).click();
  const cards = page.getByRole('button', { name: new RegExp(`^(${texts.Name}|Old Thistle)`) });
  await expect(cards.first()).toContainText(texts.Name);
  await page.getByRole('tab', { name: chinese.profile }).click();
  await expect(page.getByText(texts.Name).filter({ visible: true }).first()).toBeVisible();

  const [character, ...others] = await own(service);
  expect(others).toEqual([]);
  expect(character).toMatchObject({
    name: texts.Name,
    characterOrigin: 'ORIGINAL_CHARACTER',
    chatbotImageUrl: expect.stringContaining('/uploads/'),
    sceneBackgroundImageUrl: expect.stringContaining('/uploads/'),
    gender: 'OTHER',
    age: texts.Age,
    job: texts.Job,
    description: texts[chinese.classicLine],
    backgroundStory: texts[chinese.story],
    hashtagNames: ['island', 'storm', 'ships', 'gulls', 'night'],
    initSituation: texts['Opening situation'],
    greetingMessage: texts['First message'],
    birthday: '2001-02-03',
    scope: 'PUBLIC',
    chattingCode: '0412',
    languageCode: 'en',
    instructionInfos: {
      characterName: texts.Name,
      basicInfo: texts.Basics,
      characteristic: texts.Personality,
      speechPattern: texts['Speech and habits'],
      likes: texts.Likes,
      dislikes: texts.Dislikes,
      additionalInfos: [{ title: 'A secret', content: 'Cannot swim.' }],
    },
  });
  expect(character?.sceneBackgroundImageUrl).not.toBe(character?.chatbotImageUrl);
  const background = await page.request.get(String(character?.sceneBackgroundImageUrl));
  expect(background.headers()['content-type']).toBe('image/jpeg');
  // The photo says where it was taken. The app must not upload this.
  expect((await background.body()).includes('Exif')).toBe(false);
  expect(await writes(service)).toEqual([
    'PUT /uploads',
    'PUT /uploads',
    'POST /chatbots',
    'PUT /chatbots',
  ]);
});

test('people can open a new character at once, and find it when they return to their search', async ({
  page,
  service,
}) => {
  await openScreen(page, 'ChatbotSelect');
  await page.getByRole('searchbox').fill(texts.Name);
  await expect(page.getByText('No characters found')).toBeVisible();
  await page.getByRole('button', { name: 'Create character' }).click();
  await fillRequired(page);
  await done(page).click();
  await page.getByRole('button', { name: 'View', exact: true }).click();
  await expect(heading(page, texts.Name)).toBeVisible();
  await expect(startChat(page)).toBeVisible();

  // Makes the character public, as another phone would.
  const [character] = await own(service);
  expect(character?.scope).toBe('PRIVATE');
  await service.patchRecord('chatbots', character!.id, { scope: 'PUBLIC' });
  await back(page).click();
  await expect(page.getByRole('button', { name: new RegExp(texts.Name) })).toBeVisible();
});

test('the form keeps all texts and pictures when the app closes, whatever covers the form at that moment', async ({
  page,
  service,
}) => {
  await openForm(page);
  await fillRequired(page);
  await openCard(page, 'Opening scene');
  await pickScene(page);
  await page.getByRole('button', { name: 'Choose hashtags' }).click();
  await page.getByPlaceholder('Enter a hashtag without the #').fill('harbour');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await done(page).last().click();
  const keepsAll = async () => {
    for (const name of required) await expect(field(page, name)).toHaveValue(texts[name]);
    await expect(page.getByRole('button', { name: '#harbour' })).toBeVisible();
    await openCard(page, 'Opening scene');
    expect(await shownPicture(page, 'Add photo')).toEqual({ width: 100, height: 100 });
    expect(await shownPicture(page, 'Background image')).toEqual({ width: 60, height: 100 });
  };

  await untilKept(page, 'harbour');
  await page.reload();
  await openForm(page);
  await keepsAll();

  for (const [above, age] of [
    ['#harbour', 'About 1001'],
    ['Preview', texts.Age],
  ] as const) {
    await field(page, 'Age').fill(age);
    await page.getByRole('button', { name: above }).first().click();
    await untilKept(page, age);
    await page.reload();
    await openForm(page);
    await expect(field(page, 'Age')).toHaveValue(age);
  }

  await service.fault({ method: 'POST', path: '/chatbots', delayMs: 60_000, times: 1 });
  await done(page).click();
  await expect.poll(() => service.requests('POST', '/chatbots')).toHaveLength(1);
  await page.reload();
  await openForm(page);
  for (const name of required) await expect(field(page, name)).toHaveValue(texts[name]);
  await service.clearFaults();
  await expect.poll(() => own(service)).toHaveLength(1);
  await done(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(await own(service)).toMatchObject([{ age: texts.Age, hashtagNames: ['harbour'] }]);
});

test('each mistake is explained, scrolled into view and given the focus', async ({
  page,
  service,
}) => {
  await openForm(page);
  await done(page).click();
  await expect(complaint(page)).toHaveText('Please fill in all the required fields');
  await expect(field(page, 'Name')).toBeInViewport();
  await expect(field(page, 'Name')).toBeFocused();
  for (const name of required) await expect(field(page, name)).toHaveAttribute('aria-invalid');

  const origin = page.getByRole('button', { name: 'Original creation' });
  await field(page, 'Name').fill(texts.Name);
  await done(page).click();
  await expect(origin).toBeFocused();
  await expect(origin).toHaveAccessibleDescription('Please fill in all the required fields');
  await pickOrigin(page);
  await expect(page.getByRole('button', { name: 'Change' })).toBeFocused();
  await fillIn(page, required);
  await field(page, 'Name').fill('Twenty-one characters');
  await expect(page.getByText('21/20')).toBeVisible();
  await done(page).click();
  await expect(complaint(page)).toHaveText('The name can be up to 20 characters');
  await field(page, 'Name').fill(texts.Name);

  await openCard(page, 'Character details');
  await field(page, 'Likes').fill('a'.repeat(71));
  await openCard(page, 'Character details');
  await expect(field(page, 'Likes')).toHaveCount(0);
  await done(page).click();
  await expect(complaint(page)).toHaveText('Likes can be up to 70 characters');
  await expect(field(page, 'Likes')).toBeInViewport();
  await field(page, 'Likes').fill('');

  await field(page, 'Chat room code').fill('12a');
  await page.getByRole('button', { name: 'Preview' }).first().scrollIntoViewIfNeeded();
  await done(page).click();
  await expect(page.getByText('Enter 4 digits')).toBeInViewport();
  await field(page, 'Chat room code').fill('');

  await done(page).click();
  await expect(complaint(page)).toHaveText('Add a profile picture');
  const picture = page.getByRole('button', { name: 'Add photo' });
  await expect(picture).toBeInViewport();
  await expect(picture).toBeFocused();
  await expect(picture).toHaveAccessibleDescription('Add a profile picture');
  await pickPicture(page);

  const infos = page.getByRole('group', { name: /^Additional info/ });
  for (const index of [0, 1, 2, 3, 4]) {
    await page.getByRole('button', { name: /Add more info/ }).click();
    await infos.nth(index).getByPlaceholder('Enter a title').fill('A secret');
    await infos.nth(index).getByPlaceholder('Enter the details').fill('Cannot swim.');
  }
  await infos.last().getByPlaceholder('Enter the details').fill('a'.repeat(501));
  await page.getByRole('button', { name: 'Preview' }).first().scrollIntoViewIfNeeded();
  await done(page).click();
  await expect(infos.last().getByText('501')).toBeInViewport();
  await expect(infos.last().getByText('This can be up to 500 characters')).toBeInViewport();
  await infos.last().getByPlaceholder('Enter the details').fill('');
  await page.getByRole('button', { name: 'Preview' }).first().scrollIntoViewIfNeeded();
  await done(page).click();
  await expect(complaint(page)).toHaveText('Fill in all the additional info you’ve added');
  await expect(infos.last().getByPlaceholder('Enter the details')).toBeInViewport();
  expect(await writes(service)).toEqual([]);
});

test('a name may have 16 letters in English', async ({ page }) => {
  await openForm(page);
  await field(page, 'Name').fill('Sixteen letters!');
  await done(page).click();
  await expect(page.getByText('16/20')).toBeVisible();
  await expect(field(page, 'Name')).not.toHaveAttribute('aria-invalid');
});

test.describe('in Korean', () => {
  test.use({ language: 'ko' });

  test('a name of 16 letters is too long', async ({ page }) => {
    await openScreen(page, 'ChatbotCreate', {});
    const name = page.getByRole('textbox', { name: korean.name, exact: true });
    await name.fill('열여섯글자나되는아주아주긴이름이');
    await page.getByRole('button', { name: korean.done }).click();
    await expect(page.getByText('16/15')).toBeVisible();
    await expect(name).toHaveAttribute('aria-invalid');
  });
});

test('people find a draft again in another language, and clear it', async ({ page, service }) => {
  await openForm(page);
  await fillRequired(page);
  await page.getByRole('button', { name: 'Save draft' }).click();
  await expect(notice(page)).toHaveText('Draft saved');
  await field(page, 'Age').fill('Written later');
  await back(page).click();
  await page.getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await openForm(page);
  await expect(field(page, 'Age')).toHaveValue(texts.Age);
  await field(page, 'Age').fill('Written later');
  await untilKept(page, 'Written later');
  await page.reload();
  await openForm(page);
  await expect(field(page, 'Age')).toHaveValue('Written later');
  await page.getByRole('button', { name: 'Discard' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Discard' }).click();
  await expect(field(page, 'Age')).toHaveValue(texts.Age);

  await service.patchRecord('users', 'newcomer', { languageCode: 'ko' });
  await page.reload();
  await openScreen(page, 'ChatbotCreate', {});
  const name = page.getByRole('textbox', { name: korean.name, exact: true });
  await expect(name).toHaveValue(texts.Name);
  await expect(page.getByRole('textbox', { name: korean.age, exact: true })).toHaveValue(texts.Age);
  expect(await shownPicture(page, korean.addPhoto)).toEqual({ width: 100, height: 100 });
  await page.getByRole('button', { name: korean.more }).click();
  await page.getByRole('button', { name: korean.reset }).click();
  await page.getByRole('dialog').getByRole('button', { name: korean.reset }).click();
  await expect(notice(page)).toHaveText(korean.wasReset);
  await expect(name).toHaveValue('');
  expect(await shownPicture(page, korean.addPhoto)).toBeNull();
  const kept = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /form/i.test(key)));
  // The app stores an open form a moment after each change. The reset is a change, too, and must
  // leave nothing behind.
  await letTimePass(page, 500);
  expect(await kept()).toEqual([]);
  await page.reload();
  await openScreen(page, 'ChatbotCreate', {});
  await expect(name).toHaveValue('');
});

test('a double tap chooses the kind of a character, but no photo', async ({ page }) => {
  await openForm(page);
  let asksForPhoto = false;
  page.on('filechooser', () => (asksForPhoto = true));
  await page.getByRole('button', { name: 'Original creation' }).click();
  const choose = page.getByRole('button', { name: 'Choose this type' });
  await tapTwice(choose, () => expect(choose).toBeHidden());
  await letTimePass(page, 500);
  expect(asksForPhoto).toBe(false);
});

test('after a photo is chosen, the form stays where the photo is', async ({ page }) => {
  await openForm(page);
  await field(page, 'Personality').fill(texts.Personality);
  await pickPicture(page);
  const photo = page.getByRole('button', { name: 'Add photo' });
  await expect(photo).toBeFocused();
  await expect(photo).toBeInViewport();
});

test('people choose, type and remove up to five hashtags', async ({ page, service }) => {
  const hashtagNames = Array.from({ length: 65 }, (_, index) => `topic${index}`);
  await service.patchRecord('chatbots', 'bram', { hashtagNames });
  await openForm(page);
  await page.getByRole('button', { name: 'Choose hashtags' }).click();
  const choices = page.getByRole('checkbox', { name: /topic/ });
  const type = async (name: string) => {
    await page.getByPlaceholder('Enter a hashtag without the #').fill(name);
    await page.getByRole('button', { name: 'Add', exact: true }).click();
  };
  // Three pages of hashtags fit on the screen, so the app has to load them although nobody can
  // scroll.
  await expect(choices).toHaveCount(65);

  await type('cats, cosy');
  await expect(page.getByText('Selected tags 2/5')).toBeVisible();
  await type('cats, cosy');
  await expect(page.getByText('Selected tags 2/5')).toBeVisible();
  await type('cats');
  await type('cosy');
  await expect(page.getByText('Selected tags 0/5')).toBeVisible();
  const long = 'a'.repeat(21);
  await type(long);
  await expect(complaint(page)).toHaveText('A hashtag can be up to 20 characters');
  await expect(page.getByPlaceholder('Enter a hashtag without the #')).toHaveValue(long);

  for (const index of [0, 1, 2, 3]) await choices.nth(index).click();
  await type(' harbour ');
  await expect(page.getByText('Selected tags 5/5')).toBeVisible();
  await type('hills');
  await expect(complaint(page)).toHaveText(chinese.fiveHashtagsAtMost);
  await choices.nth(0).click();
  await type('harbour');
  await expect(page.getByText('Selected tags 3/5')).toBeVisible();
  // This hashtag is typed, but not added yet. "Done" has to add it.
  await page.getByPlaceholder('Enter a hashtag without the #').fill('#lighthouse');
  await done(page).last().click();
  await expect(page.getByText('+3')).toBeVisible();
  await expect(field(page, 'Name')).toBeVisible();
});

test('previews show pictures before they are uploaded', async ({ page, service }) => {
  /** Counts the pictures that are about as wide as the screen, and that only this page has. */
  const largePictures = () =>
    page.evaluate(
      () =>
        [...document.querySelectorAll('*')].filter(
          (each) =>
            each.checkVisibility() &&
            each.clientWidth > 300 &&
            getComputedStyle(each).backgroundImage.includes('blob:'),
        ).length,
    );
  await openForm(page);
  await fillRequired(page);
  await openCard(page, 'Opening scene');
  await fillIn(page, ['First message']);
  await pickScene(page);
  expect(await largePictures()).toBe(0);

  await page.getByRole('button', { name: 'Preview' }).first().click();
  await expect(page.getByText(texts.Name, { exact: true })).toBeVisible();
  expect(await largePictures()).toBe(1);
  await back(page).last().click();
  await page.getByRole('button', { name: 'Preview' }).last().click();
  await expect(page.getByText('Opens the door You are wet. Come in?')).toBeVisible();
  expect(await largePictures()).toBe(1);
  await back(page).last().click();
  await expect(field(page, 'Name')).toHaveValue(texts.Name);
  expect(await writes(service)).toEqual([]);
});

test('in the minor mode, there is a lock in place of the form', async ({ page, service }) => {
  await page.getByRole('tablist').waitFor();
  await service.patchRecord('users', 'newcomer', { restrictedMode: true });
  await openScreen(page, 'ChatbotCreate', {});
  await expect(page.getByText(chinese.minorModeIsOn)).toBeVisible();
  await expect(field(page, 'Name')).toHaveCount(0);
  await page.getByRole('button', { name: chinese.understood }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
