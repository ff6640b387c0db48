import { chinese } from '../chinese';
import { roomTools } from '../steps/room';
import { scrollerOf } from '../steps/scrollerOf';
import { tapTwice } from '../steps/tapTwice';
import {
  back,
  button,
  close,
  done,
  expect,
  followLink,
  heading,
  letDialogSettle,
  logOut,
  openScreen,
  type Page,
  retry,
  stopClock,
  test,
} from '../test';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('the app opens on the chats, and the back key returns to the tab that was open before', async ({
  page,
  signIn,
}) => {
  await signIn();
  await expect(tab(page, 'Chats')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Home').click();
  await tab(page, chinese.profile).click();
  await expect(heading(page, chinese.profile)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(heading(page, chinese.product)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(heading(page, 'Chats')).toBeVisible();
});

test('another press on a tab leads to the top of its list, however long it is', async ({
  page,
  service,
  signIn,
}) => {
  const numbers = Array.from({ length: 100 }, (_, number) => number);
  await Promise.all(
    numbers.flatMap((number) => [
      service.putRecord('chatbot-threads', `chat-${number}`, {
        chatbotId: 'vex',
        messageCount: 2,
        userId: 'newcomer',
        lastMessage: { id: `said-${number}`, text: `Chat ${number}`, createdAt: 1000 - number },
      }),
      service.putRecord('chatbots', `character-${number}`, {
        name: `Character ${number}`,
        uid: 'newcomer',
        createdAt: 1000 - number,
      }),
    ]),
  );
  await signIn('newcomer');
  for (const [name, first] of [
    ['Chats', page.getByText('Chat 0', { exact: true })],
    ['Home', button(page, /^Sorrel/)],
    [chinese.profile, page.getByText('Character 0', { exact: true })],
  ] as const) {
    await tab(page, name).click();
    const list = await scrollerOf(first);
    const offset = () => list.evaluate(({ scrollTop }) => scrollTop);
    await list.evaluate((scroller) => scroller.scrollTo(0, scroller.scrollHeight));
    await expect(first).not.toBeInViewport();
    await tab(page, name).press('Enter');
    await expect.poll(offset).toBe(0);
    await expect(first).toBeInViewport();
  }
});

test('while the code of one tab is loading, people can open the other tabs', async ({
  page,
  signIn,
}) => {
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => (deliver = resolve));
  await page.route(/lazyScreens/, async (route) => {
    await delivery;
    await route.continue();
  });
  await signIn();
  await tab(page, 'Home').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await tab(page, 'Chats').click();
  await expect(heading(page, 'Chats')).toBeVisible();
  await tab(page, 'Home').click();
  deliver();
  await expect(heading(page, chinese.product)).toBeVisible();
});

test('an error in one screen leaves the others alone', async ({ page, signIn }) => {
  await signIn();
  // This screen shows an event. Without its id, the screen fails.
  await openScreen(page, 'ChatbotEventDetail');
  const failure = page.getByText('Something went wrong!');
  await expect(failure).toBeVisible();
  await retry(page).click();
  await expect(failure).toBeVisible();
  await back(page).click();
  await expect(heading(page, 'Chats')).toBeVisible();
});

test("the browser's back button is the back key of a phone", async ({ page, signIn }) => {
  await signIn();
  await tab(page, chinese.profile).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await logOut(page).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await page.goBack();
  await expect(dialog).toBeHidden();
  await expect(heading(page, 'Settings')).toBeVisible();
  await page.goBack();
  await expect(heading(page, chinese.profile)).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Chats')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('the back key returns to the row that had the focus', async ({ page, service, signIn }) => {
  // Without a fixed level, congratulations may cover the room, and Escape would only close them.
  await service.patchRecord('chatbot-threads', 'room-sorrel', { fixedIntimacyLevel: 2 });
  await signIn();
  const row = page.getByRole('button', { name: /^Sorrel(?!’s profile)/ });
  await row.focus();
  await page.keyboard.press('Enter');
  await expect(row).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(row).toBeFocused();
});

test('links open a room, the shop, the notices and a tab, but do nothing while nobody is signed in', async ({
  page,
  service,
  signIn,
}) => {
  await page.goto(service.address);
  const agree = page.getByRole('button', { name: chinese.agree });
  await expect(agree).toBeVisible();
  await followLink(page, 'vantle://iap');
  await signIn();
  await expect(heading(page, 'Chats')).toBeVisible();

  for (const [url, sign] of [
    ['vantle://iap', page.getByRole('heading', { name: chinese.myJam })],
    ['vantle-dev://notice/x5', page.getByRole('heading', { name: /Announcements/ })],
    // The app ignores the parameters of a link. This one would open the room for reading only.
    ['vantle://chatbot/room-yuzu?viewerMode=1', roomTools(page)],
  ] as const) {
    await followLink(page, url);
    await expect(sign).toBeVisible();
    await back(page).click();
    await expect(tab(page, 'Chats')).toBeVisible();
  }
  await followLink(page, 'vantle://profile');
  await expect(heading(page, chinese.profile)).toBeVisible();
});

test('code that could not be loaded is loaded again when the person retries', async ({
  page,
  service,
  signIn,
}) => {
  await service.configure({ restrictedTime: true });
  let isLost = true;
  await page.route(/lazyScreens/, (route) => (isLost ? route.abort() : route.continue()));
  await signIn();
  await tab(page, 'Home').click();
  const again = retry(page);
  await again.click();
  await expect(again).toBeVisible();
  isLost = false;
  await again.click();
  await expect(heading(page, chinese.product)).toBeVisible();
  // The same code also contains what starts without a press, such as this dialog about the time
  // limit.
  await expect(page.getByRole('dialog')).toBeVisible({ timeout: 10_000 });
});

test('a form that is saved late closes itself, and not the screen that was opened over it', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'EditProfile');
  await page.getByRole('textbox', { name: 'Nickname' }).fill('Late change');
  await service.fault({ method: 'PUT', path: '/users/', delayMs: 60_000 });
  const saved = page.waitForResponse((answer) => answer.request().method() === 'PUT');
  await done(page).click();
  await followLink(page, 'vantle://iap');
  const shop = heading(page, chinese.myJam);
  await expect(shop).toBeVisible();
  await service.clearFaults();
  await saved;
  // The form shows a progress bar while it is saved. On a slow line, the shop shows one, too.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(shop).toBeVisible();
  await back(page).click();
  await expect(heading(page, 'Chats')).toBeVisible();
});

