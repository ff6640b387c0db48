import { expect, openScreen, test } from '../../test';

test('a hashtag has a list of its characters, and the list of originals leads to their profiles', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'TagChatbotList', { tagId: 'fantasy' });
  await expect(page.getByRole('heading', { name: '#fantasy' })).toBeVisible();
  await page.keyboard.press('Escape');

  await openScreen(page, 'OriginalChatbotSelect');
  await page.getByRole('button', { name: /^VEX/ }).click();
  await expect(page.getByRole('heading', { name: 'VEX', exact: true })).toBeVisible();
  // The profile has replaced the list, so the back key leads to the tabs.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tablist')).toBeVisible();
});
