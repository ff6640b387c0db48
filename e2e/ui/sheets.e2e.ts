import { putFinger } from '../steps/putFinger';
import { scrollerOf } from '../steps/scrollerOf';
import {
  button,
  close,
  expect,
  letDialogSettle,
  openScreen,
  type Page,
  stopClock,
  test,
} from '../test';

const sheet = (page: Page) => page.getByRole('dialog');
const title = (page: Page) => sheet(page).getByRole('heading');
const height = async (page: Page) => (await title(page).boundingBox())?.y ?? 0;

/** Opens a sheet that doesn't slide, and returns the height at which its title is. */
async function openSheet(page: Page, name: string) {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openScreen(page, 'Gallery', { section: 'Sheets' });
  await button(page, name).click();
  await letDialogSettle(page);
  return height(page);
}

/**
 * Pulls the sheet down a little, but quickly, and holds it for some milliseconds. Each event has its
 * own time, since a busy machine sends them slowly.
 */
async function flick(page: Page, { hold }: { hold: number }) {
  const hand = await page.context().newCDPSession(page);
  const { x = 0, y = 0 } = (await title(page).boundingBox()) ?? {};
  const start = Date.now() - 1_000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', down: number, after: number) =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: x + 10, y: y + 10 + down }],
      timestamp: (start + after) / 1_000,
    });
  await touch('touchStart', 0, 0);
  await touch('touchMove', 20, 10);
  await touch('touchMove', 40, 20);
  await touch('touchMove', 60, 30);
  await touch('touchEnd', 60, 30 + hold);
}

test.beforeEach(({ signIn }) => signIn());

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a sheet follows the finger wherever it is pulled down, unless its content scrolls', async ({
    page,
  }) => {
    // In a window this low, the content of the sheet is too high.
    await page.setViewportSize({ width: 390, height: 400 });
    const place = await openSheet(page, 'MultiSelectModal');
    const option = sheet(page).getByRole('checkbox').nth(1);
    const scroller = await scrollerOf(option);
    const scrolled = () => scroller.evaluate(({ scrollTop }) => scrollTop);
    const { x = 0, y = 0 } = (await option.boundingBox()) ?? {};

    const pulling = await putFinger(page, x + 100, y + 20);
    await pulling.move({ down: 100 });
    await expect.poll(() => height(page)).toBeGreaterThan(place + 50);
    // On its way back, the finger moves the sheet, not the content.
    await pulling.move({ down: -150 });
    await pulling.lift();
    await expect.poll(() => height(page)).toBe(place);
    expect(await scrolled()).toBe(0);
    await expect(option).not.toBeChecked();

    await scroller.evaluate((element) => {
      element.scrollTop = element.scrollHeight;
    });
    const scrolling = await putFinger(page, x + 100, y + 20);
    await scrolling.move({ down: 200 });
    await expect.poll(scrolled).toBe(0);
    await scrolling.lift();
    await expect.poll(() => height(page)).toBe(place);

    const closing = await putFinger(page, x + 100, y + 20);
    await closing.move({ down: 250 });
    await closing.lift();
    await expect(sheet(page)).toHaveCount(0);
  });

  test('a quick pull closes a sheet, unless the finger then holds it', async ({ page }) => {
    const place = await openSheet(page, 'MultiSelectModal');
    await flick(page, { hold: 500 });
    await expect.poll(() => height(page)).toBe(place);
    await flick(page, { hold: 10 });
    await expect(sheet(page)).toHaveCount(0);
  });
});

test('a mouse that pulls a sheet at a button does not press it, and still selects text', async ({
  page,
}) => {
  const place = await openSheet(page, 'BottomSheetInputModal');
  const pull = async (at: { x: number; y: number } | null) => {
    const { x = 0, y = 0 } = at ?? {};
    await page.mouse.move(x + 10, y + 10);
    await page.mouse.down();
    await page.mouse.move(x + 10, y + 110, { steps: 10 });
  };
  const field = sheet(page).getByRole('textbox');
  await field.fill('hello');
  await pull(await field.boundingBox());
  expect(await height(page)).toBe(place);
  await page.mouse.up();
  await page.keyboard.type('bye');
  await expect(field).not.toHaveValue(/hello/);

  await pull(await close(sheet(page)).boundingBox());
  await expect.poll(() => height(page)).toBeGreaterThan(place + 50);
  await page.mouse.up();
  await expect.poll(() => height(page)).toBe(place);
  await close(sheet(page)).click();
  await expect(sheet(page)).toHaveCount(0);
});

test('the page stays in its place while a sheet slides in', async ({ page }) => {
  await openScreen(page, 'Gallery', { section: 'Sheets' });
  const opener = button(page, 'BottomSheetInputModal');
  const place = await opener.boundingBox();
  // Without time, the sheet stays below the page.
  await stopClock(page);
  await opener.click();
  await expect(sheet(page).getByRole('textbox')).toBeFocused();
  await expect(title(page)).not.toBeInViewport();
  expect(await page.locator('button', { hasText: 'BottomSheetInputModal' }).boundingBox()).toEqual(
    place,
  );
  await page.clock.resume();
  await expect(title(page)).toBeInViewport();
});

test('the page does not show through a sheet that slides away', async ({ page }) => {
  await openScreen(page, 'Gallery', { section: 'Sheets' });
  await button(page, 'BottomSheetInputModal').click();
  await letDialogSettle(page);
  const place = await height(page);
  const words = page.getByText((await title(page).textContent()) ?? '', { exact: true }).last();
  const motions = await page.context().newCDPSession(page);
  await motions.send('Animation.enable');
  await motions.send('Animation.setPlaybackRate', { playbackRate: 0.01 });
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toHaveCount(0);
  await expect.poll(async () => (await words.boundingBox())?.y).toBeGreaterThan(place + 5);
  const opacities = await words.evaluate((element) => {
    const around = [];
    for (let part: Element | null = element; part; part = part.parentElement) around.push(part);
    return around.map((part) => getComputedStyle(part).opacity);
  });
  expect(new Set(opacities)).toEqual(new Set(['1']));
  await motions.send('Animation.setPlaybackRate', { playbackRate: 1 });
  await expect(words).toHaveCount(0);
});
