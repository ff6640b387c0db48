/*
 * Checks the minor mode, which locks Home and the forms for characters and is switched with a PIN
 * of four digits. The mode is a flag in the record of the person: the tests change it through the
 * screens, or directly at the service as another phone would, and open screens have to follow.
 * `withPin` prepares a person who already has a PIN, and has to run before the sign-in if the app
 * should start with it. `sent` shows whether a switch reached the service or was stopped on the
 * phone.
 */
import { chinese } from '../chinese';
import type { Service } from '../Service';
import { complaint, field, openForm } from '../steps/characterForm';
import {
  back,
  cancel,
  confirm,
  expect,
  followLink,
  heading,
  letTimePass,
  logOut,
  menu,
  openScreen,
  type Page,
  sendButton,
  test,
} from '../test';

/**
 * The switch mirrors the mode, but a click does not change it directly. It leads to a new PIN if
 * there is none, to the start or the end of the mode if there is one, and to a notice if an
 * operator has locked the mode.
 */
const row = (page: Page) => page.getByRole('switch', { name: chinese.minorModeSetting });
/**
 * The same heading also covers the screens for creating, choosing and editing a character, so the
 * tests use it for those too.
 */
const homeIsLocked = (page: Page) => heading(page, chinese.minorModeIsOn);

/**
 * Just the path and the body are kept, so that exact comparisons do not depend on other details of
 * a recorded request.
 */
const sent = async (service: Service) =>
  (await service.requests('POST', '/me/restricted-mode')).map(({ path, body }) => ({
    path,
    body,
  }));

/**
 * The PIN has a record of its own, and the record of the person gets a value for the hash beside
 * it. `changes` go into the same patch, so a test can begin with the mode already on or locked.
 */
async function withPin(service: Service, changes: object = {}) {
  await service.putRecord('restricted-mode-pins', 'demo', { pin: '1234' });
  await service.patchRecord('users', 'demo', { restrictedModePasswordHash: 'set', ...changes });
}

test('people register and change their PIN, and a wrong confirmation shows an error', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'Settings');
  await row(page).click();
  await expect(heading(page, chinese.firstPin)).toBeVisible();
  // The letter does not count as a digit, so the PIN is still too short to go on.
  await page.keyboard.type('12a');
  await expect(page.getByRole('button', { name: chinese.next })).toBeDisabled();
  // The field accepts full-width digits, and goes on by itself after the fourth digit.
  await page.getByRole('textbox').fill('12３４');
  await expect(heading(page, chinese.repeatPin)).toBeVisible();
  await page.keyboard.type('1235');
  await expect(page.getByRole('alert')).toHaveText(chinese.pinsDiffer);
  // The two entries are compared on the phone, so a PIN that differs causes no request.
  expect(await sent(service)).toEqual([]);
  // The digits stay in the field after the error. Backspace turns 1235 into 123, and the 4
  // completes 1234, so the person need not start again from the first PIN.
  await page.keyboard.press('Backspace');
  await page.keyboard.type('4');
  await expect(page.getByText(chinese.pinIsSaved)).toBeVisible();
  await expect(heading(page, 'Settings')).toBeVisible();

  await openScreen(page, 'RestrictedModePasswordRegister');
  // A wrong current PIN is reported only after all three steps. Each round waits for the title
  // before it types, because the screen goes on by itself after four digits and the keys could
  // otherwise land in the previous step.
  for (const [title, pin] of [
    [chinese.currentPin, '9999'],
    [chinese.newPin, '5678'],
    [chinese.repeatPin, '5678'],
  ] as const) {
    await expect(heading(page, title)).toBeVisible();
    await page.keyboard.type(pin);
  }
  await expect(page.getByRole('alert')).toHaveText(chinese.pinIsNotSaved);
  // After the error the app begins again with the current PIN, so all three are typed once more.
  for (const [title, pin] of [
    [chinese.currentPin, '1234'],
    [chinese.newPin, '5678'],
    [chinese.repeatPin, '5678'],
  ] as const) {
    await expect(heading(page, title)).toBeVisible();
    await page.keyboard.type(pin);
  }
  await expect(page.getByText(chinese.pinIsSaved)).toBeVisible();
  expect(await service.record('restricted-mode-pins', 'demo')).toMatchObject({ pin: '5678' });
});

