/*
 * Drives the form for editing an existing character in a real browser and compares what the
 * service stores afterwards with what was typed. The hook before each test makes the record of
 * ortega private and signs in; tests then change that record, open the form through openEdit, a
 * link or plain clicks, and edit. A save counts as finished when backAtStart sees the tab list, so
 * stored records are read after that wait. Tests of unsaved edits call untilKept before they
 * reload, because a reload that comes too early would lose the edit they want back.
 */
import { chinese } from '../chinese';
import {
  complaint,
  field,
  pickOrigin,
  pickScene,
  shownPicture,
  untilKept,
} from '../steps/characterForm';
import { pickPicture } from '../steps/pickPicture';
import {
  back,
  button,
  cancel,
  confirm,
  done,
  expect,
  followLink,
  letTimePass,
  menu,
  openScreen,
  type Page,
  remove,
  retry,
  test,
} from '../test';

/**
 * Just instructionInfos has a type of its own, because tests spread it into new objects. The other
 * fields are compared but not used, so unknown is enough.
 */
type Chatbot = Record<string, unknown> & { instructionInfos: Record<string, unknown> };

const finishEditing = (page: Page) => page.getByRole('button', { name: 'Save changes' });
/**
 * Returns the promise of the assertion, so callers have to await it. It serves both after a save
 * and as a wait for the start screen after signing in or reloading.
 */
const backAtStart = (page: Page) => expect(page.getByRole('tablist')).toBeVisible();

/**
 * Waits for the loaded name, so that the next steps work on a filled form. It therefore fails for
 * a record with another name or none.
 */
async function openEdit(page: Page) {
  await openScreen(page, 'ChatbotEdit', { chatbotId: 'ortega' });
  await expect(field(page, 'Name')).toHaveValue('Captain Ortega');
}

test.beforeEach(async ({ service, signIn }) => {
  // The app loads its lists in advance. None of them must contain this character, so that the form
  // has to load it.
  await service.patchRecord('chatbots', 'ortega', { scope: 'PRIVATE' });
  // Signing in has to follow the patch. Lists loaded earlier could still contain the character,
  // and the form would not need to load it.
  await signIn('skye');
});

test(
  'a changed and an emptied field leave all other fields as they are',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    // The test never touches the badges in the form. They are there to show that a save keeps a
    // value it has no change for.
    await service.patchRecord('chatbots', 'ortega', { badges: ['EARLY'] });
    const before = await service.record<Chatbot>('chatbots', 'ortega');
    await openEdit(page);
    await field(page, 'Job').fill('Lighthouse keeper');
    await field(page, chinese.story).fill('');
    await finishEditing(page).click();
    await backAtStart(page);
    const after = await service.record<Chatbot>('chatbots', 'ortega');
    // toEqual compares the whole record, so any other field that the save altered, added or
    // dropped fails here. The emptied story must arrive as an empty string; a missing field would
    // not be equal to it.
    expect(after).toEqual({ ...before, job: 'Lighthouse keeper', backgroundStory: '' });
  },
);

test(
  'people can edit a character although the service sends hardly any of its fields',
  { tag: '@both-manners' },
  async ({ page, service }) => {
    // This record has no name, so openEdit, which waits for Captain Ortega, can't be used. The
    // test reaches the form through the profile tab instead.
    await service.putRecord('chatbots', 'ortega', { uid: 'skye', scope: 'PRIVATE' });
    await page.getByRole('tab', { name: chinese.profile }).click();
    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    await expect(field(page, 'Name')).toHaveValue('');
    await field(page, 'Job').fill('Lighthouse keeper');
    await untilKept(page, 'Lighthouse keeper');
  },
);

test('an edit does not overwrite what was changed on another phone in the meantime', async ({
  page,
  service,
}) => {
  await openEdit(page);
  await field(page, 'Personality').fill('Takes it easy.');
  const { instructionInfos } = await service.record<Chatbot>('chatbots', 'ortega');
  const elsewhere = { scope: 'PRIVATE', chattingCode: '0412', statusMessage: 'On holiday' };
  // The likes sit in the same nested object as the personality that the form changes. A save that
  // sent its own old copy of the whole object would lose the yuzu tea. The spread keeps the other
  // stored entries in the patch.
  const sheet = { ...instructionInfos, likes: 'Yuzu tea' };
  // The patch comes after the form has loaded and been edited, so the form still holds the older
  // values when it saves.
  await service.patchRecord('chatbots', 'ortega', { ...elsewhere, instructionInfos: sheet });
  await finishEditing(page).click();
  await backAtStart(page);
  expect(await service.record<Chatbot>('chatbots', 'ortega')).toMatchObject({
    ...elsewhere,
    instructionInfos: { ...sheet, characteristic: 'Takes it easy.' },
  });
});

