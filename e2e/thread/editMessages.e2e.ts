import type { Service } from '../Service';
import { bubble, chooseFor, composer, enterRoom, messageSaying, openRoom } from '../steps/room';
import { back, close, done, expect, letDialogSettle, type Page, test, untilStored } from '../test';

/** The dialog in which people edit a message. */
const edit = (page: Page) => {
  const dialog = page.getByRole('dialog', { name: 'Correct message' });
  return {
    dialog,
    text: dialog.getByRole('textbox', { name: 'Correct message' }),
    reason: dialog.getByRole('textbox', { name: 'Why did you correct it?' }),
    complete: done(dialog),
  };
};

const refusedEdit = {
  method: 'PUT',
  path: '/chatbot-messages',
  times: 1,
  status: 400,
  message: 'FORBIDDEN_WORDS',
};

/**
 * Edits a message. The service will refuse the edit, but answers only after
 * `service.clearFaults()`.
 */
async function rewordInVain(page: Page, service: Service) {
  await service.fault({ ...refusedEdit, delayMs: 60_000 });
  await chooseFor(page, 'The moon is rather big', 'Edit message');
  await edit(page).text.fill('There are rather many stars.');
  await edit(page).complete.click();
}

const refusal = (page: Page) =>
  page.getByRole('alert').filter({ hasText: 'This contains words that aren’t allowed' });

test('an edit that the service refuses comes back with its text and its reason', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  await service.fault(refusedEdit);
  await chooseFor(page, 'The moon is rather big', 'Edit message');
  await edit(page).text.fill('  There are rather many stars.  ');
  await edit(page).reason.fill('Likes stars');
  await edit(page).complete.click();
  await expect(refusal(page)).toBeVisible();

  await edit(page).complete.click();
  await expect(bubble(page, 'There are rather many stars.')).toBeVisible();
  await expect
    .poll(() => messageSaying(service, 'room-dohyun', 'There are rather many stars.'))
    .toMatchObject({
      message: 'There are rather many stars.',
      modified: true,
      modifiedReason: 'Likes stars',
    });
});

test('a long message is edited from its first line on, and a short one at its end', async ({
  page,
  service,
  signIn,
}) => {
  const message = Array.from({ length: 30 }, (_, line) => `Line ${line + 1}`).join('\n');
  const moon = await messageSaying(service, 'room-dohyun', 'The moon is rather big');
  await service.patchRecord('chatbot-messages', moon!.id, { message });
  await openRoom({ page, service, signIn }, 'room-dohyun');

  await chooseFor(page, 'Line 1', 'Edit message');
  await expect(edit(page).text).toBeFocused();
  expect(await edit(page).text.evaluate(({ scrollTop }) => scrollTop)).toBe(0);
  await page.keyboard.type('First: ');
  await expect(edit(page).text).toHaveValue(`First: ${message}`);
  await close(page).last().click();

  await chooseFor(page, 'Are you asleep?', 'Edit message');
  await expect(edit(page).text).toBeFocused();
  await page.keyboard.type(' Or not?');
  await expect(edit(page).text).toHaveValue(/Are you asleep\? Or not\?$/);
});

test('an unfinished edit outlasts the back key and a restart, until the person discards it', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const open = () => chooseFor(page, 'The moon is rather big', 'Edit message');
  const isBack = async () => {
    await expect(edit(page).text).toHaveValue('There are rather many stars.');
    await expect(edit(page).reason).toHaveValue('Likes stars');
    await expect(edit(page).dialog).toContainText('What you hadn’t saved last time is back.');
  };
  await open();
  await edit(page).reason.fill('Likes stars');
  await edit(page).text.fill('There are rather many stars.');
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await open();
  await isBack();
  await untilStored(page, 'There are rather many stars.');
  await page.reload();

  await enterRoom(page, 'room-dohyun');
  await open();
  await isBack();
  await service.fault({ ...refusedEdit, delayMs: 60_000 });
  await edit(page).complete.click();
  await expect.poll(() => service.requests('PUT', '/chatbot-messages')).toHaveLength(1);
  await page.reload();

  await enterRoom(page, 'room-dohyun');
  await open();
  await isBack();
  await close(page).last().click();
  await open();
  await expect(edit(page).text).toHaveValue(/The moon is rather big/);
});

test('an edit that is refused after the person has left its room waits there', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  await rewordInVain(page, service);

  // If the first edit is refused, a second one would get lost. So the app asks the person to wait.
  await chooseFor(page, 'There are rather many stars.', 'Edit message');
  await expect(page.getByText('The last change is still being saved.')).toBeVisible();
  await back(page).click();
  await expect(composer(page)).toBeHidden();
  await service.clearFaults();
  await expect(page.getByRole('alert')).toContainText('“Dohyun Kang”');
  await expect(edit(page).dialog).toBeHidden();

  await enterRoom(page, 'room-dohyun');
  await expect(edit(page).text).toHaveValue('There are rather many stars.');
  await edit(page).complete.click();
  await expect
    .poll(() => messageSaying(service, 'room-dohyun', 'There are rather many stars.'))
    .toMatchObject({ modified: true });
});

test('if an edit is refused while the person types a message, the dialog takes none of the typed letters', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  await rewordInVain(page, service);

  await composer(page).pressSequentially('Where shall we go');
  await service.clearFaults();
  await expect(refusal(page)).toBeVisible();
  await page.keyboard.type(' tomorrow?');
  await expect(edit(page).text).toHaveValue('There are rather many stars.');
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await expect(composer(page)).toHaveValue('Where shall we go tomorrow?');
});

test('a refused edit does not close the dialog in which the person writes another edit', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await openRoom({ page, service, signIn }, 'room-dohyun');
  await rewordInVain(page, service);
  await chooseFor(page, 'Are you asleep?', 'Edit message');
  await edit(page).text.fill('Still awake?');
  await service.clearFaults();
  await expect(refusal(page)).toBeVisible();
  // The refused edit waits for a pause in typing. This pause is longer, but the person has not
  // finished the other edit yet.
  await page.clock.runFor(10_000);
  await expect(edit(page).text).toHaveValue('Still awake?');
  await edit(page).complete.click();

  await page.clock.runFor(10_000);
  await expect(edit(page).text).toHaveValue('There are rather many stars.');
  await edit(page).complete.click();
  for (const words of ['Still awake?', 'There are rather many stars.']) {
    await expect.poll(() => messageSaying(service, 'room-dohyun', words)).toBeTruthy();
  }
});