test('people switch the minor mode on and off with their PIN, and their other phone follows', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await withPin(service);
  await signIn();
  // This page plays the other phone. It shows Home unlocked first, so that the lock further down
  // is a real change.
  const other = await context.newPage();
  await other.goto(service.address);
  await other.getByRole('tab', { name: 'Home' }).click();
  await expect(other.getByText(chinese.trending)).toBeVisible();

  await openScreen(page, 'Settings');
  await row(page).click();
  await page.getByRole('button', { name: chinese.startMinorMode }).click();
  await page.keyboard.type('9999');
  await expect(page.getByRole('alert')).toHaveText(chinese.wrongPin);
  // The wrong PIN has also been sent. Clearing the requests leaves just those for the right PIN to
  // be counted.
  await service.clearRequests();
  // With three digits the button is still there to be measured. The fourth digit sends the PIN.
  await page.getByRole('textbox').fill('123');
  // The place is taken beforehand and clicked by coordinates, because a click on the locator would
  // wait for a button that may be gone. `boundingBox` gives null for an element that is not
  // visible, hence the fallback to 0.
  const button = await page.getByRole('button', { name: chinese.start }).boundingBox();
  await page.keyboard.press('4');
  // The app has sent the PIN by itself before the finger reaches the button. It must not send it
  // twice.
  await page.mouse.click((button?.x ?? 0) + 20, (button?.y ?? 0) + 20);
  await expect(page.getByText(chinese.minorModeHasBegun)).toBeVisible();
  expect(await sent(service)).toEqual([
    { path: '/me/restricted-mode', body: { restrictedMode: true, password: '1234' } },
  ]);
  await expect(row(page)).toBeChecked();
  // The other page has only been watching, so the lock shows that the change reached it without a
  // reload.
  await expect(homeIsLocked(other)).toBeVisible();

  await row(page).click();
  await page.getByRole('button', { name: chinese.endMinorMode }).click();
  await page.keyboard.type('12');
  // Another phone switches the mode off while the person types. So this screen now asks for the PIN
  // to switch it on, and the typed digits are gone.
  await service.patchRecord('users', 'demo', { restrictedMode: false });
  await expect(heading(page, chinese.pinToStart)).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveValue('');
  await expect(other.getByText(chinese.trending)).toBeVisible();
});

test('people can type the PIN again after a failure, a lost answer does no harm, and the PIN also ends the mode', async ({
  page,
  service,
  signIn,
}) => {
  await withPin(service);
  await signIn();
  await openScreen(page, 'Settings');
  await openScreen(page, 'ToggleRestrictedMode');
  // Typed keys go to the element that has the focus, so the test waits for the field before it
  // types.
  await expect(page.getByRole('textbox')).toBeFocused();
  const path = '/me/restricted-mode';
  await service.fault({ method: 'POST', path, status: 400, message: 'BAD_REQUEST', times: 1 });
  await page.keyboard.type('1234');
  await expect(page.getByRole('alert')).toHaveText(chinese.tryAgain);
  // All answers are lost, because browsers repeat a request by themselves when the connection breaks
  // once.
  await service.fault({ method: 'POST', path, cut: 'after' });
  // The person types four digits without deleting any, so the failure before must have emptied the
  // field.
  await page.keyboard.type('1234');
  await expect(page.getByText(chinese.minorModeHasBegun)).toBeVisible();
  // Ending the mode uses the same path, so the lost answers have to stop first.
  await service.clearFaults();
  await expect(row(page)).toBeChecked();

  await row(page).click();
  await page.getByRole('button', { name: chinese.endMinorMode }).click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type('1234');
  await expect(page.getByText(chinese.minorModeHasEnded)).toBeVisible();
  await expect(row(page)).not.toBeChecked();
  expect(await service.record('users', 'demo')).toMatchObject({ restrictedMode: false });
});

