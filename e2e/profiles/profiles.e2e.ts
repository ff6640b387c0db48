import { chinese } from '../chinese';
import { pickPicture } from '../steps/pickPicture';
import { tapTwice } from '../steps/tapTwice';
import {
  answer,
  close,
  confirm,
  done,
  expect,
  menu,
  openScreen,
  type Page,
  remove,
  retry,
  test,
} from '../test';

const openProfileTab = (page: Page) => page.getByRole('tab', { name: chinese.profile }).click();
const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function choose(page: Page, current: string, next: string) {
  await page.getByRole('button', { name: current, exact: true }).click();
  await page.getByRole('radio', { name: next, exact: true }).click();
  await page.getByRole('button', { name: 'Done' }).click();
}

/** Chooses an item in the menu of the first character in the list. */
async function chooseForFirst(page: Page, item: string) {
  await menu(page).first().click();
  await page.getByRole('dialog').getByRole('button', { name: item }).click();
}

test('people filter, sort, hide and delete their own characters, and the list loads its second page', async ({
  page,
  service,
  signIn,
}) => {
  for (let number = 10; number < 32; number += 1) {
    const scope = number % 2 ? 'PUBLIC' : 'PRIVATE';
    const id = `own-${number}`;
    const createdAt = number;
    await service.putRecord('chatbots', id, { id, uid: 'newcomer', name: id, scope, createdAt });
  }
  await signIn('newcomer');
  await openProfileTab(page);
  await expect(row(page, 'own-31')).toBeVisible();
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    await expect(row(page, 'own-10 Private')).toBeInViewport({ timeout: 100 });
  }).toPass();
  const pages = (await service.requests('GET', '/chatbots')).filter(({ query }) => query.uid);
  expect(pages.map(({ query }) => query.from).slice(0, 3)).toEqual(['0', '10', '20']);

  await page.mouse.wheel(0, -5000);
  // The old rows stay until the new ones arrive. A progress bar shows that they are old.
  const coming = page.getByRole('progressbar');
  await service.fault({ method: 'GET', path: '/chatbots', delayMs: 60_000 });
  await choose(page, 'All', 'Public');
  await expect(coming).toBeVisible();
  await expect(row(page, 'own-30 Private')).toBeVisible();
  await service.clearFaults();
  await expect(row(page, 'own-30 Private')).toHaveCount(0);
  await expect(coming).toHaveCount(0);
  await choose(page, 'Newest', 'Oldest');
  await expect(row(page, 'own-11')).toBeVisible();

  await chooseForFirst(page, 'Make private');
  await expect(row(page, /^own-11/)).toHaveCount(0);
  await choose(page, 'Public', 'Private');
  await expect(row(page, 'own-11 Private')).toBeVisible();
  await choose(page, 'Private', 'All');
  await menu(page).first().click();
  await remove(page.getByRole('dialog')).click();
  const question = page.getByRole('dialog', { name: 'Delete character' });
  await question.getByRole('textbox').fill('own-10');
  await confirm(question).click();
  await expect(page.getByRole('status')).toHaveText('Deleted');
  await expect(row(page, 'own-10 Private')).toHaveCount(0);
  await service.clearRequests();
  await choose(page, 'All', 'Private');
  await expect(row(page, 'own-11 Private')).toBeVisible();
  await expect(row(page, 'own-10 Private')).toHaveCount(0);
});

test('if the visibility of a character cannot be changed, the app says so and shows the old one', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('chatbots', 'dohyun', { name: 'Night watch' });
  await signIn();
  await openProfileTab(page);
  await service.fault({
    method: 'PUT',
    path: '/chatbots',
    status: 400,
    message: 'BAD_REQUEST',
    times: 1,
  });
  await chooseForFirst(page, 'Make public');
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await expect(row(page, 'Night watch Private')).toBeVisible();
  await chooseForFirst(page, 'Make public');
  await expect(row(page, 'Night watch')).toBeVisible();
  await menu(page).first().click();
  await expect(page.getByRole('button', { name: 'Make private' })).toBeVisible();
});

test('the profile tab shows jam and personas at once, even long after the start', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('user-points', 'demo', { amount: 4321 });
  await page.clock.install();
  await signIn();
  for (const path of ['/user-points', '/user-multi-profiles']) {
    await expect
      .poll(async () => (await service.requests('GET', path)).map((request) => request.path))
      .toContain(path);
    await service.fault({ method: 'GET', path, delayMs: 60_000 });
  }
  await page.clock.fastForward('10:00');
  await openProfileTab(page);
  await expect(page.getByText('4,321')).toBeVisible();
  // The picture of the first persona has the number of the others beside it.
  await expect(page.getByText('2+')).toBeVisible();
});

test('the profile tab shows the current balance, even if no live updates get through', async ({
  page,
  service,
  signIn,
}) => {
  await service.realtime('down');
  await signIn();
  await expect.poll(() => service.requests('GET', '/user-points')).toHaveLength(1);
  await service.patchRecord('user-points', 'demo', { amount: 4321 });
  await openProfileTab(page);
  await expect(page.getByText('4,321')).toBeVisible();
});

