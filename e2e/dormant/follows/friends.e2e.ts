/*
 * Browser tests for the character card that `openCard` opens and for the lists of followers. Each
 * test signs in, opens a screen by its route name and then acts through roles and visible names.
 * Records in the service are prepared before signing in, while answers inside the page are
 * replaced through `vantle` afterwards. The Chat button tells whether a card is open: if none is
 * found, the card is closed.
 */
import { roomTools, forgetCloseness } from '../../steps/room';
import { answer, expect, menu, openScreen, type Page, remove, startChat, test } from '../../test';

/**
 * Without `exact`, Playwright accepts any name that contains the text, so 'Chat' would also match
 * longer names.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const chat = (page: Page) => button(page, 'Chat');

const openCard = (page: Page, chatbotId: string) =>
  openScreen(page, 'ChatbotContactProfile', {
    chatbotId,
    intimacyLevel: 3,
    statusMessageEditable: false,
  });

test('the card of a friend opens their only chat, a list of several chats, or a first chat', async ({
  page,
  service,
  signIn,
}) => {
  // The third part needs a character without chats, so that Chat has to start a first one.
  await service.forgetChatsWith('geumdo');
  await forgetCloseness(service, 'room-miho');
  // The text is stored under level 3, the `intimacyLevel` that `openCard` passes, so the card can
  // show it only by looking up that level.
  await service.patchRecord('chatbots', 'miho', {
    statusMessageByLevel: { 3: 'I kept some for you' },
  });
  await signIn();
  await openCard(page, 'miho');
  await expect(page.getByText('I kept some for you')).toBeVisible();
  await chat(page).click();
  await expect(roomTools(page)).toBeVisible();
  // The card stays open beneath the room: the first Escape leaves the room, the second closes the
  // card.
  await page.keyboard.press('Escape');
  await expect(chat(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(chat(page)).toHaveCount(0);

  await openCard(page, 'seoyun');
  await chat(page).click();
  await expect(page.getByRole('heading', { name: 'Chat rooms with Seoyun Han' })).toBeVisible();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');

  await openCard(page, 'geumdo');
  await chat(page).click();
  const persona = page.getByRole('dialog', { name: 'Chat profile' });
  await startChat(persona).click();
  await expect(roomTools(page)).toBeVisible();
  // Nothing clears the requests during the test, so a count of one also shows that the cards of
  // Miho and Seoyun opened existing chats without creating any.
  expect(await service.requests('POST', '/chatbot-threads')).toHaveLength(1);
});

test('the card of a character with a chat code opens their profile first', async ({
  page,
  service,
  signIn,
}) => {
  await service.forgetChatsWith('rowan');
  await signIn();
  await openCard(page, 'rowan');
  const backstory = page.getByRole('tab', { name: 'Backstory' });
  await chat(page).click();
  await expect(backstory).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Profile').click();
  await expect(backstory).toBeVisible();
});

test('people can block a friend, and the card stays open if blocking or removing fails', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openCard(page, 'miho');
  const block: typeof remove = (dialog) => dialog.getByRole('button', { name: 'Block' });
  // The confirming dialog has the same name as the chosen menu item, which tells it apart from the
  // menu, itself a dialog. `agree` finds the button to confirm with.
  const choose = async (item: string, agree: typeof remove) => {
    await menu(page).click();
    await page.getByRole('dialog').getByRole('button', { name: item }).click();
    await agree(page.getByRole('dialog', { name: item })).click();
  };
  await choose('Remove friend', remove);
  await expect(page.getByRole('alert')).toBeVisible();
  // `times: 1` uses the fault up on the first attempt, so the same choice succeeds below.
  await service.fault({
    method: 'POST',
    path: '/content-blocks',
    status: 400,
    message: 'BAD_REQUEST',
    times: 1,
  });
  await choose('Block character', block);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(chat(page)).toBeVisible();

  await choose('Block character', block);
  await expect(chat(page)).toHaveCount(0);
  expect(await service.record('content-blocks', 'demo_Chatbot_miho')).toBeTruthy();
});

test('a card that is closing does not close the next card as well', async ({ page, signIn }) => {
  await signIn();
  await openCard(page, 'miho');
  await expect(chat(page)).toBeVisible();
  // Closes this card and opens another one at the same moment.
  await page.evaluate(`
    document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    vantle.open('ChatbotContactProfile', { chatbotId: 'seoyun', intimacyLevel: 1 });
  `);
  // The second card has to outlast the closing of the first. The next Escape then closes it, and
  // the tab list shows that nothing is left on top.
  await expect(page.getByRole('heading', { name: 'Seoyun Han' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(chat(page)).toHaveCount(0);
});

test('the lists of followers can be empty, and people can follow back after a first attempt has failed', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'UserFollowRelationList', { type: 'following', userId: 'demo' });
  await expect(page.getByText('Not following anyone yet')).toBeVisible();
  await page.getByRole('tab', { name: 'Followers' }).click();
  await expect(page.getByText('No followers yet')).toBeVisible();
  await page.keyboard.press('Escape');

  await answer(page, {
    getFollowerUsers: { followerUsers: [{ id: '1', from: 'staff', to: 'demo' }] },
  });
  // Robin follows the person. The person follows Robin only after the button has worked.
  await page.evaluate(`
    let isFollowed = false;
    window.asked = [];
    vantle.answer('isFollowingUser', ({ fromUid }) => {
      asked.push(fromUid);
      return fromUid === 'staff' || isFollowed;
    });
    window.letFollow = () => vantle.answer('createFollowRelation', () => { isFollowed = true; });
  `);
  await openScreen(page, 'UserFollowRelationList', { type: 'followers', userId: 'demo' });
  const followBack = button(page, 'Follow back');
  await expect(followBack).toBeVisible();
  // The app asks only whether the person follows Robin. The list already says that Robin follows
  // the person.
  expect(await page.evaluate('asked')).toEqual(['demo']);
  // `createFollowRelation` has been given no answer yet, so this attempt fails. `letFollow` then
  // registers one that sets `isFollowed`, and after the second attempt the button disappears.
  await followBack.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.evaluate('letFollow()');
  await followBack.click();
  await expect(followBack).toHaveCount(0);
  await page.getByRole('button', { name: /^Robin/ }).click();
  await expect(page.getByRole('heading', { name: 'Profile' })).toBeVisible();
});
