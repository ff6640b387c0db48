import { expect, type Page } from '../test';

/** A picture twice as high as it is wide. */
const picture = async (page: Page) => ({
  name: 'me.png',
  mimeType: 'image/png',
  buffer: await page.screenshot({ clip: { x: 0, y: 0, width: 100, height: 200 } }),
});

/** Chooses a picture of the phone. */
export async function choosePicture(page: Page) {
  const file = await picture(page);
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '사진 추가' }).click();
  await (await chooser).setFiles(file);
}

/** Picks a picture in a form, and crops it to a square. */
export async function pickPicture(page: Page) {
  await choosePicture(page);
  await page.getByRole('button', { name: '이대로 사용' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}
