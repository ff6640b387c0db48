import { chinese } from '../chinese';
import type { Service } from '../Service';
import { pickPicture } from '../steps/pickPicture';
import { tapTwice } from '../steps/tapTwice';
import {
  back,
  cancel,
  done,
  expect,
  openScreen,
  type Page,
  remove,
  retry,
  startChat,
  test,
  untilStored,
  untilUnconfirmed,
} from '../test';

type Persona = { id: string; name: string; job?: string; profileImageUrl?: string };

const nameField = (page: Page) => page.getByRole('textbox', { name: 'Name' });
const create = (page: Page) => page.getByRole('button', { name: /Create persona/ });
const personasNamed = async (service: Service, name: string) =>
  (await service.records<Persona>('user-multi-profiles')).filter((each) => each.name === name);
const personaNamed = async (service: Service, name: string) =>
  (await personasNamed(service, name))[0];

async function openPersonas(page: Page) {
  await page.getByRole('tab', { name: chinese.profile }).click();
  await page.getByRole('button', { name: 'Personas', exact: true }).click();
}

test('people create a persona with a picture, change it, and delete it', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openPersonas(page);
  await page.getByRole('button', { name: 'Create persona (3/10)' }).click();
  await nameField(page).fill('Juniper');
  for (const next of ['Age', 'Job', 'Basic info']) {
    await page.keyboard.press('Enter');
    await expect(page.getByRole('textbox', { name: next })).toBeFocused();
  }
  await pickPicture(page);
  await tapTwice(done(page));

  await page.getByRole('button', { name: 'Juniper' }).click();
  const made = await personaNamed(service, 'Juniper');
  const size = await page.evaluate(async (address) => {
    const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
    return { width, height };
  }, made?.profileImageUrl ?? '');
  expect(size).toEqual({ width: 100, height: 100 });
  expect(await service.requests('POST', '/user-multi-profiles')).toHaveLength(1);

  await page.getByRole('textbox', { name: 'Job' }).fill('Runs a tea house');
  // Another phone changes the age in the meantime, and this change must stay.
  await service.patchRecord('user-multi-profiles', made?.id ?? '', { age: 'Thirty' });
  await done(page).click();
  await page.getByRole('button', { name: 'Juniper' }).click();
  await expect(page.getByRole('textbox', { name: 'Job' })).toHaveValue('Runs a tea house');
  expect(await personaNamed(service, 'Juniper')).toEqual({
    ...made,
    age: 'Thirty',
    job: 'Runs a tea house',
  });

  await page.getByRole('button', { name: 'Delete persona' }).click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByRole('status')).toHaveText('Persona deleted');
  await expect(page.getByRole('button', { name: 'Create persona (3/10)' })).toBeVisible();
  expect(await personaNamed(service, 'Juniper')).toBeUndefined();
});

test('in a text with several lines, Enter in the field before and a tap beside the text lead to its end', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('user-multi-profiles', 'persona-ryuha', {
    basicInfo: 'Left the palace.',
    speechPattern: 'Says "we".',
  });
  await signIn();
  await openPersonas(page);
  await page.getByRole('button', { name: 'Ryuha' }).click();
  await page.getByRole('textbox', { name: 'Job' }).press('Enter');
  await page.keyboard.type(' Sells rice.');
  const basicInfo = page.getByRole('textbox', { name: 'Basic info' });
  await expect(basicInfo).toHaveValue('Left the palace. Sells rice.');

  await page.getByText('Speech and habits', { exact: true }).click();
  await page.keyboard.type(' Often.');
  const speech = page.getByRole('textbox', { name: 'Speech and habits' });
  await expect(speech).toHaveValue('Says "we". Often.');
});

test('a persona that was changed on another phone shows the new values in the list and in its form', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openPersonas(page);
  await expect(page.getByRole('button', { name: 'Ryuha' })).toBeVisible();
  const refresh = page.getByRole('button', { name: 'Refresh' });
  const refusal = { status: 404, message: 'NOT_FOUND', times: 1 };
  await service.fault({ path: '/user-multi-profiles', ...refusal });
  await refresh.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Couldn’t load this');

  const changes = { name: 'Miss Ryuha', job: 'Teacher' };
  await service.patchRecord('user-multi-profiles', 'persona-ryuha', changes);
  await refresh.press('Enter');
  await page.getByRole('button', { name: 'Miss Ryuha' }).click();
  await expect(page.getByRole('textbox', { name: 'Job' })).toHaveValue('Teacher');
});

test('if a persona cannot be loaded, its form says so and offers a retry', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ path: '/user-multi-profiles', status: 500 });
  await signIn();
  await openScreen(page, 'UserMultiProfileForm', { profileId: 'deleted' });
  await expect(retry(page)).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  await expect(page.getByText('Persona deleted')).toBeVisible();
});

