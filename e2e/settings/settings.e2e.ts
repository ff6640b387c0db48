/*
 * Walks through the settings: their rows, the language, the permissions, the copying of ids, and
 * the theme and text size of a room. The tests change something on the screen and then check both
 * the screen and the record of the user "demo", because the app can show a change before the
 * service has it. Several tests also change that record directly, as another phone would, or let a
 * save fail, to see which of the two values wins. Where the order of such a step and a click
 * matters, the first one is awaited before the second.
 */
import { chinese } from '../chinese';
import { composer, openRoom } from '../steps/room';
import {
  back,
  button,
  close,
  expect,
  heading,
  openScreen,
  passTimeUntil,
  showApp,
  test,
} from '../test';

test('every row opens a screen or a page, and people can come back', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await signIn();
  await page.getByRole('tab', { name: chinese.profile }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(heading(page, 'Settings')).toBeVisible();
  for (const [name, title] of [
    [chinese.contactUs, chinese.contactUs],
    ['Account', 'Account'],
    [chinese.permissions, chinese.permissions],
    ['Blocked characters', 'Blocked characters'],
    [new RegExp(`^${chinese.withdrawal}`), chinese.withdrawal],
  ] as const) {
    // For a regular expression exact has no effect. The row for withdrawal is therefore matched by
    // the start of its name, while the other names have to match in full.
    await page.getByRole('button', { name, exact: true }).click();
    await expect(heading(page, title)).toBeVisible();
    await back(page).click();
    await expect(heading(page, 'Settings')).toBeVisible();
  }
  for (const name of [
    'Terms of service',
    'Privacy policy',
    chinese.childrensPrivacy,
    chinese.dataSharing,
    chinese.algorithms,
  ]) {
    // The waiting begins before the click and is awaited after it. If it began later, the new page
    // could already be open and its event lost.
    const opened = context.waitForEvent('page');
    await page.getByRole('link', { name }).click();
    const document = await opened;
    await expect(document.locator('h1')).toBeVisible();
    // An open page in front of the app would slow it down.
    await document.close();
  }
  await page.getByRole('button', { name: chinese.feedback }).click();
  await close(page).click();
  // From here on the link fails to open, so the same button that worked a moment ago has to show
  // an error.
  await service.sdk('openShortLink', { error: { code: 'NETWORK', message: 'offline' } });
  await page.getByRole('button', { name: chinese.feedback }).click();
  await expect(page.getByRole('alert')).toBeVisible();

  // The menu for the team is in Korean, whatever the language of the person is. Its rows open the
  // chat rooms, the group rooms, the hidden characters, the wheel and the languages.
  for (const [item, screen] of [
    ['일반 채팅방', heading(page, '채팅 리스트')],
    ['그룹 채팅방', heading(page, '그룹챗 리스트')],
    ['숨긴 캐릭터 확인', heading(page, 'Hidden characters')],
    // The service does not offer the wheel, so its screen is empty.
    ['Roulette', page.getByText('Nothing here yet')],
    ['언어 설정', heading(page, 'Language')],
  ] as const) {
    // Choosing an item leaves the menu, so it is opened anew for each one. This also proves that
    // going back has led to the settings again.
    await page.getByRole('button', { name: "Developer's Menu" }).click();
    await page.getByRole('dialog').getByRole('button', { name: item }).click();
    await expect(screen).toBeVisible();
    await back(page).click();
  }
  await expect(heading(page, 'Settings')).toBeVisible();
});

