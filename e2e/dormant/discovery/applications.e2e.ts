/*
 * Tests the screens for submitting a character and for signing up for a trial, with prepared
 * answers in place of chosen service calls. The submission and the sign-up are each pressed three
 * times: with nothing chosen, then before the creating call has an answer, when an alert is
 * expected, and last after an answer was registered on window.vantle. The order matters, because
 * each press works on the form that the press before has left. A third test measures the layout
 * while the characters are delayed.
 */
import { type Answer, answer, confirm, expect, openScreen, type Page, test } from '../../test';

/**
 * The index becomes both id and order, so Romance gets '0' and 0, and Mystery gets '4' and 4. Five
 * names are one more than the form accepts.
 */
const hashtags = ['Romance', 'Daily life', 'Fantasy', 'Comedy', 'Mystery'].map((en, order) => ({
  id: String(order),
  order,
  en,
}));

/**
 * Without the const assertion 'en' would widen to string, and the drafts that spread this object
 * would no longer fit their type.
 */
const draft = { languageCode: 'en' as const, filterableHashtags: ['Daily life'] };
const drafts: Answer<'getChatbotSettingDrafts'> = [
  { ...draft, id: 'a', chatbotId: 'okja', status: 'PENDING', updatedAt: '2026-11-02' },
  {
    ...draft,
    id: 'b',
    chatbotId: 'dohyun',
    status: 'REJECTED',
    rejectReason: 'USE_OF_STOLEN_IMAGE',
    customRejectReason: 'Please tell us where the photo is from.',
    updatedAt: '2026-11-03',
  },
];

/**
 * The last step waits until the name of the button contains the chosen character, so a caller goes
 * on only when the choice has reached the form.
 */
async function chooseCharacter(page: Page, name: string) {
  await page.getByRole('button', { name: 'Choose a character' }).click();
  const picker = page.getByRole('dialog', { name: 'Choose a character' });
  await picker.getByRole('radio', { name }).click();
  await picker.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('button', { name: `Choose a character ${name}` })).toBeVisible();
}

test('people submit a character with hashtags, and the form keeps them if the service refuses', async ({
  page,
  signIn,
}) => {
  await signIn();
  await answer(page, {
    getFilterableHashtagsByLanguage: hashtags,
    getChatbotSettingDrafts: drafts,
    findPendingChatbotSettingDrafts: null,
  });
  await openScreen(page, 'ChatbotSetting');
  const register = page.getByRole('button', { name: 'Submit' });
  // A locator is resolved again at each use, so this one constant serves all the dialogs that open
  // one after another in this test.
  const agree = confirm(page.getByRole('dialog'));
  await register.click();
  await expect(page.getByText('Please fill in everything')).toBeVisible();

  await page.getByRole('button', { name: 'Rejected' }).click();
  await expect(
    page.getByText('It uses a stolen image.\nPlease tell us where the photo is from.'),
  ).toBeVisible();
  await agree.click();

  await chooseCharacter(page, 'Okja Oh');
  // Presses all five in order. Four are checked by the time Mystery is pressed, so that press must
  // change nothing, and the submitted application must hold the first four.
  for (const { en } of hashtags) await page.getByRole('checkbox', { name: en }).click();
  await expect(page.getByRole('checkbox', { name: 'Mystery' })).not.toBeChecked();
  await register.click();
  await agree.click();
  await expect(page.getByRole('alert')).toBeVisible();
  const romance = page.getByRole('checkbox', { name: 'Romance' });
  await expect(romance).toBeChecked();

  // The answer runs in the page and cannot reach variables of the test. It therefore puts the
  // application on window, where Reflect.get reads it below.
  await page.evaluate(() => {
    window.vantle!.answer('createChatbotSettingDraft', async (application: object) =>
      Object.assign(window, { application }),
    );
  });
  // Nothing was filled in again since the refusal, so the application that arrives shows what the
  // form has kept.
  await register.click();
  await agree.click();
  await expect(page.getByText(/Your character has been submitted/)).toBeVisible();
  await expect(register).toBeHidden();
  expect(await page.evaluate(() => Reflect.get(window, 'application'))).toEqual({
    chatbotId: 'okja',
    filterableHashtags: ['Romance', 'Daily life', 'Fantasy', 'Comedy'],
    languageCode: 'ko',
  });
});

test('content that arrives late does not move a button that is already there', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await answer(page, { getChatbotSettingDrafts: drafts });
  // The delay leaves time to measure the first button before the late content comes. If the
  // Rejected button were there from the start, comparing the positions would prove nothing.
  await service.fault({ path: '/chatbots', delayMs: 1500 });
  await openScreen(page, 'ChatbotSetting');
  const choice = page.getByRole('button', { name: 'Choose a character' });
  await expect(choice).toBeVisible();
  // Visibility is awaited first because boundingBox gives null for an element that is not visible,
  // and two nulls would count as equal.
  const place = await choice.boundingBox();
  await expect(page.getByRole('button', { name: 'Rejected' })).toBeVisible();
  expect(await choice.boundingBox()).toEqual(place);
});

test('people can sign up once for a trial, with a character from their chats', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'AutoStatusMessageApplication');
  const apply = page.getByRole('button', { name: 'Start free trial' });
  await apply.click();
  await expect(page.getByText('Choose a character first', { exact: true })).toBeVisible();

  await chooseCharacter(page, 'Miho');
  await apply.click();
  await expect(page.getByRole('alert')).toBeVisible();

  await page.evaluate(() => {
    // Both answers share this variable. It stays null until the creating call stores the
    // character, and from then on the finding call reports the application, which the reopened
    // screen needs to show the locked buttons.
    let application: object | null = null;
    const { answer: reply } = window.vantle!;
    reply('findMyAutoStatusMessageApplication', async () => application);
    reply('createAutoStatusMessageApplication', async (chatbotId: string) => {
      application = { chatbotId };
    });
  });
  await apply.click();
  await expect(page.getByText('Thanks for signing up!')).toBeVisible();
  await confirm(page.getByRole('dialog')).click();
  await expect(page.getByText('Daily status messages')).toBeHidden();

  await openScreen(page, 'AutoStatusMessageApplication');
  await expect(page.getByRole('button', { name: 'Signed up' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Choose a character Miho' })).toBeDisabled();
});
