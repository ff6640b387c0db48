/*
 * Tests of the screens around a group chat: creating and entering a room, the roles of its
 * members, the list of rooms and the adding of characters. Their data comes from operations
 * replaced inside the page: `answer` gives fixed results, `callsOf` also records the arguments,
 * and closures in `page.evaluate` keep state between calls. Replacing needs a signed-in page, and
 * has to happen before a screen opens that loads the data. The last of these sources is used where
 * a test must see a change that the app has saved.
 */
import {
  answer,
  back,
  cancel,
  close,
  confirm,
  done,
  expect,
  openScreen,
  type Page,
  retry,
  test,
} from '../../test';
import { words } from './words';

const ROOM = 'picnic';

/**
 * Five members: Ao as themselves, Robin ('staff') playing Okja, and three characters that nobody
 * plays. Only the last three have the `sessionType` 'chatbot', which matters when characters are
 * counted.
 */
const sessions = [
  { id: 'picnic_ao', role: 'owner', userId: 'ao' },
  { id: 'picnic_staff', userId: 'staff', chatbotId: 'okja' },
  { id: 's1', sessionType: 'chatbot', chatbotId: 'miho' },
  { id: 's2', sessionType: 'chatbot', chatbotId: 'bel' },
  { id: 's3', sessionType: 'chatbot', chatbotId: 'sorrel' },
];

/**
 * Roles are stored by the id of a session, not of a character: 's1' is Miho's session.
 */
const room = {
  id: ROOM,
  title: 'Picnic by the river',
  relationships: { s1: 'Brings the blanket' },
};

/**
 * Lets an operation answer with `result`. Returns a function that gives the arguments of all its
 * calls.
 */
async function callsOf(page: Page, operation: string, result: object) {
  // This function runs in the browser and cannot see the variables of the test, so the name and
  // the result are passed as an argument. `as const` makes that argument a tuple, which keeps the
  // type of each part.
  await page.evaluate(
    ([name, value]) => {
      // The list lives on `window`, so it lasts only as long as the page is not loaded again.
      const calls: unknown[] = [];
      Object.assign(window, { [`calls of ${name}`]: calls });
      window.vantle!.answer(name, async (argument: unknown) => {
        calls.push(argument);
        return value;
      });
    },
    [operation, result] as const,
  );
  // Reads the list anew each time, so a later call also returns what has been added since.
  return () => page.evaluate((name) => Reflect.get(window, `calls of ${name}`), operation);
}

const choose = async (page: Page, name: string | RegExp) => {
  const picker = page.getByRole('dialog', { name: words.chooseOwnRole });
  await picker.getByRole('radio', { name }).click();
  await picker.getByRole('button', { name: 'Done' }).click();
};

test('people create a room as themselves or as one of their characters', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'GroupChatCreate');
  // The screen is already open here, which is early enough: the operation is called only after the
  // person has confirmed.
  const calls = await callsOf(page, 'createGroupChatThread', { groupChatThreadId: ROOM });
  const create = page.getByRole('button', { name: words.createRoom });
  const name = page.getByRole('textbox', { name: words.roomName });

  // Without a name, no choice of a role appears. The focus moves to the field instead.
  await create.click();
  await expect(name).toBeFocused();
  await expect(page.getByText(words.nameMissing)).toBeVisible();
  // 31 characters bring up the message while typing, without another press of the button.
  await name.fill('a'.repeat(31));
  await expect(page.getByText(words.nameTooLong)).toBeVisible();

  await name.fill('Picnic by the river');
  await create.click();
  await choose(page, /Hannah/);
  await expect(page.getByText(words.createAsHannah)).toBeVisible();
  // Closing the confirmation creates nothing, and the form keeps the name for the next attempt.
  await close(page.getByRole('dialog')).click();
  expect(await calls()).toEqual([]);
  await expect(name).toHaveValue('Picnic by the river');

  await create.click();
  await choose(page, /Dohyun Kang/);
  await expect(page.getByText(words.createAsDohyun)).toBeVisible();
  await confirm(page.getByRole('dialog')).click();
  await expect(create).toBeHidden();
  expect(await calls()).toEqual([{ title: 'Picnic by the river', chatbotId: 'dohyun' }]);

  await openScreen(page, 'GroupChatCreate');
  await name.fill('Just the two of us');
  await create.click();
  await choose(page, /Hannah/);
  await confirm(page.getByRole('dialog')).click();
  await expect(create).toBeHidden();
  // A person who creates a room as themselves sends no `chatbotId`. `toEqual` would fail on an
  // empty string here, as it ignores only undefined fields.
  expect((await calls()).at(-1)).toEqual({ title: 'Just the two of us' });
});

