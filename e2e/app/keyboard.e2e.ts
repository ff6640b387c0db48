import { chinese } from '../chinese';
import { composer, messages, openRoom, roomTools } from '../steps/room';
import { back, button, done, expect, openScreen, type Page, test } from '../test';

const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};
const screen = (page: Page, name: string) => page.getByRole('main', { name });

test('a new screen takes the focus, and the back key returns it to the button that was pressed', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'Settings');
  await expect(screen(page, 'Settings')).toBeFocused();
  await press(page, 'Tab');
  await expect(back(page)).toBeFocused();
  await button(page, chinese.contactUs).press('Enter');
  await expect(screen(page, chinese.contactUs)).toBeFocused();
  await press(page, 'Escape');
  await expect(button(page, chinese.contactUs)).toBeFocused();
});

test('the screen takes the focus when the pressed button disappears', async ({ page, signIn }) => {
  await signIn();
  const checkIn = button(page, /Check in/);
  await checkIn.press('Enter');
  await expect(checkIn).toHaveCount(0);
  await expect(screen(page, 'Chats')).toBeFocused();
});

test('nothing in a hidden tab can take the focus', async ({ page, signIn }) => {
  await signIn();
  await page.getByRole('tab', { name: 'Home' }).click();
  const filter = page.getByRole('radio', { name: chinese.trending, includeHidden: true });
  await filter.focus();
  await expect(filter).toBeFocused();
  await page.getByRole('tab', { name: 'Chats' }).click();
  await filter.focus();
  await expect(filter).not.toBeFocused();

  const checkIn = button(page, /Check in/);
  await checkIn.press('Enter');
  await expect(checkIn).toHaveCount(0);
  await expect(screen(page, 'Chats')).toBeFocused();
});

test('the tab key reaches the messages of a room as one stop, and arrow keys move between them', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  await expect(screen(page, 'Dohyun Kang')).toBeFocused();
  const menus = messages(page).getByRole('button', { name: 'Message menu' });
  await expect(menus.last()).toBeAttached();

  await roomTools(page).focus();
  await press(page, 'Shift+Tab', 'ArrowUp', 'ArrowUp');
  const reached = page.locator(':focus');
  await expect(messages(page).filter({ has: reached })).toBeVisible();
  await press(page, 'Tab');
  await expect(roomTools(page)).toBeFocused();

  await composer(page).fill('Hello');
  await press(page, 'Tab', 'Enter');
  await expect(composer(page)).toHaveValue('');
  await expect(composer(page)).toBeFocused();
  await expect(menus.last()).toBeAttached();
});

test('a chosen tab or radio button keeps the focus when its list changes', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'IAP');
  const received = page.getByRole('tab', { name: 'Received' });
  await received.press('Enter');
  await expect(received).toHaveAttribute('aria-selected', 'true');
  await expect(received).toBeFocused();
  await press(page, 'Escape');

  await openScreen(page, 'ChatbotThreadBookmarks', { threadId: 'room-miho' });
  await expect(screen(page, 'Bookmarks')).toBeFocused();
  await page.getByRole('radio', { name: 'Oldest' }).press('ArrowRight');
  const newest = page.getByRole('radio', { name: 'Newest' });
  await expect(newest).toBeChecked();
  await expect(newest).toBeFocused();
});

test('while the person selects messages, the keyboard cannot reach the message menus', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-dohyun');
  const menus = messages(page).getByRole('button', { name: 'Message menu' });
  await menus.last().press('Enter');
  await button(page, 'Delete message').click();
  await expect(page.getByRole('checkbox').last()).toBeVisible();
  await menus.last().focus();
  await expect(menus.last()).not.toBeFocused();
});

test('after typing, a press leaves no frame around buttons, and the tab key brings it back', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'Gallery', { section: 'Sheets' });
  const opener = button(page, 'BottomSheetInputModal');
  await opener.click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await press(page, 'H', 'i');
  await done(page.getByRole('dialog')).click();
  await expect(opener).toBeFocused();
  await expect(opener).toHaveCSS('outline-style', 'none');
  await press(page, 'Tab', 'Shift+Tab');
  await expect(opener).toBeFocused();
  await expect(opener).toHaveCSS('outline-style', 'auto');
});