test('people cannot switch off a minor mode that an operator has locked', async ({
  page,
  service,
  signIn,
}) => {
  // The mode has to be on as well as locked, because the test is about switching it off.
  await withPin(service, { restrictedMode: true, restrictedModeLockedByGM: true });
  await signIn();
  await openScreen(page, 'Settings');
  await row(page).click();
  await expect(heading(page, chinese.minorModeIsLocked)).toBeVisible();
  await confirm(page).click();
  // Opening the screen directly goes around the notice behind the switch. Even the right PIN must
  // then lead to a dialog, and no request may leave the phone.
  await openScreen(page, 'ToggleRestrictedMode');
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.keyboard.type('1234');
  await page.getByRole('dialog').getByRole('button', { name: chinese.understood }).click();
  expect(await sent(service)).toEqual([]);
});

test('minors cannot get around the minor mode', async ({ page, service, signIn }) => {
  await signIn('minor');
  const notAllowed = heading(page, chinese.minorsNeedMinorMode);
  // The mode is already on for this person, so this screen would switch it off. The test tries it
  // directly, and then by the button on the screen of the mode.
  await openScreen(page, 'ToggleRestrictedMode');
  await expect(notAllowed).toBeVisible();
  await back(page).click();
  await openScreen(page, 'RestrictedMode');
  await page.getByRole('button', { name: chinese.endMinorMode }).click();
  await expect(notAllowed).toBeVisible();

  // Both screens are opened without Home, so the lock must belong to them too. Its button leads
  // away from the screen and does not unlock it.
  for (const name of ['ChatbotCreate', 'ChatbotSelect'] as const) {
    await openScreen(page, name);
    await expect(homeIsLocked(page)).toBeVisible();
    await page.getByRole('button', { name: chinese.understood }).click();
    await expect(homeIsLocked(page)).toBeHidden();
  }
  await openScreen(page, 'ChatbotEdit', { chatbotId: 'miho' });
  await expect(homeIsLocked(page)).toBeVisible();

  // Neither a restart nor a sign-out followed by a new sign-in may lift the lock.
  await page.reload();
  const home = page.getByRole('tab', { name: 'Home' });
  await home.click();
  await expect(homeIsLocked(page)).toBeVisible();
  await openScreen(page, 'Settings');
  await logOut(page).click();
  await logOut(page.getByRole('dialog')).click();
  await page.getByRole('button', { name: 'Jamie' }).click();
  await home.click();
  await expect(homeIsLocked(page)).toBeVisible();
  // None of these ways has asked the service to switch the mode.
  expect(await sent(service)).toEqual([]);
});

test('a phone that does not know yet that the minor mode is on cannot save a character, but keeps the changes', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotEdit', { chatbotId: 'dohyun' });
  // The change is made before the mode begins, because the form is out of reach afterwards.
  await field(page, 'Job').fill('Cook');
  // Neither an event nor an answer tells the phone. On a slow machine, the app still asks for the
  // person's record after its start.
  await service.realtime('hold');
  await service.fault({ method: 'GET', path: '/users', delayMs: 60_000 });
  await service.patchRecord('users', 'demo', { restrictedMode: true });
  await page.getByRole('button', { name: 'Save changes' }).click();
  await expect(complaint(page)).toHaveText(chinese.notInMinorMode);
  // The service itself has refused the character, since the phone could not know about the mode.
  // The old job is still in the record.
  expect(await service.record('chatbots', 'dohyun')).not.toMatchObject({ job: 'Cook' });

  // The phone now learns of the mode and covers the form.
  await service.realtime('up');
  await service.clearFaults();
  await expect(homeIsLocked(page)).toBeVisible();
  await service.patchRecord('users', 'demo', { restrictedMode: false });
  // The lock only covered the form. The typed job is still there once the mode ends, although it
  // was never saved.
  await expect(field(page, 'Job')).toHaveValue('Cook');
});