/** Opens the form of a character from the character's page, to which a link leads. */
async function openEditByLink(page: Page, chatbotId: string) {
  // Unlike openEdit, this returns right after the click on Edit. Callers have to wait for the form
  // themselves, for example by checking a field.
  await followLink(page, `vantle://social/${chatbotId}`);
  await menu(page).click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
}

test('two characters can be edited at the same time, and each has only one form', async ({
  page,
  service,
}) => {
  await openEdit(page);
  await field(page, 'Job').fill('Lighthouse keeper');
  await openEditByLink(page, 'ortega');
  await expect(field(page, 'Job')).toHaveValue('Lighthouse keeper');
  // The job text alone could also come from a kept draft in a second form. Without the note about
  // restored changes, it must be the form that was open all along.
  await expect(page.getByText('What you hadn’t saved last time is back.')).toHaveCount(0);
  // The app has gone back to the open form, and closed the page of the character. It must not move
  // the form to the top, because Android would take it for a closed screen.
  const characterPage = page.getByRole('tab', { name: 'Opening scene', includeHidden: true });
  // A page covered by another screen is hidden, and getByRole skips hidden elements by default.
  // Without includeHidden, this count would be 0 even if the page were still open underneath.
  await expect(characterPage).toHaveCount(0);

  await openEditByLink(page, 'finch');
  await expect(field(page, 'Name')).toHaveValue('Finch');
  // Finch has no open form yet, so the new form lies on top of the character page, which stays
  // open below it.
  await expect(characterPage).toHaveCount(1);
  await field(page, 'Job').fill('Tea seller');
  await finishEditing(page).click();
  // Saving closes the form of Finch and uncovers the page of Finch. One step back from there leads
  // to the form of Ortega, which is still unsaved.
  await back(page).click();
  await expect(field(page, 'Job')).toHaveValue('Lighthouse keeper');
  await finishEditing(page).click();
  await backAtStart(page);
  expect(await service.record('chatbots', 'ortega')).toMatchObject({ job: 'Lighthouse keeper' });
  expect(await service.record('chatbots', 'finch')).toMatchObject({ job: 'Tea seller' });
});

test('the pencil beside the opening scene leads to the scene, also in a form that is already open', async ({
  page,
  service,
}) => {
  const { instructionInfos } = await service.record<Chatbot>('chatbots', 'ortega');
  // Sixty lines of personality make the form so long that the opening situation starts outside the
  // viewport. In a short form the check would pass without any scrolling.
  await service.patchRecord('chatbots', 'ortega', {
    instructionInfos: { ...instructionInfos, characteristic: 'Calm and kind.\n'.repeat(60) },
  });
  const scene = field(page, 'Opening situation');
  async function pressPencil() {
    await followLink(page, 'vantle://social/ortega');
    await page.getByRole('tab', { name: 'Opening scene' }).click();
    await button(page, 'Edit').click();
  }
  await backAtStart(page);
  await pressPencil();
  await expect(scene).toBeInViewport();
  // Filling the job field moves the focus there, and the view scrolls with it. The check below
  // makes sure that the second press of the pencil really has to scroll back.
  await field(page, 'Job').fill('Lighthouse keeper');
  await expect(scene).not.toBeInViewport();
  await pressPencil();
  await expect(scene).toBeInViewport();
  await expect(field(page, 'Job')).toHaveValue('Lighthouse keeper');

  // The app closes before the change is saved. Then the note about it comes first.
  await untilKept(page, 'Lighthouse keeper');
  await page.reload();
  await backAtStart(page);
  await pressPencil();
  await expect(page.getByText('What you hadn’t saved last time is back.')).toBeInViewport();
  // A check that something is not in view passes at once. The pause gives a late jump to the scene
  // time to happen, so that it would be noticed.
  await letTimePass(page, 500);
  await expect(scene).not.toBeInViewport();
});

test('creators who have written an opening situation are invited to add the first message', async ({
  page,
  service,
}) => {
  // Without a first message, the tab offers Add where the pencil test finds Edit.
  await service.patchRecord('chatbots', 'ortega', { greetingMessage: '' });
  await backAtStart(page);
  await followLink(page, 'vantle://social/ortega');
  await page.getByRole('tab', { name: 'Opening scene' }).click();
  await button(page, 'Add').click();
  await expect(field(page, 'First message')).toBeFocused();
});

test('if the way back to a form leads past another unsaved form, the app shows that one and asks', async ({
  page,
}) => {
  const question = page.getByRole('dialog');
  await openEdit(page);
  await field(page, 'Job').fill('Lighthouse keeper');
  await openEditByLink(page, 'finch');
  await field(page, 'Job').fill('Tea seller');
  // The screens now lie in this order: form of Ortega, page and form of Finch, page of Ortega.
  // Going back to the first form would close the unsaved one of Finch, so the question appears.
  // Cancel stays with Finch, and Leave goes on to Ortega.
  await openEditByLink(page, 'ortega');
  await cancel(question).click();
  await expect(field(page, 'Job')).toHaveValue('Tea seller');
  await openEditByLink(page, 'ortega');
  await question.getByRole('button', { name: 'Leave' }).click();
  await expect(field(page, 'Job')).toHaveValue('Lighthouse keeper');
});

