import type { Service } from '../Service';
import {
  complaint,
  field,
  fillRequired,
  notice,
  openForm,
  own,
  texts,
  untilKept,
} from '../steps/characterForm';
import {
  back,
  button,
  cancel,
  close,
  done,
  expect,
  openScreen,
  type Page,
  retry,
  tapBesideDialog,
  test,
} from '../test';

const savedAlready = (page: Page) =>
  expect(notice(page).filter({ hasText: 'Your character has already been saved.' })).toBeVisible();

/** The note above a form that contains unsaved texts from the last time. */
const broughtBack = (page: Page) => page.getByText('What you hadn’t saved last time is back.');

async function giveUp(page: Page) {
  await back(page).click();
  await button(page, 'Leave').click();
  await expect(page.getByRole('tablist')).toBeVisible();
}

/** Saves the character, but the app closes before it gets an answer. */
async function saveUnheard(page: Page, service: Service) {
  await service.fault({ method: 'PUT', path: '/chatbots', cut: 'after' });
  await done(page).click();
  await expect.poll(() => own(service)).toMatchObject([{ characterOrigin: 'ORIGINAL_CHARACTER' }]);
  await page.reload();
  await service.clearFaults();
}

/**
 * Saves only a part of the character: the service refuses the second request with most of its
 * fields. Then the app closes.
 */
async function saveHalf(page: Page, service: Service) {
  const refusal = { status: 400, message: 'FORBIDDEN_WORDS', times: 1 };
  await service.fault({ method: 'PUT', path: '/chatbots', ...refusal });
  await done(page).click();
  await expect(complaint(page)).toBeVisible();
  await page.reload();
  const [half] = await own(service);
  return half!;
}

test.beforeEach(async ({ signIn }) => signIn('newcomer'));

test('the app asks before people leave the form with unsaved texts', async ({ page }) => {
  await openForm(page);
  await field(page, 'Name').fill('Luna');
  const question = page.getByRole('dialog');
  const pressArrow = () => back(page).click();
  const pressBackKey = () => page.keyboard.press('Escape');
  for (const [leave, stay] of [
    [pressArrow, () => cancel(question).click()],
    [pressArrow, () => close(question).click()],
    [pressArrow, () => tapBesideDialog(page)],
    [pressBackKey, pressBackKey],
  ] as const) {
    // If the field had the focus, the back key would only close the keyboard.
    await page.locator('body').click({ position: { x: 5, y: 5 } });
    await leave();
    await expect(question).toContainText('Wait! Have you saved?');
    await stay();
    await expect(question).toHaveCount(0);
    await expect(field(page, 'Name')).toHaveValue('Luna');
  }
  await giveUp(page);
  await openForm(page);
  await expect(field(page, 'Name')).toHaveValue('');
});

test('a character that was saved without an answer is not overwritten by the next one', async ({
  page,
  service,
}) => {
  await openForm(page);
  await fillRequired(page);
  await saveUnheard(page, service);

  // While the service gives no answer, the app can't know whether the character was saved. So it
  // must not open the form.
  await service.fault({ method: 'GET', path: '/chatbots', status: 500 });
  await openScreen(page, 'ChatbotCreate', {});
  await expect(page.getByText('Couldn’t load this')).toBeVisible();
  await service.clearFaults();
  await retry(page).click();
  await savedAlready(page);
  await expect(field(page, 'Name')).toHaveValue('');
  await fillRequired(page);
  await field(page, 'Name').fill('Luna');
  await done(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  const names = (await own(service)).map(({ name }) => name);
  expect(names.sort()).toEqual([texts.Name, 'Luna'].sort());
});

test('if somebody already talks with a half-made character, the app does not delete it with its form', async ({
  page,
  service,
}) => {
  await openForm(page);
  await fillRequired(page);
  const { id } = await saveHalf(page, service);
  await service.putRecord('chatbot-threads', 'first-talk', {
    id: 'first-talk',
    userId: 'newcomer',
    chatbotId: id,
    lastMessage: { id: 'hello', text: 'Hello', createdAt: Date.now() },
  });
  await service.clearRequests();
  await openForm(page);
  await expect(field(page, 'Name')).toHaveValue(texts.Name);
  await giveUp(page);
  await expect.poll(() => service.requests('GET', '/chatbot-threads')).not.toEqual([]);
  await expect.poll(() => own(service)).toMatchObject([{ id }]);
});

test("if people choose a visibility but don't save it, it is not sent later with another change", async ({
  page,
  service,
}) => {
  await service.putRecord('chatbots', 'mine', {
    ...(await service.record('chatbots', 'dohyun')),
    id: 'mine',
    uid: 'newcomer',
    scope: 'PRIVATE',
    chattingCode: '0412',
  });
  const open = () => openScreen(page, 'ChatbotEdit', { chatbotId: 'mine' });
  await open();
  await page.getByRole('radio', { name: 'Public', exact: true }).click();
  await field(page, 'Age').fill('Thirty');
  await untilKept(page, 'Thirty');
  await page.reload();

  await open();
  await expect(broughtBack(page)).toBeVisible();
  await expect(field(page, 'Age')).toHaveValue('Thirty');
  await field(page, 'Job').fill('Lighthouse keeper');
  await button(page, 'Save changes').click();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(await service.record('chatbots', 'mine')).toMatchObject({
    scope: 'PRIVATE',
    chattingCode: '0412',
    age: 'Thirty',
    job: 'Lighthouse keeper',
  });
});

test('a form that an older app has stored in another format is ignored', async ({ page }) => {
  // A reload during the sign-in would make the app ask for the account again.
  await expect(page.getByRole('tablist')).toBeVisible();
  for (const kept of [
    '[]',
    '{"additionalInfos":{"title":"x"},"hashtagNameFields":"harbour"}',
    '7',
  ]) {
    await page.evaluate((text) => {
      for (const key of ['chatbotForm-newcomer-new', 'tempFormData']) {
        localStorage.setItem(key, text);
        localStorage.setItem(`${key}-extras`, '{"pictures":null,"creation":null}');
      }
    }, kept);
    await page.reload();
    await openForm(page);
    await expect(field(page, 'Name')).toHaveValue('');
  }
});