test('a double tap that opens a screen presses nothing on the new screen', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await page.getByRole('tab', { name: chinese.profile }).click();
  // The banner for the daily check-in is at the same place on the new screen, and all of it is a
  // button.
  const checkIn = button(page, 'Check in');
  const tapAgain = await tapTwice(button(page, /My jam/), () => expect(checkIn).toBeEnabled());
  const collected = () => service.requests('POST', '/daily-check-ins');
  expect(await collected()).toEqual([]);
  await tapAgain();
  await expect.poll(collected).toHaveLength(1);
});

test('a double tap that closes a dialog presses nothing behind it', async ({ page, signIn }) => {
  await signIn();
  const room = await button(page, /Seoyun/).boundingBox();
  const place = [room!.x + room!.width / 2, room!.y + room!.height / 2] as const;
  await button(page, 'Chat list menu').click();
  await letDialogSettle(page);
  await stopClock(page);
  await page.mouse.click(...place);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.mouse.click(...place);
  await page.clock.runFor(500);
  await expect(heading(page, 'Chats')).toBeVisible();
  await page.mouse.click(...place);
  await expect(roomTools(page)).toBeVisible();
});

test('a double tap on the close button of a drawer does not open the drawer again', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-yuzu' });
  // The button that opens the drawer is directly behind the drawer's close button.
  const options = button(page, 'Options');
  const drawer = page.getByRole('dialog');
  await options.click();
  await letDialogSettle(page);
  await tapTwice(close(drawer));
  await expect(drawer).toHaveCount(0);
  await options.click();
  await expect(drawer).toBeVisible();
});

test('two quick presses open the next screen only once, even if a slow phone has not drawn it yet', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'UserProfile', { userId: 'ao' });
  const character = button(page, 'Areum Lim');
  await character.evaluate((card: HTMLElement) => {
    card.click();
    card.click();
  });
  await expect(character).toBeHidden();
  await back(page).click();
  await expect(character).toBeVisible();
});

test('a double tap on the back arrow leaves only one screen', async ({ page, signIn }) => {
  await signIn();
  await openScreen(page, 'ChatbotThread', { threadId: 'room-yuzu' });
  const tools = roomTools(page);
  await expect(tools).toBeVisible();
  await openScreen(page, 'ChatbotThreadMemory', { threadId: 'room-yuzu' });
  await expect(tools).toBeHidden();
  const tapAgain = await tapTwice(back(page), () => expect(tools).toBeVisible());
  await expect(tools).toBeVisible();
  await tapAgain();
  await expect(tools).toBeHidden();
});

test('a button that was tapped accepts the next tap, although the clock was put back in between', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'UserProfile', { userId: 'ao' });
  await page.clock.install();
  await back(page).click();
  await page.clock.setSystemTime(Date.now() - 86_400_000);
  await openScreen(page, 'UserProfile', { userId: 'ao' });
  await back(page).click();
  await expect(button(page, 'Areum Lim')).toBeHidden();
});