test('if people save a character that was deleted elsewhere, the app says that it is gone', async ({
  page,
  service,
}) => {
  await openEdit(page);
  await field(page, 'Job').fill('Lighthouse keeper');
  await service.deleteRecord('chatbots', 'ortega');
  await finishEditing(page).click();
  await expect(complaint(page)).toHaveText('This character has been deleted.');
});

test('an unsaved edit comes back, together with newer changes from elsewhere', async ({
  page,
  service,
}) => {
  await openEdit(page);
  await field(page, 'Personality').fill('Takes it easy.');
  await pickPicture(page);
  await pickScene(page);
  await page.getByRole('button', { name: /^#/ }).click();
  await page.getByRole('checkbox', { name: '#cosy' }).click();
  await done(page).click();
  await expect(field(page, 'Personality')).toHaveValue('Takes it easy.');
  // The hashtag is the last change, so the test waits for that one before it reloads.
  await untilKept(page, 'cosy');
  await page.reload();
  // The age changes while no form is open. The reopened form has to combine this newer value with
  // the kept edit, which did not touch the age.
  await service.patchRecord('chatbots', 'ortega', { age: 'Thirty' });
  await openEdit(page);
  await expect(field(page, 'Personality')).toHaveValue('Takes it easy.');
  await expect(field(page, 'Age')).toHaveValue('Thirty');
  // The two pictures differ in shape, 100 by 100 and 60 by 100, so a mix-up of the two would show
  // here.
  expect(await shownPicture(page, 'Add photo')).toEqual({ width: 100, height: 100 });
  expect(await shownPicture(page, 'Background image')).toEqual({ width: 60, height: 100 });

  // The fault is used up by one request. The first save is refused, and the second click has to
  // succeed with the same restored edit.
  await service.fault({
    method: 'PUT',
    path: '/chatbots',
    status: 400,
    message: 'BAD_REQUEST',
    times: 1,
  });
  await finishEditing(page).click();
  await expect(complaint(page)).toHaveText('Please try again in a moment');
  await finishEditing(page).click();
  await backAtStart(page);
  // Arrays inside toMatchObject must agree in length and order. The list thus proves that cosy was
  // added after the three existing tags and that none got lost.
  expect(await service.record<Chatbot>('chatbots', 'ortega')).toMatchObject({
    age: 'Thirty',
    hashtagNames: ['comedy', 'adventure', 'school', 'cosy'],
    chatbotImageUrl: expect.stringContaining('/uploads/'),
    sceneBackgroundImageUrl: expect.stringContaining('/uploads/'),
    instructionInfos: { characteristic: 'Takes it easy.' },
  });
});

/** Lets the browser read no picture until the returned function is called. */
async function holdPictures(page: Page) {
  // The returned object holds a function, which can't be copied out of the page, so the test keeps
  // a handle to it. The change affects the current document and is gone after a reload.
  const held = await page.evaluateHandle(() => {
    const waiting: (() => void)[] = [];
    const { get, set } = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src') ?? {};
    Object.defineProperty(HTMLImageElement.prototype, 'src', {
      get,
      set(address) {
        // The arrow function keeps the image element as this, so that the address later goes to
        // the right image.
        waiting.push(() => set?.call(this, address));
      },
    });
    return {
      release() {
        // The original setter comes back first, so new addresses take effect directly. Then the
        // waiting ones are applied in the order in which they came.
        Object.defineProperty(HTMLImageElement.prototype, 'src', { get, set });
        waiting.forEach((read) => read());
      },
    };
  });
  return () => held.evaluate(({ release }) => release());
}

test('a background photo is saved although its form is sent before the browser has read it', async ({
  page,
  service,
}) => {
  await openEdit(page);
  // Not all browsers tell that somebody has closed the list of photos without choosing one.
  const unanswered = page.waitForEvent('filechooser');
  await button(page, 'Background image').click();
  await unanswered;
  // The first chooser stays unanswered on purpose. Choosing a photo later must still work.
  await letTimePass(page, 1_000);

  const release = await holdPictures(page);
  await pickScene(page);
  // The click is not awaited yet, so that the test can see the progress bar and release the
  // pictures while the save is waiting. Awaiting it afterwards still reports a failed click.
  const isSaved = finishEditing(page).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await release();
  await isSaved;
  await backAtStart(page);
  expect(await service.record('chatbots', 'ortega')).toMatchObject({
    sceneBackgroundImageUrl: expect.stringContaining('/uploads/'),
  });
});

test('after a discarded edit, fields that were empty before are empty again', async ({
  page,
  service,
}) => {
  const lacking = { birthday: undefined, backgroundStory: undefined, characterOrigin: undefined };
  await service.patchRecord('chatbots', 'ortega', lacking);
  // Read after the patch, so that the record without the three fields is what the end result is
  // compared with.
  const before = await service.record<Chatbot>('chatbots', 'ortega');
  const birthday = page.getByRole('button', { name: /^Birthday/ });
  await openEdit(page);
  await pickOrigin(page);
  await birthday.click();
  await page.getByLabel('Birthday').last().fill('2001-02-03');
  await confirm(page).click();
  // The label contains the current count, so the second click waits until the first entry exists.
  // Two entries are added and one is deleted, which leaves one.
  for (const count of [0, 1]) await button(page, `Add more info (${count}/10)`).click();
  await button(page, 'Delete Additional info 1').click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByRole('group', { name: /^Additional info/ })).toHaveCount(1);
  await field(page, chinese.story).fill('Faster than fire.');
  await untilKept(page, 'Faster than fire.');
  await page.reload();
  await openEdit(page);
  await expect(field(page, chinese.story)).toHaveValue('Faster than fire.');

  await page.getByRole('button', { name: 'Discard' }).click();
  // The first button asks, and the one inside the dialog confirms. Looking inside the dialog keeps
  // the two buttons of the same name apart.
  await page.getByRole('dialog').getByRole('button', { name: 'Discard' }).click();
  await expect(field(page, chinese.story)).toHaveValue('');
  await expect(birthday).toContainText('Enter a date of birth');
  await pickOrigin(page);
  await finishEditing(page).click();
  await backAtStart(page);
  const after = await service.record<Chatbot>('chatbots', 'ortega');
  // The origin, picked again after discarding, is the one permitted difference. toEqual treats
  // undefined like a missing key, but an empty string left in birthday or story would fail.
  expect(after).toEqual({ ...before, characterOrigin: 'ORIGINAL_CHARACTER' });
});

test('a character that could not be loaded can be loaded again, and a deleted one is called deleted', async ({
  page,
  service,
}) => {
  await openScreen(page, 'ChatbotEdit', { chatbotId: 'nobody' });
  await expect(page.getByText('Deleted character')).toBeVisible();
  await back(page).click();

  // This answer comes from a gateway. It says nothing about the character.
  const message = 'Signature expired';
  // Without a limit on the number of times, the fault lasts until clearFaults, so requests that
  // the app repeats by itself fail too.
  await service.fault({ method: 'GET', path: '/chatbots/ortega', status: 403, message });
  await openScreen(page, 'ChatbotEdit', { chatbotId: 'ortega' });
  await expect(page.getByText('Couldn’t load this')).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  await expect(field(page, 'Name')).toHaveValue('Captain Ortega');
});

test('people delete a character by typing its name, but cannot delete a best character', async ({
  page,
  service,
}) => {
  const choose = async () => {
    await page.getByRole('button', { name: 'More', exact: true }).click();
    await page.getByRole('button', { name: 'Delete character' }).click();
  };
  await service.patchRecord('chatbots', 'ortega', { badges: ['BEST_CHALLENGE'] });
  await openEdit(page);
  await choose();
  await expect(page.getByRole('dialog')).toContainText('Best characters can’t be deleted.');
  await confirm(page.getByRole('dialog')).click();

  await service.patchRecord('chatbots', 'ortega', { badges: [] });
  // The reload makes the app fetch the character again, now without the badge that prevented
  // deleting.
  await page.reload();
  await openEdit(page);
  await choose();
  await expect(confirm(page.getByRole('dialog'))).toBeDisabled();
  await page.keyboard.press('Escape');
  await choose();
  // Here the name has an extra space at the end, and below it is typed without the space in the
  // middle. Both enable the button, so spaces don't count in the comparison.
  await page.getByRole('dialog').getByRole('textbox').fill('Captain Ortega ');
  const refusal = { status: 400, message: 'BAD_REQUEST', times: 1 };
  // Refuses one request. The character must survive it, and the next attempt has to get through.
  await service.fault({ method: 'DELETE', path: '/chatbots', ...refusal });
  await confirm(page.getByRole('dialog')).click();
  await expect(complaint(page)).toHaveText('Please try again in a moment');
  await choose();
  await page.getByRole('dialog').getByRole('textbox').fill('CaptainOrtega');
  await confirm(page.getByRole('dialog')).click();
  await backAtStart(page);
  const left = await service.records<{ id: string }>('chatbots');
  expect(left.map(({ id }) => id)).not.toContain('ortega');
});
