import { choosePicture } from '../steps/pickPicture';
import { expect, openScreen, test } from '../test';

test.use({ hasTouch: true });

test('what is between two fingers on a photo stays there while they enlarge it', async ({
  page,
  signIn,
}) => {
  await signIn('newcomer');
  await openScreen(page, 'EditProfile');
  await choosePicture(page, { width: 300, height: 200 });
  const stage = page.getByRole('application');
  const photo = stage.locator('[style*="background-image"]');
  const face = { x: 130, y: 360 };

  /** The point of the photo that is between the fingers, as parts of its width and height. */
  async function pointBetween() {
    const { x, y, width, height } = (await photo.boundingBox())!;
    return { width, x: (face.x - x) / width, y: (face.y - y) / height };
  }

  const hand = await page.context().newCDPSession(page);
  const spread = (type: 'touchStart' | 'touchMove', distance: number) =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [-distance, distance].map((way) => ({ x: face.x + way, y: face.y + way })),
    });
  await photo.waitFor();
  const before = await pointBetween();
  await spread('touchStart', 20);
  for (const distance of [25, 30, 35, 40]) await spread('touchMove', distance);
  await expect.poll(async () => (await pointBetween()).width / before.width).toBeGreaterThan(1.5);
  const after = await pointBetween();
  expect(after.x).toBeCloseTo(before.x, 2);
  expect(after.y).toBeCloseTo(before.y, 2);
});
