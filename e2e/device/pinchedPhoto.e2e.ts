import { choosePicture } from '../steps/pickPicture';
import { expect, openScreen, test } from '../test';

test.use({ hasTouch: true });

test('what is between two fingers on a photo stays there while they enlarge it, also in several steps', async ({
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
  /** Each finger is as far from the face as its number says. */
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', fingers: Record<number, number>) =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: Object.entries(fingers).map(([id, way]) => ({
        id: Number(id),
        x: face.x + way,
        y: face.y + way,
      })),
    });
  await photo.waitFor();
  const before = await pointBetween();
  await touch('touchStart', { 0: -20, 1: 20 });
  for (const way of [25, 30, 35, 40]) await touch('touchMove', { 0: -way, 1: way });
  await expect.poll(async () => (await pointBetween()).width / before.width).toBeGreaterThan(1.5);
  const after = await pointBetween();
  expect(after.x).toBeCloseTo(before.x, 2);
  expect(after.y).toBeCloseTo(before.y, 2);

  // One finger lies still, while the other one comes back to go on.
  await touch('touchEnd', { 1: 40 });
  await touch('touchStart', { 0: -40, 1: 0 });
  for (const way of [5, 10, 15, 20]) await touch('touchMove', { 0: -40, 1: way });
  await expect.poll(async () => (await pointBetween()).width / after.width).toBeGreaterThan(1.3);
});