test('a room shows its members, and people enter it as themselves, as a character, or as the member they already are', async ({
  page,
  signIn,
}) => {
  await signIn();
  // `null` for `findGroupChatSession` means that the person is not a member yet, so entering asks
  // for a role.
  await answer(page, {
    getGroupChatThreadById: room,
    findAllSessionsByGroupChatThreadId: sessions,
    findGroupChatSession: null,
  });
  const calls = await callsOf(page, 'enterGroupChatThread', { id: ROOM });
  await openScreen(page, 'GroupChatThreadEnter', { threadId: ROOM });
  const enter = page.getByRole('button', { name: words.enter });
  await expect(page.getByText('Picnic by the river')).toBeVisible();
  await expect(page.getByText('あお')).toHaveCount(2);
  // A member who plays a character appears under its name, followed by their own in brackets.
  await expect(page.getByText(/^Okja Oh \(Robin\)$/)).toBeVisible();
  await expect(page.getByRole('main').getByText('Miho')).toBeVisible();

  await enter.click();
  await choose(page, /Dohyun Kang/);
  await expect(enter).toBeHidden();

  await openScreen(page, 'GroupChatThreadEnter', { threadId: ROOM });
  await enter.click();
  await choose(page, /Hannah/);
  await expect(enter).toBeHidden();

  // Now the person has a session in the room, so the button leads straight in without the choice
  // of a role.
  await answer(page, { findGroupChatSession: { id: 'picnic_demo', userId: 'demo' } });
  await openScreen(page, 'GroupChatThreadEnter', { threadId: ROOM });
  await enter.click();
  await expect(enter).toBeHidden();
  // The three ways to enter differ in `chatbotId`: the id of a character, an empty string for the
  // person themselves, and no field at all for somebody who is already a member.
  expect(await calls()).toEqual([
    { threadId: ROOM, chatbotId: 'dohyun' },
    { threadId: ROOM, chatbotId: '' },
    { threadId: ROOM },
  ]);
});

test('roles stay in the form if they could not be saved, and then join the roles that exist', async ({
  page,
  signIn,
}) => {
  await signIn();
  await answer(page, { findAllSessionsByGroupChatThreadId: sessions });
  // Keeps the room inside the page. Loading waits until the test calls `arrive`, and from then on
  // each question gets the latest `saved`, so a later load includes the new roles.
  await page.evaluate((first) => {
    let saved = first;
    const arrival = new Promise((arrive) => Object.assign(window, { arrive }));
    window.vantle!.answer('getGroupChatThreadById', () => arrival.then(() => saved));
    let isBroken = true;
    window.vantle!.answer('updateGroupChatThread', async ({ data }: { data: typeof first }) => {
      // The flag is cleared before the error is thrown, so only the first attempt to save fails.
      if (isBroken) {
        isBroken = false;
        throw new Error('offline');
      }
      // The merge is shallow: new `relationships` replace the old ones as a whole. Miho's role is
      // still shown at the end only if the app sends it along with Bel's.
      saved = { ...saved, ...data };
    });
  }, room);
  await openScreen(page, 'GroupChatRelationship', { groupChatId: ROOM });
  const edit = page.getByRole('button', { name: 'Edit' });
  // Editing has to wait for the room, because the existing roles are unknown until then.
  await expect(edit).toBeDisabled();
  await page.evaluate('arrive()');
  // Of the five members only Miho has a role, which leaves four without one.
  await expect(page.getByText(words.noRole)).toHaveCount(4);

  await edit.click();
  const role = page.getByRole('textbox', { name: 'Bel' });
  await role.fill('a'.repeat(31));
  // With 31 characters the field is marked as invalid and the form stays open.
  await done(page).click();
  await expect(role).toHaveAttribute('aria-invalid', 'true');

  await role.fill('Brings the rice rolls');
  await done(page).click();
  await expect(page.getByText(words.roleNotSaved)).toBeVisible();
  await expect(role).toHaveValue('Brings the rice rolls');

  // Leaving while roles are being edited asks first. Cancelling returns to the form with its text,
  // and the second attempt to save then succeeds.
  await back(page).click();
  await expect(page.getByText(words.finishEditing)).toBeVisible();
  await cancel(page.getByRole('dialog')).click();
  await done(page).click();
  await expect(role).toBeHidden();
  await expect(page.getByText('Brings the rice rolls')).toBeVisible();
  await expect(page.getByText('Brings the blanket')).toBeVisible();
  await back(page).click();
  await expect(page.getByText('Brings the rice rolls')).toBeHidden();
});

