import { button, expect, type Page } from '../test';

type Picture = { field?: string; width?: number; height?: number };

/** Chooses a picture of the phone, by default one that is twice as high as it is wide. */
export async function choosePicture(
  page: Page,
  { field = '사진 추가', width = 100, height = 200 }: Picture = {},
) {
  const clip = { x: 0, y: 0, width, height };
  const buffer = await page.screenshot({ clip });
  const chooser = page.waitForEvent('filechooser');
  await button(page, field).click();
  await (await chooser).setFiles({ name: 'picture.png', mimeType: 'image/png', buffer });
}

/** Picks a picture in a form, and crops it to a square. */
export async function pickPicture(page: Page) {
  await choosePicture(page);
  await button(page, '이대로 사용').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}