test('if the personas cannot be loaded, the choice before a chat says so and offers a retry', async ({
  page,
  service,
  signIn,
}) => {
  // The app loads them in advance, so this has to fail from the start.
  await service.fault({ path: '/user-multi-profiles', status: 404, message: 'NOT_FOUND' });
  await signIn();
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'rowan' });
  await startChat(page).click();
  await page.getByRole('button', { name: 'Start new chat' }).click();
  await expect(retry(page)).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  await expect(page.getByRole('radio', { name: 'Ryuha' })).toBeVisible();
});

test('if the personas cannot be loaded, their list does not say that there are none', async ({
  page,
  service,
  signIn,
}) => {
  await service.fault({ path: '/user-multi-profiles', status: 500 });
  await signIn();
  await openPersonas(page);
  await expect(retry(page)).toBeVisible();
  await expect(create(page)).toBeHidden();
  await service.clearFaults();
  await retry(page).click();
  await expect(create(page)).toHaveText('Create persona (3/10)');
});

test('after ten personas, people cannot create another one', async ({ page, service, signIn }) => {
  for (let number = 4; number <= 10; number += 1) {
    const persona = { id: `persona-${number}`, userId: 'demo', name: `${number}` };
    await service.putRecord('user-multi-profiles', persona.id, persona);
  }
  await signIn();
  await openPersonas(page);
  await expect(page.getByRole('button', { name: 'Create persona (10/10)' })).toBeDisabled();
});

test('nothing typed is lost when the service refuses the picture or the persona', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openPersonas(page);
  await create(page).click();
  await nameField(page).fill('Juniper');
  await pickPicture(page);

  const failures = [
    [
      { method: 'PUT', path: '/uploads', status: 413 },
      'This photo is too large. Please choose a smaller one.',
    ],
    [{ method: 'PUT', path: '/uploads', status: 403 }, 'Couldn’t upload the image'],
    [
      { method: 'POST', path: '/user-multi-profiles', status: 400, message: 'BAD_REQUEST' },
      'Couldn’t create the persona',
    ],
  ] as const;
  for (const [fault, told] of failures) {
    await service.fault({ ...fault, times: 1 });
    await done(page).click();
    await expect(page.getByRole('alert')).toHaveText(told);
    await expect(nameField(page)).toHaveValue('Juniper');
    // The app ignores a press that follows another one immediately, since it may be a double tap.
    await page.clock.fastForward(1000);
  }

  await done(page).click();
  await expect(done(page)).toBeHidden();
  expect((await personaNamed(service, 'Juniper'))?.profileImageUrl).toContain('/uploads/');
  expect(await service.requests('PUT', '/uploads')).toHaveLength(3);
});

/**
 * Presses "Done" in the form of a new persona. The service creates the persona, but no answer
 * arrives, and neither do any later ones.
 */
async function makeWithoutAnswer(page: Page) {
  let isDead = false;
  await page.route('**/user-multi-profiles', async (route) => {
    const isOrder = route.request().method() === 'POST';
    if (isOrder) await route.fetch();
    isDead ||= isOrder;
    await (isDead ? route.abort() : route.continue());
  });
  await done(page).click();
  await untilUnconfirmed(page);
  await page.unroute('**/user-multi-profiles');
}

test('after a lost answer, the next press changes the new persona, and not an older one with the same name', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openPersonas(page);
  await create(page).click();
  await nameField(page).fill('Juniper');
  await done(page).click();
  await create(page).click();
  await nameField(page).fill('Juniper');
  await makeWithoutAnswer(page);
  await page.getByRole('textbox', { name: 'Job' }).fill('Runs a tea house');
  await done(page).click();
  await expect(done(page)).toBeHidden();
  const twins = await personasNamed(service, 'Juniper');
  expect(twins.map(({ job }) => job)).toEqual(['', 'Runs a tea house']);
});

test('if one press has created two personas, the app deletes one of them, but no older one with the same texts', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openPersonas(page);
  const shown = page.getByRole('button', { name: 'Juniper' });
  const stored = () => personasNamed(service, 'Juniper');
  await create(page).click();
  await nameField(page).fill('Juniper');
  await done(page).click();
  await expect(shown).toHaveCount(1);
  const [older] = await stored();

  await create(page).click();
  await nameField(page).fill('Juniper');
  // The request is sent twice, as browsers do by themselves when a connection breaks.
  await page.route('**/user-multi-profiles', async (route) => {
    if (route.request().method() === 'POST') await route.fetch();
    await route.continue();
  });
  // The app looks for the second persona in the background. The form must close without waiting for
  // that.
  await service.fault({ method: 'GET', path: '/user-multi-profiles', delayMs: 60_000 });
  await done(page).click();
  await expect(shown).toHaveCount(2);
  expect(await stored()).toHaveLength(3);
  await service.clearFaults();
  await expect.poll(stored).toHaveLength(2);
  expect(await stored()).toContainEqual(older);
  await expect(shown).toHaveCount(2);
});

