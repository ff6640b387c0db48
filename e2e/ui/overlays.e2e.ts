import { tapTwice } from '../steps/tapTwice';
import {
  back,
  cancel,
  close,
  confirm,
  done,
  expect,
  followLink,
  openScreen,
  type Page,
  remove,
  stopClock,
  tapBesideDialog,
  test,
} from '../test';

const dialogOf = (page: Page) => page.getByRole('dialog');
const overlay = (page: Page) => page.getByRole('progressbar');
/** All dialogs and sheets, including those behind another one. */
const layers = (page: Page) => page.locator('[aria-modal=true]');
const gallery = (page: Page) => page.getByRole('region');

/** Presses a button of the gallery that opens a dialog, a sheet or a toast. */
async function press(page: Page, section: string, name: string) {
  await openScreen(page, 'Gallery', { section });
  await gallery(page).getByRole('button', { name, exact: true }).click();
}

test.beforeEach(({ signIn }) => signIn());

test('people can answer a dialog while the loading overlay is open', async ({ page }) => {
  await press(page, 'Menus and layers', 'ask while loading');
  await expect(overlay(page)).toBeVisible();
  await remove(dialogOf(page)).click();
  await expect(page.getByText('ask while loading: true')).toBeVisible();
  await expect(overlay(page)).toBeHidden();
});

test('while the loading overlay is open, keys do not reach what is behind it', async ({ page }) => {
  await openScreen(page, 'Gallery', { section: 'Menus and layers' });
  const button = gallery(page).getByRole('button', { name: 'load for a second' });
  await expect(button).toBeVisible();
  await stopClock(page);
  await button.click();
  await expect(overlay(page)).toBeVisible();
  // The button still has the focus. So without the overlay, Enter would press it, and Escape would
  // close the screen.
  await page.keyboard.press('Enter');
  await page.keyboard.press('Escape');
  await page.clock.resume();
  await expect(page.getByText('load for a second: "loaded"')).toBeVisible();
  await expect(overlay(page)).toBeHidden();
  await expect(button).toBeFocused();
});

test('a menu closes when one of its items opens a dialog', async ({ page }) => {
  await press(page, 'Menus and layers', 'MenuModal');
  await remove(dialogOf(page)).click();
  await expect(dialogOf(page)).toHaveCount(1);
  await remove(dialogOf(page)).click();
  await expect(page.getByText('from the menu: true')).toBeVisible();
  await expect(page.getByRole('button', { name: 'MenuModal' })).toBeFocused();
});

test('the back key closes a menu that has only just appeared, not the screen below it', async ({
  page,
}) => {
  await openScreen(page, 'Gallery', { section: 'Menus and layers' });
  await gallery(page)
    .getByRole('button', { name: 'MenuModal' })
    .evaluate((opener) => {
      // The page presses the key itself, at the moment when the menu is drawn.
      const seen = new MutationObserver(() => {
        seen.disconnect();
        document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
      });
      seen.observe(document.body, { childList: true });
      (opener as HTMLElement).click();
    });
  await expect(page.getByText('MenuModal: closed')).toBeVisible();
});

test('a second sheet opens after the first, and its text field has the focus', async ({ page }) => {
  await press(page, 'Sheets', 'two in a row');
  await dialogOf(page).getByRole('radio', { name: 'On' }).click();
  await dialogOf(page).getByRole('button', { name: 'Done' }).click();
  await expect(dialogOf(page).getByRole('textbox')).toBeFocused();
  // The first sheet is gone by then.
  await expect(layers(page)).toHaveCount(1);
  await page.keyboard.type('hello');
  await done(dialogOf(page)).click();
  await expect(page.getByText('{"selectedOption":"on","text":"hello"}')).toBeVisible();
  await expect(dialogOf(page)).toHaveCount(0);
});

test('a double tap opens a menu, but chooses nothing in it', async ({ page }) => {
  // In a window this low, the menu has a button at the place of the second tap.
  await page.setViewportSize({ width: 390, height: 420 });
  await openScreen(page, 'Gallery', { section: 'Menus and layers' });
  const choice = dialogOf(page).getByRole('button', { name: 'nothing' });
  await tapTwice(gallery(page).getByRole('button', { name: 'MenuModal' }), () =>
    expect(choice).toBeVisible(),
  );
  await choice.click();
  await expect(page.getByText('MenuModal: closed')).toBeVisible();
});

test('a double tap opens a sheet, which stays open until people tap beside it', async ({
  page,
}) => {
  await openScreen(page, 'Gallery', { section: 'Sheets' });
  const choice = dialogOf(page).getByRole('radio', { name: 'Off' });
  await tapTwice(gallery(page).getByRole('button', { name: 'SingleSelectModal' }), () =>
    expect(choice).toBeVisible(),
  );
  await expect(choice).toBeChecked();
  await tapBesideDialog(page);
  await expect(page.getByText('SingleSelectModal: null')).toBeVisible();
});

