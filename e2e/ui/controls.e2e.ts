import { putFinger } from '../steps/putFinger';
import { expect, openScreen, test, letTimePass } from '../test';

test.beforeEach(({ signIn }) => signIn());

test('a tap just beside a small chip presses it', async ({ page }) => {
  await openScreen(page, 'Gallery', { section: 'Chip' });
  const chip = page.getByRole('region').getByRole('checkbox').first();
  await expect(chip).toBeChecked();
  const { x, y, width } = (await chip.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  await page.mouse.click(x + width / 2, y - 6);
  await expect(chip).not.toBeChecked();
});

test('a switch follows each quick tap, and the space bar', async ({ page }) => {
  await openScreen(page, 'Gallery', { section: 'ToggleButton, Radio' });
  const toggle = page.getByRole('switch', { name: 'Notifications' });
  await toggle.dblclick();
  await toggle.click();
  await expect(toggle).not.toBeChecked();
  await toggle.press('Space');
  await expect(toggle).toBeChecked();
});

test('arrow keys move through the choices of a group, and skip disabled ones', async ({ page }) => {
  await openScreen(page, 'Gallery', { section: 'ChoiceRow' });
  const group = page.getByRole('region').getByRole('radiogroup').first();
  const choice = (name: string) => group.getByRole('radio', { name, exact: true });
  await choice('Male').press('ArrowDown');
  await expect(choice('Female')).toBeChecked();
  await page.keyboard.press('ArrowDown'); // Skips the disabled choice.
  await expect(choice('Not set')).toBeChecked();
  await page.keyboard.press('ArrowDown');
  await expect(choice('Male')).toBeFocused();
  await expect(choice('Male')).toBeChecked();
});

test('after a search, or a press on the button that clears it, the search field keeps the focus', async ({
  page,
}) => {
  await openScreen(page, 'Gallery', { section: 'Input, SearchField' });
  const search = page.getByRole('searchbox');
  await search.fill('Hannah');
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(search).toHaveValue('');
  await expect(search).toBeFocused();
  await search.press('Enter');
  await letTimePass(page, 100);
  await expect(search).toBeFocused();
});

test('a finger that is drawn over a text field does not open the keyboard, and a tap beside the text does', async ({
  page,
}) => {
  await openScreen(page, 'Gallery', { section: 'Input, SearchField' });
  const field = page.getByRole('region').getByRole('textbox').first();
  const { x, y } = (await field.boundingBox()) ?? { x: 0, y: 0 };
  const finger = await putFinger(page, x + 100, y);
  await finger.move({ right: -60 });
  await finger.lift();
  await letTimePass(page, 100);
  await expect(field).not.toBeFocused();

  await page.mouse.click(x + 100, y - 8);
  await expect(field).toBeFocused();
});

test('a menu that a long press has opened stays open when the finger leaves', async ({ page }) => {
  const row = await page.getByRole('button', { name: /^Seoyun Han/ }).boundingBox();
  const menu = page.getByRole('button', { name: 'Hide chat room' });

  const finger = await putFinger(page, 200, (row?.y ?? 0) + 20);
  await expect(menu).toBeVisible();
  await finger.lift();
  await letTimePass(page, 300);
  await expect(menu).toBeVisible();
});

test('all controls have a name and enough room for a finger, and none is inside a button', async ({
  page,
}) => {
  await openScreen(page, 'Gallery');
  // The controls that show records load last.
  await expect(page.getByRole('button', { name: /^Play: / })).toBeVisible();
  const controls = page
    .getByRole('region')
    .locator('button, [role=radio], [role=checkbox], [role=switch], [role=tab]');
  const faults = await controls.evaluateAll((elements) =>
    elements.flatMap((element) => {
      const named = element.querySelector('[aria-label]');
      const name =
        element.ariaLabel || element.textContent || named?.getAttribute('aria-label') || '';
      // The area for a finger may be a child element that is larger than what people see.
      const areas = [element, ...element.children].map((each) => each.getBoundingClientRect());
      const isSmall =
        Math.max(...areas.map(({ width }) => width)) < 43.5 ||
        Math.max(...areas.map(({ height }) => height)) < 43.5;
      return [
        ...(name ? [] : [`no name: ${element.outerHTML}`]),
        ...(isSmall ? [`small: ${name}`] : []),
        ...(element.parentElement?.closest('button') ? [`inside of a button: ${name}`] : []),
      ];
    }),
  );
  expect(faults).toEqual([]);
});