test('the profile tab shows the current balance, and a survey that was opened and hidden stays hidden after a restart', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  // The app must know about the survey before the tab opens. It doesn't show a banner that arrives
  // later, since that would move the tab's content.
  await expect.poll(() => service.requests('GET', '/operations/survey-banners')).toHaveLength(1);
  await openProfileTab(page);
  await service.patchRecord('user-points', 'demo', { amount: 4321 });
  await expect(page.getByText('4,321')).toBeVisible();

  const survey = page.getByRole('button', { name: 'Survey' });
  await survey.click();
  await expect
    .poll(async () => (await service.sdkCalls()).find((call) => call.operation === 'openShortLink'))
    .toMatchObject({
      argument: {
        shortLink: 'vantle.survey.favourites',
        gameData: { role_id: 'demo', role_name: 'Hannah' },
      },
    });
  await close(page).click();
  await page.getByRole('button', { name: chinese.hideBanner }).click();
  await confirm(page.getByRole('dialog')).click();
  await expect(survey).toHaveCount(0);
  await page.reload();
  await openProfileTab(page);
  await expect(row(page, /Private$/)).toBeVisible();
  await expect(survey).toHaveCount(0);
});

test('a profile is saved once with its picture, and a text that cannot be saved stays in its field', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openScreen(page, 'EditProfile');
  const complaints = [
    ['Nickname', ' ', 'Enter a nickname'],
    ['Nickname', 'a'.repeat(21), 'Your nickname can be up to 20 characters'],
    ['Bio', 'a'.repeat(501), 'Your bio can be up to 500 characters'],
    ['Link 2', 'http://example.com', 'The link must start with https://'],
  ] as const;
  for (const [name, text, told] of complaints) {
    const typed = await field(page, name).inputValue();
    await field(page, name).fill(text);
    await done(page).click();
    await expect(page.getByRole('alert')).toHaveText(told);
    await field(page, name).fill(typed);
    await page.clock.fastForward(1000);
  }

  await field(page, 'Nickname').fill('a'.repeat(20));
  await field(page, 'Bio').fill('b'.repeat(500));
  await field(page, 'Link 1').fill('');
  await field(page, 'Link 3').fill('https://Example.com/Me');
  await pickPicture(page);
  for (const fault of [
    { method: 'PUT', path: '/uploads', status: 403 },
    { method: 'PUT', path: '/users', status: 400, message: 'BAD_REQUEST' },
  ]) {
    await service.fault({ ...fault, times: 1 });
    await done(page).click();
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(field(page, 'Bio')).toHaveValue('b'.repeat(500));
    // The phone's own file, since the uploaded one would first have to be loaded.
    await expect(
      page.getByRole('button', { name: 'Add photo' }).locator('[style*="blob:"]'),
    ).toBeVisible();
    // The first error message must be gone before the next one appears.
    await page.clock.fastForward(5000);
    await expect(page.getByRole('alert')).toHaveCount(0);
  }
  await service.clearRequests();
  await tapTwice(done(page));
  await expect(done(page)).toBeHidden();
  await expect(page.getByRole('tablist')).toBeVisible();
  const saved = (await service.requests('PUT', '/users')).filter(
    ({ body }) => body !== null && typeof body === 'object' && 'nickname' in body,
  );
  expect(saved.map(({ body }) => body)).toEqual([
    {
      nickname: 'a'.repeat(20),
      profileUrl: expect.stringMatching('/uploads/.*/profile_'),
      introduction: 'b'.repeat(500),
      socialNetworks: [{ url: 'https://Example.com/Me' }],
    },
  ]);
  // The app has uploaded the picture in an earlier attempt, and doesn't upload it again.
  expect(await service.requests('PUT', '/uploads')).toHaveLength(0);
});

test('saving a profile does not overwrite what was changed on another phone in the meantime', async ({
  page,
  service,
  signIn,
}) => {
  // The form has fields for three links only.
  const links = ['a', 'b', 'c', 'd'].map((name) => ({ url: `https://example.com/${name}` }));
  await service.patchRecord('users', 'demo', { socialNetworks: links });
  await signIn();
  await openScreen(page, 'EditProfile');
  await field(page, 'Bio').fill('');
  await field(page, 'Link 1').fill('');
  await page.getByRole('switch').click();
  const elsewhere = { nickname: 'Changed on another phone' };
  await service.patchRecord('users', 'demo', elsewhere);
  await done(page).click();
  await expect(done(page)).toBeHidden();
  expect(await service.record('users', 'demo')).toMatchObject({
    introduction: '',
    socialNetworks: links.slice(1),
    privacySettings: { isFollowRelationVisible: false },
    ...elsewhere,
  });
});

