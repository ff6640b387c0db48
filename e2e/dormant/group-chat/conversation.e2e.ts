/*
 * Tests of a group chat room and of the second chat that its people have among themselves. Most of
 * them open a room with `openRoom`, make chosen operations fail with `refuse`, and read with
 * `calls` what the app has asked for. A `refuse` without an operation ends the earlier refusals,
 * so a test can repeat the same step and see it succeed. `calls` goes on counting through a test
 * and includes refused calls, which the expected lengths rely on.
 */
import { chinese } from '../../chinese';
import { calls, enterRoom, openRoom, refuse, said } from '../../steps/groupRoom';
import {
  back,
  confirm,
  done,
  expect,
  letDialogSettle,
  openScreen,
  type Page,
  remove,
  sendButton,
  test,
} from '../../test';
import { words } from './words';

/**
 * Two of these are in the page once the second chat lies over the room, so code that runs there
 * has to add `last()`.
 */
const field = (page: Page) => page.getByRole('textbox', { name: words.typeMessage });
const failure = (page: Page) => page.getByRole('alert');

async function choose(page: Page, option: string) {
  await page.getByRole('dialog', { name: 'Menu' }).getByRole('button', { name: option }).click();
}

/**
 * Opens the menu of a message by a right click on its text. Inside this function `words` is that
 * text and hides the imported `words`.
 */
async function chooseFor(page: Page, words: string, option: string) {
  await page.getByText(words).click({ button: 'right' });
  await choose(page, option);
}

/** Sends a message that the service refuses, and waits until its text is back in the text field. */
async function sendInVain(page: Page, line: string) {
  // `last()` takes the field of the screen on top. In the second chat, the field of the room below
  // is still in the page, and a plain locator would match both.
  const input = field(page).last();
  await input.fill(line);
  await sendButton(page).last().click();
  // The alert has to come first. Right after `fill` the field holds the line anyway, so checking
  // the value earlier would prove nothing about the refusal.
  await expect(failure(page)).toBeVisible();
  await expect(input).toHaveValue(line);
}

test('people write messages, and a refused or too long one stays in the text field', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  await field(page).fill('Hello everybody');
  await sendButton(page).click();
  await expect(page.getByRole('group', { name: 'Message from Hannah' })).toContainText(
    'Hello everybody',
  );
  await expect(field(page)).toHaveValue('');
  // `toMatchObject` allows further fields in a call but not further calls, so this also shows that
  // one message was sent once. An empty `chatbotId` with type 'user' means that the person speaks
  // as themselves.
  expect(await calls(page, 'createGroupChatMessage')).toMatchObject([
    { groupChatThreadId: 'room', type: 'user', chatbotId: '', photoUrls: [] },
  ]);

  await refuse(page, 'createGroupChatMessage');
  await sendInVain(page, 'It is raining');
  // Still the one group from the first message: the refused one leaves nothing behind in the
  // conversation.
  await expect(page.getByRole('group', { name: 'Message from Hannah' })).toHaveCount(1);

  // One character above the limit of 1000. The app stops this text itself, so the calls stay at
  // two: the message that was sent and the one that was refused.
  await field(page).fill('a'.repeat(1001));
  await sendButton(page).click();
  await expect(page.getByText('Messages can be up to 1000 characters')).toBeVisible();
  await expect(field(page)).toHaveValue(/^a{1001}$/);
  expect(await calls(page, 'createGroupChatMessage')).toHaveLength(2);
});

