/*
 * Checks what happens to a new character when saving it goes wrong: answers get lost, the service
 * refuses, or people give up halfway. Each test fills the form, sets a fault on the service, taps
 * done, and then compares the message in the app with the list that own returns. A save creates
 * the character with POST and completes it with PUT, so a fault on PUT leaves a half-made
 * character behind. Faults without a number of times last until they are cleared, so the order of
 * setting and clearing them matters.
 */
import { chinese } from '../chinese';
import {
  complaint,
  field,
  fillRequired,
  notice,
  openForm,
  own,
  texts,
} from '../steps/characterForm';
import { back, done, expect, letTimePass, passTimeUntil, test, untilUnconfirmed } from '../test';

test.beforeEach(async ({ page, signIn }) => {
  // The fake clock has to be in place before signing in, so that timers the app starts from then
  // on can be moved forward by the tests.
  await page.clock.install();
  await signIn('newcomer');
});

test('if answers are lost, the character is still created only once, and has the newest texts', async ({
  page,
  service,
}) => {
  await openForm(page);
  await fillRequired(page);
  // In the first round the answers to creating are lost, in the second those to completing. The
  // name changes in between, so the end result shows which texts won.
  for (const [method, name] of [
    ['POST', 'Aurora'],
    ['PUT', 'Luna'],
  ] as const) {
    // All answers are lost until the app gives up. A single fault would not be enough, because
    // browsers repeat a request by themselves when a connection breaks.
    await service.fault({ method, path: '/chatbots', cut: 'after' });
    await field(page, 'Name').fill(name);
    await done(page).click();
    await untilUnconfirmed(page);
    await service.clearFaults();
    // The old complaint has to disappear before the next round, or it could be taken for the new
    // one. The short timeout keeps each try brief.
    await passTimeUntil(page, () => expect(complaint(page)).toHaveCount(0, { timeout: 100 }));
  }
  await page.reload();
  await openForm(page);
  await expect(notice(page)).toHaveText('Your character has already been saved.');
  // Repeated requests have created the character several times. The app deletes the others in the
  // background.
  const whole = { name: 'Luna', characterOrigin: 'ORIGINAL_CHARACTER' };
  // The array must match in length, so exactly one character may be left. Polling is needed
  // because the deleting goes on in the background.
  await expect.poll(() => own(service)).toMatchObject([whole]);
});

test('if the service refuses a character, the app says why in one sentence, and the form stays open', async ({
  page,
  service,
}) => {
  await openForm(page);
  await fillRequired(page);
  // The fault hits the upload of the photo, so the reason shown is about the photo and not about
  // the texts.
  await service.fault({ method: 'PUT', path: '/uploads', status: 413, times: 1 });
  await done(page).click();
  await expect(complaint(page)).toHaveText('This photo is too large. Please choose a smaller one.');

  // This 404 can't mean that the character is gone, since it is new.
  await service.fault({ method: 'POST', path: '/chatbots', status: 404, times: 1 });
  await done(page).click();
  await expect(complaint(page)).toHaveText('Couldn’t save your character');
  // Waits until the message is gone. Otherwise the next check could look at the old one.
  await expect(complaint(page)).toHaveCount(0);

  const forbidden = { path: '/chatbots', status: 400, message: 'FORBIDDEN_WORDS', times: 1 };
  // The same refusal comes first from creating and then from completing, and must give the same
  // sentence. In the second round the POST succeeds, so from then on a character exists.
  for (const method of ['POST', 'PUT']) {
    await service.fault({ method, ...forbidden });
    await done(page).click();
    await expect(complaint(page)).toHaveText(chinese.forbiddenWords);
    await expect(complaint(page)).toHaveCount(0);
  }
  const blocked = { status: 403, message: 'BLOCKED_CREATE_CHATBOT', times: 1 };
  await service.fault({ method: 'PUT', path: '/chatbots', ...blocked });
  await done(page).click();
  await expect(page.getByRole('dialog')).toContainText(chinese.mayNotCreate);
  await expect(complaint(page)).toHaveCount(0);
  await page.getByRole('button', { name: chinese.understood }).click();

  await expect(field(page, 'Name')).toHaveValue(texts.Name);
  await done(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  // Several saves were tried after the character had been created. A length of 1 shows that they
  // used it again instead of creating another.
  expect(await own(service)).toHaveLength(1);
});

test('a saved character counts as saved, although later requests fail', async ({
  page,
  service,
}) => {
  await openForm(page);
  await fillRequired(page);
  // Set after the form has opened, so that only what follows is disturbed. It is not cleared, so
  // loading characters keeps failing after the save.
  await service.fault({ method: 'GET', path: '/chatbots', status: 500 });
  await done(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(complaint(page)).toHaveCount(0);
  expect(await own(service)).toMatchObject([{ name: texts.Name }]);
});

test('if people give up a character after a refused save, the app deletes what was half made', async ({
  page,
  service,
}) => {
  const refuse = async () => {
    const refusal = { status: 400, message: 'FORBIDDEN_WORDS', times: 1 };
    await service.fault({ method: 'PUT', path: '/chatbots', ...refusal });
    await done(page).click();
    // Creating has succeeded although completing was refused. This check proves that there is
    // something to delete later.
    await expect.poll(() => own(service)).toHaveLength(1);
    await expect(complaint(page)).toHaveText(chinese.forbiddenWords);
  };
  const leave = async (warning: string) => {
    await back(page).click();
    await expect(page.getByRole('dialog')).toContainText(warning);
    await page.getByRole('button', { name: 'Leave' }).click();
    await expect(page.getByRole('tablist')).toBeVisible();
  };

  await openForm(page);
  await fillRequired(page);
  await refuse();
  await leave('Everything will be lost unless you tap “Save draft”!');
  await expect.poll(() => own(service)).toEqual([]);

  await openForm(page);
  await fillRequired(page);
  await refuse();
  const question = page.getByRole('dialog', { name: 'Reset everything?' });
  const askToReset = async () => {
    await page.getByRole('button', { name: 'More', exact: true }).click();
    await page.getByRole('button', { name: 'Reset' }).click();
    await expect(question).toBeVisible();
  };
  await askToReset();
  await page.keyboard.press('Escape');
  // Gives a reset that was wrongly started by Escape time to empty the form before the name is
  // checked.
  await letTimePass(page, 500);
  await expect(field(page, 'Name')).toHaveValue(texts.Name);
  await askToReset();
  await question.getByRole('button', { name: 'Reset' }).click();
  await expect.poll(() => own(service)).toEqual([]);

  // The service has saved the whole character, and only the answer is lost.
  await fillRequired(page);
  await service.fault({ method: 'PUT', path: '/chatbots', cut: 'after' });
  await done(page).click();
  await untilUnconfirmed(page);
  // Cleared before leaving, so that the app can now get an answer and find out that the character
  // was saved. In contrast to the refused saves above, leaving must keep the character.
  await service.clearFaults();
  await leave('Your changes may already be saved.');
  await expect(notice(page)).toHaveText('Your character has already been saved.');
  expect(await own(service)).toMatchObject([{ name: texts.Name }]);
});