test('if the characters could not be loaded, people can retry, or enter the room as themselves', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  // Without `times` the fault stays until `clearFaults`, so every attempt to load the characters
  // fails before that.
  await service.fault({ method: 'GET', path: '/chatbots', status: 400, message: 'BROKEN' });
  await openScreen(page, 'GroupChatThreadEnter', { threadId: ROOM });
  await page.getByRole('button', { name: words.enter }).click();
  const picker = page.getByRole('dialog', { name: words.chooseOwnRole });
  await expect(picker.getByText('Couldn’t load this')).toBeVisible();
  // The person's own role does not depend on the list of characters, so it can be chosen even
  // though the list failed.
  await expect(picker.getByRole('radio', { name: /Hannah/ })).toBeChecked();
  await service.clearFaults();
  await retry(picker).click();
  await expect(picker.getByRole('radio', { name: /Dohyun Kang/ })).toBeVisible();
});

test('without the retired backend, each screen says that something went wrong, and people can leave it', async ({
  page,
  signIn,
}) => {
  await signIn();

  await openScreen(page, 'GroupChatThreadEnter', { threadId: ROOM });
  await page.getByRole('button', { name: words.enter }).click();
  await choose(page, /Hannah/);
  await expect(page.getByRole('alert')).toBeVisible();
  await back(page).click();

  await openScreen(page, 'GroupChatCreate');
  const name = page.getByRole('textbox', { name: words.roomName });
  await name.fill('Picnic by the river');
  await page.getByRole('button', { name: words.createRoom }).click();
  await choose(page, /Hannah/);
  await confirm(page.getByRole('dialog')).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(name).toHaveValue('Picnic by the river');
  await back(page).click();

  await openScreen(page, 'GroupChatThreadSessionList', { threadId: ROOM });
  await expect(page.getByText(words.members)).toBeVisible();
  await back(page).click();

  await openScreen(page, 'GroupChatRelationship', { groupChatId: ROOM });
  // Edit can be pressed although the room could not be loaded: a failed load does not hold the
  // button back as a pending one does.
  await page.getByRole('button', { name: 'Edit' }).click();
  await done(page).click();
  await expect(page.getByText(words.roleNotSaved)).toBeVisible();
  // The failed save leaves the form in editing, so going back asks for a confirmation first.
  await back(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByText(words.setRole, { exact: true })).toBeHidden();
});

