import { chinese } from '../chinese';
import { confirm, expect, openScreen, type Page, test } from '../test';

/** This text is in Korean, whatever the language of the person is. */
const nameDiffers = '닉네임이 일치하지 않습니다.';

const name = (page: Page) => page.getByRole('textbox');
const notice = (page: Page) => page.getByRole('dialog', { name: 'Your account has been deleted' });

/** Checks that the publisher asks which account to use. */
const isAsked = (page: Page) => expect(page.getByRole('button', { name: 'Robin' })).toBeVisible();

test('people delete their account by typing its exact name, and it stays if the service refuses', async ({
  page,
  service,
  signIn,
}) => {
  await service.patchRecord('users', 'demo', { nickname: '' });
  await signIn();
  await openScreen(page, 'AccountWithdrawal');
  // An empty field must not count as the name of an account that has none.
  await expect(confirm(page)).toBeDisabled();
  await service.patchRecord('users', 'demo', { nickname: ' Hannah ' });
  await name(page).fill('Hanna');
  await expect(confirm(page)).toBeDisabled();
  await name(page).press('Enter');
  await expect(page.getByRole('alert')).toHaveText(nameDiffers);
  await name(page).fill('Hannah  ');
  await expect(page.getByRole('alert')).toBeHidden();

  // The token is old, so the app gets a new one. Then the service refuses the deletion itself.
  const refusal = { method: 'DELETE', path: '/me', times: 1 };
  await service.fault({ ...refusal, status: 401, message: 'UNAUTHORIZED' });
  await service.fault({ ...refusal, status: 403, message: 'NOT_NOW' });
  await confirm(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  expect(await service.record('users', 'demo')).not.toHaveProperty('deletedAt');

  await confirm(page).click();
  await confirm(notice(page)).click();
  await isAsked(page);
});

test('an account is deleted although the answer is lost and the publisher fails', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'AccountWithdrawal');
  await name(page).fill('Hannah');
  await service.fault({ method: 'DELETE', path: '/me', cut: 'after', times: 1 });
  const failure = { error: { code: 'SDK', message: 'no answer' } };
  await service.sdk('logout', failure);
  await service.sdk('logout', failure);
  await confirm(page).click();
  await expect(notice(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: chinese.agree }).click();
  await isAsked(page);
  expect(await service.record('users', 'demo')).toHaveProperty('deletedAt');
});
