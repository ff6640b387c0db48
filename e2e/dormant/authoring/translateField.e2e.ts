import { back, expect, openScreen, retry, test } from '../../test';

const nameOfOkja = { chatbotId: 'okja', fieldName: 'name', title: 'Name' };

test('people translate a name by hand, and the texts stay if the service refuses them', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('chatbots', 'okja', { fixedTranslatedFields: { name: ['ko', 'en'] } });
  await signIn();
  await openScreen(page, 'TranslateField', nameOfOkja);
  const english = page.getByRole('textbox', { name: 'English' });
  const japanese = page.getByRole('textbox', { name: '日本語' });
  const submit = page.getByRole('button', { name: 'Translate' });
  const addLanguage = page.getByRole('button', { name: 'Add language' });
  const sheet = page.getByRole('dialog', { name: 'Choose a language' });
  const complaint = page.getByRole('alert');
  await expect(english).toHaveValue('Okja Oh');
  await expect(page.getByRole('textbox')).toHaveCount(1);

  await addLanguage.click();
  const others = ['日本語', '繁體中文', '简体中文', 'ภาษาไทย', 'Español'];
  // Some of these buttons have a mark before the name of the language.
  await expect(sheet.getByRole('button')).toContainText(others);
  await sheet.getByRole('button', { name: '日本語' }).click();
  await expect(japanese).toHaveValue('オ・オクチャ');
  await addLanguage.click();
  await sheet.getByRole('button', { name: 'Español' }).click();
  await expect(sheet).toBeHidden();

  await english.fill('');
  await submit.click();
  await expect(complaint).toBeVisible();
  await expect(english).toHaveAttribute('aria-invalid', 'true');
  await english.fill('Grandma Okja');
  await expect(complaint).toBeHidden();
  await submit.click();
  await expect(complaint).toBeVisible();
  await expect(english).toHaveValue('Grandma Okja');
  await expect(japanese).toHaveValue('オ・オクチャ');
  await expect(complaint).toBeHidden();

  await page.getByRole('button', { name: 'Delete Español' }).click();
  await page.evaluate(() => {
    window.vantle!.answer('updateFieldTranslatedInstructionInfos', async (sent: object) =>
      Object.assign(window, { sent }),
    );
  });
  await submit.click();
  await expect(submit).toBeHidden();
  expect(await page.evaluate(() => Reflect.get(window, 'sent'))).toEqual({
    chatbotId: 'okja',
    fieldName: 'name',
    translatedInstructionInfos: { en: 'Grandma Okja', ja: 'オ・オクチャ' },
  });
});

test('a character that could not be loaded has no translations, but a retry loads it and people can leave', async ({
  page,
  service,
  signIn,
}) => {
  // The app loads its lists in advance. None of them must contain this character, so that the
  // screen has to load it.
  await service.patchRecord('chatbots', 'okja', { scope: 'PRIVATE' });
  await signIn();
  await service.fault({ method: 'GET', path: '/chatbots/okja', status: 500 });
  await openScreen(page, 'TranslateField', nameOfOkja);
  await expect(page.getByText('Couldn’t load this')).toBeVisible({ timeout: 15_000 });
  await service.clearFaults();
  await retry(page).click();
  await expect(page.getByRole('button', { name: 'Add language' })).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('button', { name: 'Add language' })).toBeHidden();
});