test('a double tap on "Done" uploads the picture once, saves once, and closes only one screen', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'UserProfile', { userId: 'demo' });
  await page.getByRole('button', { name: 'Edit profile' }).click();
  await field(page, 'Nickname').fill('Hannah Sky');
  await pickPicture(page);
  await service.clearRequests();
  await tapTwice(done(page));
  await expect(done(page)).toBeHidden();
  await expect(page.getByRole('heading', { name: 'My profile' })).toBeVisible();
  await expect(page.getByText('Hannah Sky').filter({ visible: true })).toBeVisible();
  expect(await service.requests('PUT', '/uploads')).toHaveLength(1);
  expect(await service.requests('PUT', '/users')).toHaveLength(1);
});

test(
  'people can block a user together with all their characters, and unblock them',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    await signIn('newcomer');
    await page.getByRole('tab', { name: 'Home' }).click();
    const card = page.getByRole('button', { name: /^Sorrel/ });
    await card.waitFor();
    await openScreen(page, 'UserProfile', { userId: 'staff' });
    const blocked = page.getByText('You’ve blocked this user', { exact: true });
    const toggle = async (item: string) => {
      await menu(page).click();
      await page.getByRole('dialog').getByRole('button', { name: item, exact: true }).click();
      await confirm(page.getByRole('dialog')).click();
    };

    await service.fault({
      method: 'POST',
      path: '/content-blocks',
      status: 400,
      message: 'BAD_REQUEST',
      times: 1,
    });
    await toggle('Block');
    await expect(page.getByRole('alert')).toBeVisible();
    await toggle('Block');
    await expect(blocked).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    await expect(card).toHaveCount(0);

    await openScreen(page, 'UserProfile', { userId: 'staff' });
    await toggle('Unblock');
    await expect(page.getByText('Public characters')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(card).toBeVisible();
  },
);

test('profiles say so if the person is gone or cannot be loaded, and open no dangerous link', async ({
  page,
  context,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'UserProfile', { userId: 'nobody' });
  await expect(page.getByRole('heading', { name: 'Deleted user' })).toBeVisible();
  await page.keyboard.press('Escape');

  await service.fault({ method: 'GET', path: '/users/newcomer', status: 500 });
  await openScreen(page, 'UserProfile', { userId: 'newcomer' });
  await retry(page).waitFor({ timeout: 15_000 });
  await service.clearFaults();
  await retry(page).click();
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeVisible();
  await page.keyboard.press('Escape');

  const url = 'javascript:document.title="trapped"';
  await service.patchRecord('users', 'ao', { socialNetworks: [{ url }] });
  await service.fault({ method: 'GET', path: '/chatbots', status: 403 });
  await openScreen(page, 'UserProfile', { userId: 'ao' });
  await retry(page).waitFor();
  await service.clearFaults();
  await retry(page).click();
  await expect(row(page, /^Machine No. 9/)).toBeVisible();
  await service.patchRecord('users', 'ao', { introduction: 'I have moved' });
  await page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await expect(page.getByText('I have moved').first()).toBeVisible();
  await page.getByRole('link', { name: url }).click();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t open this link');
  expect(context.pages()).toHaveLength(1);
  await expect(page.getByRole('alert')).toHaveCount(0);

  // The retired backend made the links for sharing a profile. Without it, there is no button for
  // that.
  const share = page.getByRole('button', { name: 'Share' });
  await expect(share).toHaveCount(0);
  await page.keyboard.press('Escape');
  await answer(page, { requestUserDynamicLink: { shortLink: 'https://vantle.example/ao' } });
  await openScreen(page, 'UserProfile', { userId: 'ao' });
  await expect(share).toBeVisible();
});

test('the list of blocked characters also shows deleted ones, and people can unblock them there', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  for (const chatbotId of ['sorrel', 'vex']) {
    await openScreen(page, 'ChatbotSocialProfile', { chatbotId });
    await menu(page).click();
    for (let question = 1; question <= 2; question += 1) {
      await page.getByRole('dialog').getByRole('button', { name: 'Block character' }).click();
    }
    await expect(
      page.getByRole('heading', { name: 'You’ve blocked this character' }),
    ).toBeVisible();
    await page.keyboard.press('Escape');
  }
  await openScreen(page, 'UserProfile', { userId: 'staff' });
  // This character is on the same page of the list as the blocked one, and must still be there.
  await expect(row(page, /^Siwoo Han/)).toBeVisible();
  await expect(row(page, /^VEX/)).toHaveCount(0);
  await service.deleteRecord('chatbots', 'vex');
  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).click();
  await openScreen(page, 'BlockedChatbotList');
  await expect(page.getByText('Deleted character')).toBeVisible();
  await expect(page.getByText('Sorrel', { exact: true })).toBeVisible();

  const unblock = page.getByRole('button', { name: 'Unblock' });
  const sure = confirm(page.getByRole('dialog'));
  await service.fault({
    method: 'DELETE',
    path: '/content-blocks',
    status: 400,
    message: 'BAD_REQUEST',
    times: 1,
  });
  await unblock.first().click();
  await sure.click();
  await expect(page.getByRole('alert')).toBeVisible();
  for (const left of [1, 0]) {
    await unblock.first().click();
    await sure.click();
    await expect(unblock).toHaveCount(left);
  }
  await expect(page.getByText('No blocked characters')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: /^Sorrel/ })).toBeVisible();
});