test('a chosen language stays after a restart', async ({ page, service, signIn }) => {
  await signIn();
  await openScreen(page, 'LanguageSetting');
  await page.getByRole('button', { name: 'Français' }).click();
  await expect(page.getByRole('tab', { name: 'Discussions' })).toBeVisible();
  // The reload must wait for the saved record. Otherwise it could interrupt the request, and the
  // language would be lost for a reason that the test does not mean.
  await expect.poll(() => service.record('users', 'demo')).toMatchObject({ languageCode: 'fr' });
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Discussions' })).toBeVisible();

  // Another phone has changed the language in the meantime. The app must not show the old language,
  // not even for a moment.
  await service.patchRecord('users', 'demo', { languageCode: 'de' });
  // The script runs on the next load before the app's own scripts, when the body may not exist
  // yet. A repeated look at the page could miss a French label that is there for a moment. The
  // observer hears of every change to the elements and leaves its mark in the title, which can
  // still be read later.
  await page.addInitScript(() => {
    new MutationObserver(() => {
      if (document.body?.textContent.includes('Discussions')) document.title = 'French';
    }).observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Chats' })).toBeVisible();
  await expect(page).not.toHaveTitle('French');
});

test('the home tab changes to the chosen language', async ({ page, signIn }) => {
  await signIn();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByText('hedgehog')).toBeVisible();
  // Chooses a filter other than the first, so that the return to the first one below is a real
  // change.
  await page.getByRole('radio', { name: 'Fantasy' }).click();
  await openScreen(page, 'LanguageSetting');
  await button(page, '简体中文').click();
  await expect(page.getByText('住在这个应用墙壁里的刺猬精灵')).toBeVisible();
  await expect(page.getByRole('radio', { name: '治愈' })).toBeVisible();
  // The new language does not have the chosen hashtag, so the first filter is chosen again.
  await expect(page.getByRole('radio', { checked: true })).toHaveText(chinese.trending);
});

test('if a new language never reaches the service, the app returns to the old one', async ({
  page,
  service,
  signIn,
}) => {
  // The clock is taken over before the app starts, so that the test can move time forward later
  // instead of waiting for it.
  await page.clock.install();
  await signIn();
  await openScreen(page, 'LanguageSetting');
  await service.fault({ method: 'PUT', path: '/users', cut: 'before' });
  await button(page, 'Français').click();
  // The request is cut off, yet French has to appear: the app shows the choice before it knows the
  // outcome.
  await expect(page.getByRole('tab', { name: 'Discussions' })).toBeVisible();
  // At first the app can't know whether the service has the change. Later it can read the record
  // again.
  await passTimeUntil(page, () =>
    expect(page.getByRole('tab', { name: 'Chats' })).toBeVisible({ timeout: 100 }),
  );
  // The record still says "en", so the screen and the service agree again.
  expect(await service.record('users', 'demo')).toMatchObject({ languageCode: 'en' });
});

test('people allow and refuse permissions in the app, and withdraw them in the settings of the phone', async ({
  page,
  service,
  signIn,
}) => {
  const photos = page.getByRole('switch', { name: chinese.photos });
  /** The phone's next answer about photos. It has allowed everything else. */
  const tell = (answer: string) =>
    service.sdk('permissionStatus', { argument: { feature: 'photos' }, answer });
  await signIn();
  // tell sets the phone's next answer only, so it comes before each step that makes the app ask.
  // Here it has to be ready before the screen opens.
  await tell('denied');
  await openScreen(page, 'PermissionSettings');
  // The two other switches are on, because the phone has allowed everything but the photos.
  await expect(page.getByRole('switch', { checked: true })).toHaveCount(2);
  await expect(photos).not.toBeChecked();

  await tell('denied');
  await photos.click();
  // With "denied" the phone can still be asked, so the app first explains itself in a dialog.
  // Cancelling leaves the switch off, and confirming in the second round goes on to the phone's
  // question.
  await page.getByRole('dialog').getByRole('button', { name: chinese.cancel }).click();
  await expect(photos).not.toBeChecked();
  await tell('denied');
  await photos.click();
  await page.getByRole('dialog').getByRole('button', { name: chinese.confirm }).click();
  await expect(photos).toBeChecked();

  // An app can't take back a permission itself. Pressing a switch that is on therefore leads to
  // the settings of the phone.
  await photos.click();
  await page.getByRole('dialog').getByRole('button', { name: chinese.toSettings }).click();
  await close(page).click();
  await tell('blocked');
  // The app has to be hidden and shown again to notice what was changed outside. The new answer is
  // set before that, or the app would read the old one.
  await showApp(page, 'hidden');
  await showApp(page, 'visible');
  await expect(photos).not.toBeChecked();

  // With "blocked" the phone no longer asks, so the press leads to another dialog, whose only
  // useful way is the phone's settings. Nothing is changed there, and the switch stays off.
  await tell('blocked');
  await photos.click();
  const closed = page.getByRole('dialog', { name: chinese.permissionIsOff });
  await closed.getByRole('button', { name: chinese.openSettings }).click();
  await close(page).click();
  await expect(photos).not.toBeChecked();

  // The person has allowed only some of the photos. This is enough to switch the row on.
  await tell('limited');
  await photos.click();
  await expect(photos).toBeChecked();
});

test('people can copy their id, and an error appears if the clipboard refuses', async ({
  page,
  signIn,
  context,
}) => {
  // The right to read is for the test itself, which compares the content of the clipboard below.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn();
  await openScreen(page, 'AccountSettings');
  await expect(page.getByText('(3/20)')).toBeVisible();
  await page.getByRole('button', { name: 'demo' }).click();
  await expect(page.getByText('Copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('demo');

  // Both ways of copying are replaced. If only writeText refused, the older execCommand could
  // still succeed and no error would appear.
  await page.evaluate(() => {
    const refuse = () => {
      throw new Error('refused');
    };
    navigator.clipboard.writeText = refuse;
    document.execCommand = refuse;
  });
  for (const name of ['demo', 'SKYMATE7']) {
    await page.getByRole('button', { name }).click();
    await expect(page.getByRole('alert')).toHaveText('Couldn’t copy');
    // The message is closed before the next round. Otherwise the alert of the first id could pass
    // for that of the second.
    await page.getByRole('alert').click();
    await expect(page.getByRole('alert')).toBeHidden();
  }
});

test('an open room shows a new theme and text size at once', async ({ page, service, signIn }) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  // The size of the largest letters in the newest message.
  const size = () =>
    page
      .getByRole('group', { name: /^Message from / })
      .last()
      .evaluate((message) => {
        // Keeps the elements without child elements, since these hold the text itself. Of their
        // sizes, such as "16px" read as 16, the largest one counts, so smaller labels in the same
        // message don't matter.
        const texts = [...message.querySelectorAll('*')].filter(({ children }) => !children.length);
        return Math.max(...texts.map((text) => parseFloat(getComputedStyle(text).fontSize)));
      });
  const before = await size();

  const options = page.getByRole('dialog', { name: 'Options' });
  await page.getByRole('button', { name: 'Options' }).click();
  await options.getByRole('button', { name: chinese.roomTheme }).click();
  await page.getByRole('slider', { name: 'Text size' }).focus();
  // Two steps to the right end at "XL", as the record at the end shows.
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await page.getByRole('radio', { name: chinese.black }).click();
  // The first attempt is refused. The second press of Apply follows without choosing again, so the
  // screen has to keep the theme and size through the error.
  await service.fault({ method: 'PUT', path: '/users', status: 400, message: 'BAD_REQUEST' });
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await service.clearFaults();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('Saved')).toBeVisible();
  await expect(composer(page)).toBeVisible();
  // The dialog that led to this screen must be gone too, not just covered by the room.
  await expect(options).toHaveCount(0);
  expect(await size()).toBeGreaterThan(before);
  expect(await service.record('users', 'demo')).toMatchObject({
    chatPreferenceSettings: { appThemeId: 'dark', fontSize: 'XL' },
  });
});

test('a new text size does not overwrite the theme that another phone has set in the meantime', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openScreen(page, 'ChatbotThreadSetting', { threadId: 'room-miho' });
  // The change arrives while the screen is already open. The test waits until the black theme is
  // checked before it moves the slider, so that the app certainly knows the new values.
  await service.patchRecord('users', 'demo', {
    chatPreferenceSettings: { appThemeId: 'dark', fontSize: 'M' },
  });
  await expect(page.getByRole('radio', { name: chinese.black })).toBeChecked();
  await page.getByRole('slider', { name: 'Text size' }).press('ArrowRight');
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(composer(page)).toBeVisible();
  // One step leads from "M" to "L", and the theme of the other phone is still there.
  expect(await service.record('users', 'demo')).toMatchObject({
    chatPreferenceSettings: { appThemeId: 'dark', fontSize: 'L' },
  });

  // A theme that this app doesn't know can't be shown, so no choice is checked. Its id must still
  // survive a save that changes only the size, here from "L" to "XL".
  const unknown = { appThemeId: 'of a newer version', fontSize: 'L' };
  await service.patchRecord('users', 'demo', { chatPreferenceSettings: unknown });
  await openScreen(page, 'ChatbotThreadSetting', { threadId: 'room-miho' });
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.getByRole('slider', { name: 'Text size' }).press('ArrowRight');
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(composer(page)).toBeVisible();
  expect(await service.record('users', 'demo')).toMatchObject({
    chatPreferenceSettings: { ...unknown, fontSize: 'XL' },
  });
});

test('people who leave the screen for themes while it saves stay in their room', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await openScreen(page, 'ChatbotThreadSetting', { threadId: 'room-miho' });
  await page.getByRole('radio', { name: chinese.black }).click();
  // The delay keeps the save under way while Escape closes the screen.
  await service.fault({ method: 'PUT', path: '/users', delayMs: 60_000 });
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.keyboard.press('Escape');
  await expect(composer(page)).toBeVisible();
  // Lets the delayed save come to its end, now that the screen is closed.
  await service.clearFaults();
  await expect(page.getByText('Saved')).toBeVisible();
  // Checked a second time after the save. If its end still went one screen back, it would now take
  // people out of the room.
  await expect(composer(page)).toBeVisible();
});