test('a persona whose answer is lost is created only once, even if the app closes in between', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openPersonas(page);
  const job = page.getByRole('textbox', { name: 'Job' });
  await create(page).click();
  await nameField(page).fill('Juniper');
  await pickPicture(page);
  await makeWithoutAnswer(page);
  await job.fill('Runs a tea house');
  await untilStored(page, 'Runs a tea house');
  await page.reload();
  await openPersonas(page);
  await create(page).click();
  await expect(job).toHaveValue('');
  await expect(nameField(page)).toHaveValue('');
  await back(page).click();

  await page.getByRole('button', { name: 'Juniper' }).click();
  await expect(job).toHaveValue('Runs a tea house');
  await done(page).click();
  await expect(done(page)).toBeHidden();
  expect(await personasNamed(service, 'Juniper')).toEqual([
    expect.objectContaining({
      job: 'Runs a tea house',
      profileImageUrl: expect.stringContaining('/uploads/'),
    }),
  ]);
});

test('an unfinished persona is still there after a restart, until the person saves or discards it', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openPersonas(page);
  const about = page.getByRole('textbox', { name: 'Basic info' });
  const stored = () => page.evaluate(() => Object.values(localStorage).join());
  await create(page).click();
  await pickPicture(page);
  await nameField(page).fill('Juniper');
  await about.fill('Grew up by the sea.');
  await expect.poll(stored).toContain('Grew up by the sea.');
  await page.reload();
  await openPersonas(page);
  await create(page).click();
  await expect(nameField(page)).toHaveValue('Juniper');
  await expect(about).toHaveValue('Grew up by the sea.');
  await done(page).click();
  await expect(page.getByRole('button', { name: 'Juniper' })).toBeVisible();
  expect(await personaNamed(service, 'Juniper')).toMatchObject({
    basicInfo: 'Grew up by the sea.',
    profileImageUrl: expect.stringMatching(/^http/),
  });
  await create(page).click();
  await expect(nameField(page)).toHaveValue('');
  await back(page).click();

  await page.getByRole('button', { name: 'Juniper' }).click();
  await about.fill('Grew up in the mountains.');
  await expect.poll(stored).toContain('Grew up in the mountains.');
  await page.reload();
  await openPersonas(page);
  await page.getByRole('button', { name: 'Juniper' }).click();
  await expect(about).toHaveValue('Grew up in the mountains.');
  await back(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click();
  await page.getByRole('button', { name: 'Juniper' }).click();
  await expect(about).toHaveValue('Grew up by the sea.');
  expect(await stored()).not.toContain('Grew up in the mountains.');
});

test('the app asks before people leave a changed persona, whichever way they take', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openPersonas(page);
  const question = page.getByRole('dialog', { name: 'Everything you’ve written will be lost' });
  const habits = page.getByRole('textbox', { name: 'Speech and habits' });

  await create(page).click();
  await habits.fill('Mumbles. '.repeat(50));
  await page.keyboard.press('Escape'); // Only closes the keyboard, as on a phone.
  await page.keyboard.press('Escape');
  await cancel(question).click();
  await expect(habits).toHaveValue('Mumbles. '.repeat(50));

  await back(page).click();
  await question.getByRole('button', { name: 'Leave' }).click();
  await expect(habits).toBeHidden();

  await create(page).click();
  await expect(habits).toHaveValue('');
  await page.keyboard.press('Escape');
  await expect(create(page)).toBeVisible();
  await expect(question).toBeHidden();

  await page.getByRole('button', { name: 'Ryuha' }).click();
  await habits.fill('Laughs.');
  await page.goBack();
  await cancel(question).click();
  await page.getByRole('button', { name: 'Delete persona' }).click();
  await remove(page.getByRole('dialog')).click();
  await expect(create(page)).toBeVisible();
  await expect(question).toBeHidden();
});

test('a form that cannot be saved gives the reason in one sentence', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openPersonas(page);
  await create(page).click();
  const complaints = [
    [{ Name: '' }, 'Please fill in all the required fields'],
    [{ Name: 'a'.repeat(21), Age: '1'.repeat(21) }, 'This can be up to 20 characters'],
    [
      { Name: 'Juniper', 'Speech and habits': 'a'.repeat(701) },
      'Speech and habits can be up to 700 characters',
    ],
  ] as const;
  for (const [fields, told] of complaints) {
    for (const [name, text] of Object.entries(fields)) {
      await page.getByRole('textbox', { name }).fill(text);
    }
    await done(page).click();
    await expect(page.getByRole('alert')).toHaveText(told);
    await page.clock.fastForward(1000);
  }
  expect(await service.requests('POST', '/user-multi-profiles')).toHaveLength(0);
});

test('people can choose a picture without giving the app access to all pictures', async ({
  page,
  service,
  signIn,
}) => {
  await service.sdk('permissionStatus', { argument: { feature: 'photos' }, answer: 'denied' });
  await signIn();
  await openPersonas(page);
  await create(page).click();
  await pickPicture(page);
});