test('the owner of a room pins it in the list', async ({ page, signIn }) => {
  await signIn();
  await answer(page, {
    findAllSessionsByGroupChatThreadId: sessions,
    findGroupChatSession: {
      id: 'picnic_demo',
      userId: 'demo',
      role: 'owner',
      unreadMessageCount: 3,
    },
  });
  // `pinnedAt` is shared by both answers: saving changes it, and the next question for the list
  // returns the new value.
  await page.evaluate(() => {
    let pinnedAt: number | null = null;
    const { answer: reply } = window.vantle!;
    reply('findAllGroupChatThreads', async () => [{ id: 'picnic', pinnedAt }]);
    reply('updateGroupChatThread', async ({ data }: { data: { pinnedAt: number | null } }) => {
      // The parentheses are needed, because a statement that starts with a brace would be read as
      // a block.
      ({ pinnedAt } = data);
    });
  });
  await openScreen(page, 'Developer', { type: 'groupChatList' });
  // The rooms in this list have no title, so the row is named after the characters of its members.
  // Okja is among them although Robin plays her, while Ao, who plays nobody, is not.
  const row = page.getByRole('button', { name: 'Okja Oh, Miho, Bel, Sorrel' });
  await expect(row).toContainText(words.roomIsOpen);
  await expect(row.getByLabel('Unread 3')).toBeVisible();

  await row.click({ button: 'right' });
  await page.getByRole('button', { name: 'Pin chat room' }).click();
  await expect(row.getByLabel('Pinned')).toBeVisible();
  await row.click({ button: 'right' });
  await page.getByRole('button', { name: 'Unpin chat room' }).click();
  await expect(row.getByLabel('Pinned')).toBeHidden();
});

test('a room takes five characters, and a character with a chat code asks for the code first', async ({
  page,
  service,
  signIn,
}) => {
  // A character of the signed-in person with a chat code. The record has to exist before the app
  // loads the characters.
  const own = { id: 'peony', uid: 'demo', name: 'Peony', languageCode: 'en', chattingCode: '4321' };
  await service.putRecord('chatbots', 'peony', own);
  await signIn();
  await answer(page, {
    getGroupChatThreadById: room,
    findGroupChatSession: { id: 'picnic_demo', userId: 'demo' },
    getGroupChatMessagesByThreadId: { messages: [] },
  });
  // Four sessions are of the type 'chatbot' once Seoyun is added to the list, so one place is
  // left: Okja, played by a person, does not count. `all` is a copy inside the page, and each
  // answer spreads it into a new array, so a later `push` does not change a list that the app
  // already holds.
  await page.evaluate(
    (all) => {
      const { answer: reply } = window.vantle!;
      reply('findAllSessionsByGroupChatThreadId', async () => [...all]);
      reply('createGroupChatSession', async ({ session }: { session: (typeof all)[number] }) => {
        all.push({ ...session, id: 's5' });
      });
    },
    [...sessions, { id: 's4', sessionType: 'chatbot', chatbotId: 'seoyun' }],
  );
  await openScreen(page, 'GroupChatThread', { threadId: ROOM });
  const add = page.getByRole('button', { name: words.addCharacter });
  await add.click();

  const picker = page.getByRole('dialog', { name: words.chooseCharacters });
  const peony = picker.getByRole('checkbox', { name: 'Peony' });
  const dohyun = picker.getByRole('checkbox', { name: 'Dohyun Kang' });
  const code = picker.getByRole('textbox', { name: words.chatCode });
  const finish = picker.getByRole('button', { name: 'Done' });
  await expect(picker.getByRole('checkbox', { name: 'Miho' })).toBeHidden();
  // The first click does not tick Peony but moves the focus to the field for the code. A wrong
  // code leaves her unselected and Done disabled, and only '4321' ticks her.
  await peony.click();
  await expect(code).toBeFocused();
  await code.fill('1234');
  await peony.click();
  await expect(finish).toBeDisabled();
  await code.fill('4321');
  await peony.click();
  await expect(peony).toBeChecked();
  // Peony has taken the fifth place, so Dohyun, who needs no code, cannot be ticked either.
  await dohyun.click();
  await expect(dohyun).not.toBeChecked();
  await finish.click();

  // Her button shows that the room knows its new member. Adding again before that could still find
  // four characters and open the picker.
  await expect(page.getByRole('button', { name: 'Peony' })).toBeVisible();
  await add.click();
  await expect(page.getByText(words.fiveCharactersAtMost)).toBeVisible();
  await expect(picker).toBeHidden();
});