test('people ask a character to speak, give directions if it has just spoken, and can stop its reply', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page, {
    lines: [
      { id: 'mine', type: 'user', userId: 'demo', message: 'And then?' },
      said('first', 'miho', 'I have come'),
    ],
  });
  const dialog = page.getByRole('dialog', { name: words.writeForCharacter });
  const generate = dialog.getByRole('button', { name: words.generate });

  // Miho has spoken last among the characters, so directions are required: an empty field and 31
  // characters both keep the button disabled, while the 16 characters of 'A story of foxes' enable
  // it.
  await page.getByRole('button', { name: 'Miho' }).click();
  await expect(generate).toBeDisabled();
  await dialog.getByRole('textbox').fill('a'.repeat(31));
  await expect(generate).toBeDisabled();
  await dialog.getByRole('textbox').fill('A story of foxes');
  await refuse(page, 'generateGroupChatMessage');
  await generate.click();
  await expect(page.getByText(words.generationFailed)).toBeVisible();
  await expect(dialog.getByRole('textbox')).toHaveValue('A story of foxes');
  await letDialogSettle(page);
  await page.keyboard.press('Escape');

  // Ends the refusal. Rowan has not spoken in this room, so the button works with an empty field.
  await refuse(page);
  await page.getByRole('button', { name: 'Rowan Pike' }).click();
  await generate.click();
  await expect(page.getByRole('img', { name: 'Rowan Pike is typing' })).toBeVisible();
  // The refused call for Miho is counted too, hence two entries. The second has an empty
  // `intention` because no directions were written for Rowan.
  expect(await calls(page, 'generateGroupChatMessage')).toMatchObject([
    { groupChatId: 'room', chatbotId: 'miho', intention: 'A story of foxes', languageCode: 'en' },
    { chatbotId: 'rowan', intention: '' },
  ]);
  // While one reply is on its way, no other character can be asked. Stopping the reply enables the
  // buttons again.
  await expect(page.getByRole('button', { name: 'Miho' })).toBeDisabled();

  await page.getByRole('button', { name: 'Stop reply' }).click();
  await expect(page.getByRole('img', { name: 'Rowan Pike is typing' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Miho' })).toBeEnabled();
});

test('a person who plays a character writes its messages, or has them generated', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page, { played: 'sorrel', lines: [said('first', 'miho', 'Who is there?')] });
  await page.getByRole('button', { name: words.generate }).click();
  // The button in the room and the one in the dialog have the same name, so this one is looked up
  // inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: words.generate }).click();
  await expect(page.getByRole('img', { name: /is typing$/ })).toBeVisible();
  expect(await calls(page, 'generateGroupChatMessage')).toMatchObject([{ chatbotId: 'sorrel' }]);
  // Waits for the reply to end before the person writes a message by hand.
  await expect(page.getByRole('button', { name: 'Stop reply' })).toBeHidden();

  await field(page).fill('It is me');
  await sendButton(page).click();
  await expect(page.getByText('It is me')).toBeVisible();
  // A message written while playing a character goes out as 'assistant' with the id of that
  // character, not as 'user' with an empty id.
  expect(await calls(page, 'createGroupChatMessage')).toMatchObject([
    { type: 'assistant', chatbotId: 'sorrel' },
  ]);
});

test('nothing can be sent before the app knows which character the person plays', async ({
  page,
  signIn,
}) => {
  await signIn();
  // Answers can be replaced only once `vantle` exists. The room is then entered with `enterRoom`,
  // after the test has put its own answer in place.
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    const me = { id: 'room_demo', userId: 'demo', chatbotId: 'sorrel' };
    // A promise runs its function at once, so `window.arrive` exists when `evaluate` returns.
    // Until the test calls it, the question for the person's session stays open.
    const arrival = new Promise((arrive) => Object.assign(window, { arrive: () => arrive(me) }));
    window.vantle?.answer('findGroupChatSession', () => arrival);
  });
  await enterRoom(page);
  await field(page).fill('It is me');
  // The field already has text, so only the open question can keep the button disabled. Sending
  // now could give the message to the person instead of to Sorrel.
  await expect(sendButton(page)).toBeDisabled();
  await page.evaluate('arrive()');
  await expect(sendButton(page)).toBeEnabled();
});

test('people correct and delete their own messages, and can only copy those of others', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page, {
    lines: [
      { id: 'mine', type: 'user', userId: 'demo', message: 'Helo everybody' },
      { id: 'theirs', type: 'user', userId: 'ao', message: 'Nice to meet you' },
      { id: 'secret', type: 'system', userId: 'ao', message: 'Only Ao may read this' },
      { id: 'notice', type: 'system', message: 'Hannah has come in' },
    ],
  });
  // A system line with a `userId` is shown to that person alone, and one without it to everybody.
  // The visible line is awaited first, because `toBeHidden` would also pass while the room is
  // still empty.
  await expect(page.getByText('Hannah has come in')).toBeVisible();
  await expect(page.getByText('Only Ao may read this')).toBeHidden();

  // `toHaveText` with a list requires exactly these buttons in this order, so an offer to edit or
  // delete would fail the test.
  await page.getByText('Nice to meet you').click({ button: 'right' });
  await expect(page.getByRole('dialog', { name: 'Menu' }).getByRole('button')).toHaveText([
    'Copy message',
    'Cancel',
  ]);
  await page.keyboard.press('Escape');

  await refuse(page, 'updateGroupChatMessage');
  await chooseFor(page, 'Helo everybody', 'Edit message');
  const dialog = page.getByRole('dialog', { name: 'Correct message' });
  const text = dialog.getByRole('textbox', { name: 'Correct message' });
  await text.fill('Hello everybody');
  await dialog.getByRole('textbox', { name: 'Why did you correct it?' }).fill('A typo');
  await done(dialog).click();
  await expect(failure(page)).toBeVisible();
  await expect(text).toHaveValue('Hello everybody');
  // After the refusal the dialog is still open with both texts, so pressing the button again is
  // enough to save them.
  await refuse(page);
  await done(dialog).click();
  await expect(page.getByText('Message edited')).toBeVisible();
  await expect(page.getByText('Hello everybody')).toBeVisible();
  // The refused attempt was recorded as well, so `at(-1)` takes the one that succeeded. `toEqual`
  // also rules out any further field with a value.
  expect((await calls(page, 'updateGroupChatMessage')).at(-1)).toEqual({
    threadId: 'room',
    messageId: 'mine',
    message: 'Hello everybody',
    modified: true,
    modifiedReason: 'A typo',
  });

  // The message has to be found by its corrected text, since the old one is no longer shown.
  await chooseFor(page, 'Hello everybody', 'Delete message');
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByText('Hello everybody')).toBeHidden();
});