test('links, notifications and web pages lead minors to a character, but not to its form', async ({
  page,
  service,
  signIn,
}) => {
  // The character has to belong to the minor, so that its menu offers the button for editing.
  await service.patchRecord('chatbots', 'dohyun', { uid: 'minor' });
  for (const [id, deepLink] of [
    ['own', '/social/dohyun'],
    ['form', '/ChatbotCreate'],
  ] as const) {
    // The id is also the title, by which the test finds the notification in the list. One leads to
    // the profile of the character, the other straight to a form.
    const notification = { userId: 'minor', title: id, body: '', createdAt: Date.now(), deepLink };
    await service.putRecord('notifications', id, notification);
  }
  await signIn('minor');

  // Expects the profile of the character on the screen. The first Escape closes the lock and must
  // lead back to the profile, not to the form. The second leaves the profile, so that the next way
  // starts without it.
  async function expectNoForm() {
    await menu(page).click();
    await page.getByRole('button', { name: 'Edit' }).click();
    await expect(homeIsLocked(page)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(menu(page)).toBeVisible();
    await page.keyboard.press('Escape');
  }

  // The app has to be running before the link arrives, and the tabs show that it is.
  await expect(page.getByRole('tablist')).toBeVisible();
  await followLink(page, 'vantle://social/dohyun');
  await expectNoForm();

  await openScreen(page, 'Notification');
  await page.getByRole('button', { name: /^form/ }).click();
  // The app does not open a form from a notification at all, and shows this hint instead.
  await expect(page.getByRole('alert')).toContainText('Please update the app');
  await page.getByRole('button', { name: /^own/ }).click();
  await expectNoForm();

  await openScreen(page, 'SorrelwickWebView', { url: `${service.address}/pages/messages` });
  // The page is in Korean, whatever the language of the person is. This is its button for the shop.
  const button = page.frameLocator('iframe').getByRole('button', { name: '잼 상점' });
  // The script runs inside the frame. It gives the button the path of the character before the
  // click, so the request takes the way that the page itself uses.
  await button.evaluate((element: HTMLElement) => {
    element.dataset.data = '/social/dohyun';
    element.click();
  });
  await expectNoForm();
});

test('a minor mode that begins on another phone also locks the screens behind a profile or a dialog', async ({
  page,
  service,
  signIn,
  context,
}) => {
  // Changes the flag at the service, as a third phone would, so both pages have to react to it.
  const turn = (restrictedMode: boolean) =>
    service.patchRecord('users', 'demo', { restrictedMode });
  await signIn();
  const other = await context.newPage();
  await other.goto(service.address);

  // On this page the screen to be locked lies behind a profile. On the other one it is a changed
  // form, where going back opens a question.
  await openScreen(page, 'ChatbotSelect');
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'miho' });
  await openForm(other);
  await field(other, 'Name').fill('Stella');
  await back(other).click();
  const question = other.getByRole('dialog');
  await expect(question).toBeVisible();
  await turn(true);
  await expect(homeIsLocked(other)).toBeVisible();
  // Closing the question leads back to the form, so the lock must still be there beneath it.
  await cancel(question).click();
  await expect(homeIsLocked(other)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(homeIsLocked(page)).toBeVisible();

  // When the mode ends, both screens come back as they were, with the typed name and the search
  // field.
  await turn(false);
  await expect(field(other, 'Name')).toHaveValue('Stella');
  await expect(page.getByRole('searchbox')).toBeVisible();
});

test('the minor mode begins at once when the real-name check says that the person is a minor', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await openScreen(page, 'Settings');
  const identity = page.getByRole('button', { name: 'Identity verification' });
  await identity.click();
  await cancel(page).click();
  // The person has closed the dialog on purpose, so the app shows no error.
  await letTimePass(page, 500);
  expect(await page.getByRole('alert').count()).toBe(0);
  const younger = page.getByRole('button', { name: 'Younger than 18' });
  // The fault is used up by the first check, so the same steps succeed when they are repeated
  // after the error.
  await service.fault({
    method: 'PUT',
    path: '/me/identity',
    status: 400,
    message: 'BAD_REQUEST',
    times: 1,
  });
  await identity.click();
  await younger.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await identity.click();
  await younger.click();
  // The switch is on although this person has not typed any PIN, so the result of the check alone
  // begins the mode.
  await expect(row(page)).toBeChecked();
  await expect(page.getByText('Verified')).toBeVisible();
});