test('a key that is pressed while a sheet slides away still works', async ({ page }) => {
  await press(page, 'Sheets', 'SingleSelectModal');
  await expect(dialogOf(page).getByRole('radio', { name: 'Off' })).toBeChecked();
  await stopClock(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'SingleSelectModal' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(dialogOf(page)).toHaveCount(1);
});

test('an error message during a dialog appears above it, and stays when the dialog closes', async ({
  page,
}) => {
  await press(page, 'Menus and layers', 'LayersModal');
  await dialogOf(page).getByRole('button', { name: 'toast' }).click();
  const toast = page.getByRole('alert').filter({ hasText: 'No internet connection' });
  await expect(toast).toHaveCount(1);
  // This trial click checks that nothing covers the toast.
  await toast.click({ trial: true });
  await page.keyboard.press('Escape');
  await expect(dialogOf(page)).toHaveCount(0);
  await toast.click();
  await expect(toast).toBeHidden();
});

test('the back key closes one dialog at a time, and then the screen', async ({ page }) => {
  await press(page, 'Menus and layers', 'LayersModal');
  await dialogOf(page).getByRole('button', { name: 'confirm' }).click();
  await expect(dialogOf(page)).toHaveCount(1);
  await expect(layers(page)).toHaveCount(2);

  await page.keyboard.press('Escape');
  await expect(layers(page)).toHaveCount(1);
  await expect(dialogOf(page).getByRole('button', { name: 'confirm' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(layers(page)).toHaveCount(0);
  await expect(gallery(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(gallery(page)).toBeHidden();
});

test('a double tap on "delete" deletes once', async ({ page }) => {
  await press(page, 'Confirmations', 'delete');
  await remove(dialogOf(page)).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText('deleted 1 times')).toBeVisible();
  await expect(dialogOf(page)).toHaveCount(0);
});

const pressBackKey = (page: Page) => page.keyboard.press('Escape');
const pressCancel = (page: Page) => cancel(dialogOf(page)).click();
const pressCross = (page: Page) => close(dialogOf(page)).click();

for (const [name, no, ...refusals] of [
  ['confirm', 'false', pressBackKey, tapBesideDialog, pressCancel],
  ['AgreeModal', 'null', pressBackKey, pressCross, pressCancel],
  ['TypedConfirmModal', 'null', pressBackKey, tapBesideDialog, pressCross],
] as const) {
  test(`${name}: people who close the question without a yes have said no`, async ({ page }) => {
    await openScreen(page, 'Gallery', { section: 'Confirmations' });
    for (const refuse of refusals) {
      await gallery(page).getByRole('button', { name, exact: true }).click();
      await expect(dialogOf(page)).toBeVisible();
      await refuse(page);
      await expect(page.getByText(`${name}: ${no}`)).toBeVisible();
    }
  });
}

test('a question that asks for a phrase accepts neither Enter nor a tap before all of it is typed', async ({
  page,
}) => {
  await press(page, 'Confirmations', 'TypedConfirmModal');
  for (const typed of ['', 'Del']) {
    await dialogOf(page).getByRole('textbox').fill(typed);
    await page.keyboard.press('Enter');
    await expect(confirm(dialogOf(page))).toBeDisabled();
  }
  await dialogOf(page).getByRole('textbox').fill('Delete');
  await page.keyboard.press('Enter');
  await expect(page.getByText('TypedConfirmModal: true')).toBeVisible();
});

test('a question closes when another screen opens over it', async ({ page }) => {
  await press(page, 'Confirmations', 'delete');
  await expect(dialogOf(page)).toBeVisible();
  await followLink(page, 'vantle://iap');
  await expect(dialogOf(page)).toHaveCount(0);
  await back(page).click();
  await expect(gallery(page)).toBeVisible();
  await expect(dialogOf(page)).toHaveCount(0);
});

test('a menu closes when another screen opens over it', async ({ page }) => {
  await page.getByRole('button', { name: 'Chat list menu' }).click();
  await expect(dialogOf(page)).toBeVisible();
  await followLink(page, 'vantle://iap');
  await expect(dialogOf(page)).toHaveCount(0);
});

test('a text that was typed in a dialog is there again when people return to its screen', async ({
  page,
}) => {
  await press(page, 'Text entry and reasons', 'EditTextModal');
  await dialogOf(page).getByRole('textbox').fill('half-written');
  await followLink(page, 'vantle://iap');
  await expect(dialogOf(page)).toHaveCount(0);
  await back(page).click();
  await expect(dialogOf(page).getByRole('textbox')).toHaveValue('half-written');
  await done(dialogOf(page)).click();
  await expect(page.getByText('EditTextModal: "half-written"')).toBeVisible();
});