test('people can report a reply: the newest one has a button for it, and older ones get it after a tap', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openRoom(page, {
    lines: [said('new', 'sorrel', 'The cocoa gets cold'), said('old', 'miho', 'I have come')],
  });
  // `lines` starts with the newest reply, which has the button without a tap. Tapping that reply
  // takes the button away, and tapping the older one brings it up there. The `targetId` 'old'
  // below proves which reply the report is about.
  const report = page.getByRole('button', { name: 'Report a bad reply' });
  await expect(report).toHaveCount(1);
  await page.getByText('The cocoa gets cold').click();
  await expect(report).toHaveCount(0);
  await page.getByText('I have come').click();
  await report.click();
  const dialog = page.getByRole('dialog', { name: 'Report a bad reply' });
  await dialog.getByRole('radio').first().click();
  await dialog.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText(/^Thank you!/)).toBeVisible();
  const [sent] = await service.requests('POST', '/content-reports');
  expect(sent?.body).toMatchObject({ targetType: 'GroupChatMessages', targetId: 'old' });
});

test('people add a situation to the room, and its text stays in the dialog if the service refuses it', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  await page.getByRole('button', { name: words.addSituation }).click();
  await refuse(page, 'createGroupChatEnvironmentMessage');
  const dialog = page.getByRole('dialog', { name: words.situationScript });
  await dialog.getByRole('textbox').fill('The door opens. The wind blows');
  await confirm(dialog).click();
  await expect(failure(page)).toBeVisible();
  // Nothing is typed again before the second attempt, so the situation can only come from the text
  // that stayed in the dialog.
  await refuse(page);
  await confirm(dialog).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('The door opens.')).toBeVisible();
});

test('a room takes up to five characters, and the app says so if one could not be added', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  const add = page.getByRole('button', { name: words.addCharacter });
  const picker = page.getByRole('dialog', { name: words.chooseCharacters });
  // Adds one character through the picker. On the way it checks that Miho, who is already in the
  // room, is not offered.
  async function pick(name: string) {
    await add.click();
    await expect(picker.getByText('Miho')).toBeHidden();
    await picker.getByText(name).click();
    await picker.getByRole('button', { name: 'Done' }).click();
  }
  // Only the adding is refused. The picker still works, and Seoyun can be chosen again below
  // because the failed attempt did not bring her into the room.
  await refuse(page, 'createGroupChatSession');
  await pick('Seoyun Han');
  await expect(page.getByText(words.notAdded)).toBeVisible();
  await refuse(page);
  // These two bring the room to five characters. Waiting for each button makes sure that the
  // character has joined before the next one is picked.
  for (const name of ['Seoyun Han', 'Dohyun Kang']) {
    await pick(name);
    await expect(page.getByRole('button', { name })).toBeVisible();
  }
  await add.click();
  await expect(page.getByText(words.fiveCharactersAtMost)).toBeVisible();
  await expect(picker).toBeHidden();
});

test('everybody can leave a room, only its owner can rename or delete it, and a refusal changes nothing', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  const options = page.getByRole('button', { name: 'Options' });
  const dialog = page.getByRole('dialog', { name: chinese.renameRoom });
  async function rename(title: string) {
    await options.click();
    await choose(page, chinese.renameRoom);
    await dialog.getByRole('textbox').fill(title);
    await confirm(dialog).click();
  }
  await rename('My bookshop');
  await expect(page.getByText(words.mayNotRename)).toBeVisible();
  // A person who is not the owner can open the dialog and confirm a title, but the app then shows
  // the message without calling the operation.
  expect(await calls(page, 'updateGroupChatThread')).toEqual([]);

  await refuse(page, 'leaveGroupChatThread');
  await options.click();
  await choose(page, 'Leave chat room');
  await expect(failure(page)).toBeVisible();
  // The text field is still there, so the refusal has left the person in the room.
  await expect(field(page)).toBeVisible();
  await refuse(page);
  await options.click();
  await choose(page, 'Leave chat room');
  await expect(page.getByText('You left the chat room')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeVisible();

  // The same room opened as its owner: the title that was turned down above is now accepted.
  await openRoom(page, { role: 'owner' });
  await rename('My bookshop');
  await expect(page.getByText('Chat room renamed')).toBeVisible();
  await options.click();
  await choose(page, chinese.deleteRoom);
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByText('Chat room deleted')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Chats', selected: true })).toBeVisible();
});