test.describe('at the start', () => {
  // The tests outside this group do not have to close the introduction. Here it is part of what is
  // checked.
  test.use({ introducesMinorMode: true });
  const introduction = (page: Page) => page.getByRole('dialog', { name: chinese.minorMode });
  const hours = (page: Page) => page.getByRole('dialog', { name: chinese.limitedHours });

  test('the app first asks for the permission for notifications, and then introduces the minor mode', async ({
    page,
    service,
    signIn,
  }) => {
    // The status says that the permission is missing, so the app has a reason to ask. The dialog
    // of the app comes before the question of the phone.
    await service.sdk('permissionStatus', { answer: 'denied' });
    // Phones also give this answer if their owner closes the question without an answer.
    await service.sdk('permissionRequest', { answer: 'blocked' });
    await signIn('newcomer');
    await page
      .getByRole('dialog', { name: chinese.notifications })
      .getByRole('button', { name: chinese.confirm })
      .click();
    await introduction(page).getByRole('button', { name: chinese.startMinorMode }).click();
    // The person has no PIN yet, so the app first asks for a new one.
    await expect(heading(page, chinese.firstPin)).toBeVisible();
    // The PIN is typed three times: as the new one, as its repetition, and at last to begin the
    // mode with it.
    await page.keyboard.type('1234');
    await expect(heading(page, chinese.repeatPin)).toBeVisible();
    await page.keyboard.type('1234');
    await page.getByRole('button', { name: chinese.startMinorMode }).click();
    await page.keyboard.type('1234');
    await expect(row(page)).toBeChecked();

    // The setting is made before the reload, so the new start already falls into the limited
    // hours.
    await service.configure({ restrictedTime: true });
    await page.reload();
    await hours(page).getByRole('button', { name: chinese.understood }).click();
    await expect(introduction(page)).toBeHidden();
    const calls = (await service.sdkCalls()).map(({ operation }) => operation);
    // The calls of both starts are counted together. One request means that the second start did
    // not ask again.
    expect(calls.filter((operation) => operation === 'permissionRequest')).toHaveLength(1);
    expect(calls).not.toContain('openSettings');
  });

  test('the time limit at night begins when the service says so, whatever the clock of the phone shows', async ({
    page,
    service,
    signIn,
  }) => {
    // The phone shows half past midnight, but the service has not announced the limited hours, so
    // the dialog must stay away for a whole minute.
    await page.clock.install({ time: new Date('2026-03-01T00:30:00+08:00') });
    await signIn('minor');
    await page.clock.runFor(5000);
    await introduction(page).getByRole('button', { name: chinese.understood }).click();
    await page.clock.runFor(60_000);
    await expect(hours(page)).toBeHidden();

    // Now it is the other way round: the phone shows noon and the service says that the limit
    // applies. Setting the time does not fire timers, so the minute has to pass separately.
    await page.clock.setSystemTime(new Date('2026-03-01T12:00:00+08:00'));
    await service.configure({ restrictedTime: true });
    await page.clock.runFor(60_000);
    await hours(page).getByRole('button', { name: chinese.understood }).click();
    // Three more minutes pass, in which the app must not show the closed dialog again.
    await page.clock.runFor(180_000);
    await expect(hours(page)).toBeHidden();
  });
});

test('a message that a minor writes at night is refused, and stays in the text field', async ({
  page,
  service,
  signIn,
}) => {
  await service.configure({ restrictedTime: true });
  await signIn('minor');
  // The limit already applies at the sign-in, so its dialog has to be closed before the room can
  // be used.
  await page.getByRole('dialog').getByRole('button', { name: chinese.understood }).click();
  // The room is written straight to the service, because the test needs an empty chat that belongs
  // to the minor.
  await service.putRecord('chatbot-threads', 'room-minor', {
    userId: 'minor',
    chatbotId: 'miho',
    type: 'STORY',
    messageCount: 0,
    threadSettings: { modeId: 'STANDARD' },
  });
  await openScreen(page, 'ChatbotThread', { threadId: 'room-minor' });
  const composer = page.getByRole('textbox');
  await composer.fill('I am still awake');
  await sendButton(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  // This check comes after the error. Before the refusal the text could still be in the field, and
  // that would prove nothing.
  await expect(composer).toHaveValue('I am still awake');
});
