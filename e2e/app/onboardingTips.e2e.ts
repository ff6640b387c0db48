import { field, openForm, pickOrigin, tooltip } from '../steps/characterForm';
import { expect, openScreen, test, letTimePass } from '../test';

test.use({ showsTips: true });

test.beforeEach(async ({ page, signIn }) => {
  await signIn();
  await openForm(page);
  await expect(tooltip(page)).toBeVisible();
});

test('the back key closes a tooltip before its screen, and a phone shows it once', async ({
  page,
}) => {
  await page.keyboard.press('Escape');
  await expect(tooltip(page)).toBeHidden();
  await expect(field(page, '이름')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.reload();
  await openForm(page);
  // It would come a moment after the form.
  await letTimePass(page, 800);
  await expect(tooltip(page)).toBeHidden();
});

test('a tooltip leaves its anchor to the finger, and goes when that is done', async ({ page }) => {
  await page.getByRole('button', { name: '2차 창작' }).click();
  await expect(page.getByRole('button', { name: '이 유형 선택' })).toBeVisible();
  await expect(tooltip(page)).toBeVisible();
  await pickOrigin(page);
  await expect(tooltip(page)).toBeHidden();
});

test('a touch beside a tooltip closes it, and does nothing else', async ({ page }) => {
  const name = field(page, '이름');
  const place = await name.boundingBox();
  await page.mouse.click(place!.x + 20, place!.y + 5);
  await expect(tooltip(page)).toBeHidden();
  await expect(name).not.toBeFocused();
  await page.mouse.click(place!.x + 20, place!.y + 5);
  await expect(name).toBeFocused();
});

test('a tooltip goes with the screen that it explains', async ({ page }) => {
  await openScreen(page, 'Settings');
  await expect(tooltip(page)).toBeHidden();
});