test('the people of a room have a second chat, without the characters', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  await page.getByRole('button', { name: words.peoplesChat }).click();
  await expect(
    page.getByRole('heading', { name: `${words.peoplesChat} (Rainy bookshop)` }),
  ).toBeVisible();
  const others = page.getByRole('group', { name: 'Message from あお' });
  await expect(others).toContainText('Let us talk here');
  // The second chat sends through an operation of its own, so refusing `createGroupChatMessage`
  // would have no effect here.
  await refuse(page, 'createGroupChatUserMessage');
  await sendInVain(page, 'Fine');
  await refuse(page);
  // Sends the text that `sendInVain` left in the field. The button also needs `last()`, because
  // the room below has one too.
  await sendButton(page).last().click();
  await expect(page.getByText('Fine')).toBeVisible();
  await expect(field(page).last()).toHaveValue('');
});

test('an unsent text waits in its room, and a visit marks the room as read unless a team member looks in', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  await field(page).fill('For later');
  await back(page).click();
  await expect(field(page)).toBeHidden();
  // The time differs in every run, so only its type is checked.
  const allRead = { data: { lastReadAt: expect.any(Number), unreadMessageCount: 0 } };
  // One visit leads to two updates. The check is repeated because the last of them may arrive
  // after the room has left the screen.
  await expect.poll(() => calls(page, 'updateGroupChatSession')).toMatchObject([allRead, allRead]);

  // The second argument enters the room as a team member who looks in. The unsent text is still
  // found, but adding a situation is disabled.
  await enterRoom(page, true);
  await expect(field(page)).toHaveValue('For later');
  await expect(page.getByRole('button', { name: words.addSituation })).toBeDisabled();
  await back(page).click();
  await expect(field(page)).toBeHidden();
  // Still the two updates of the first visit: looking in has not marked anything as read.
  expect(await calls(page, 'updateGroupChatSession')).toHaveLength(2);
});

test('new messages appear by themselves, with the number of unread ones in the second chat', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openRoom(page);
  // Plays the part of the backend: `say` is given the new line, and `tell` holds listeners under
  // the names of their operations. `?.` passes over a listener that is not registered, so a failed
  // subscription shows up only in the expectations below.
  await page.evaluate(() => {
    const line = { userId: 'ao', type: 'user', message: 'I am here' };
    window.say(line);
    window.tell.listenLastGroupChatMessage?.(line);
    window.tell.listenGroupChatSession?.({ id: 'room_demo', unreadUserMessageCount: 3 });
  });
  await expect(page.getByText('I am here')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Unread 3' })).toBeVisible();
});

test('a person who is alone in a room gets a button to invite friends, and everybody can invite from the menu', async ({
  page,
  signIn,
}) => {
  // The replacement has to be registered before `signIn`, since an init script runs before the
  // scripts of each page loaded after it. It records what would be shared instead of opening the
  // dialog of the system.
  await page.addInitScript(() => {
    const shared: unknown[] = [];
    Object.assign(window, { shared });
    navigator.share = async (content) => void shared.push(content);
  });
  await signIn();
  await openRoom(page, { people: 1 });
  await page.getByRole('button', { name: 'Share invitation link' }).click();
  await expect
    .poll(() => page.evaluate('shared'))
    .toMatchObject([
      {
        title: words.inviteTitle,
        text: expect.stringMatching(/^"Rainy bookshop".* https:\/\/vantle\.example\/r$/),
      },
    ]);
  // The menu shares the same link with another title and text. `at(-1)` skips what the button has
  // shared before.
  await page.getByRole('button', { name: 'Options' }).click();
  await choose(page, 'Share invitation link');
  await expect
    .poll(() => page.evaluate('shared.at(-1)'))
    .toMatchObject({
      title: 'Group chat invitation',
      text: expect.stringMatching(/ Rainy bookshop! https:\/\/vantle\.example\/r$/),
    });
});

test('without the retired backend both chats open, say that sending fails, and can be left', async ({
  page,
  signIn,
}) => {
  await signIn();
  // No operation is given an answer in this test. Both chats must still show their empty state,
  // keep a text that could not be sent and lead back to the tabs. `as const` keeps the route names
  // as literal types for `openScreen`.
  for (const route of ['GroupChatThread', 'GroupChatUserMessages'] as const) {
    await openScreen(page, route, { threadId: 'gone' });
    await expect(page.getByText('Nothing here yet')).toBeVisible();
    await sendInVain(page, 'Is anybody here?');
    await back(page).click();
    await expect(page.getByRole('tablist')).toBeVisible();
  }
});
