/*
 * Checks the list, creation and reading of scenes in a chat room. Two sources feed the screens:
 * `service` holds the records of messages and rooms, while handlers in the page answer the scene
 * calls. A scene refers to its first message by id, so a test stores that message before a screen
 * needs it. Most of the flows make a call fail first and then repeat it, to show that typed text
 * survives a refusal.
 */
import type { Service } from '../../Service';
import type { Visitor } from '../../steps/room';
import { answer, back, expect, fail, menu, openScreen, type Page, remove, test } from '../../test';

const threadId = 'room-miho';
const start = Date.UTC(2026, 10, 3, 3);

/**
 * `initMessageId` has the same form as the record id in `putStart`, so scene 2 points to
 * `start-2`. The title stays empty here, which means that a title shown for scene 1 must come from
 * its message record.
 */
const scene = (sceneNumber: number, status = 'FINISHED') => ({
  id: `scene-${sceneNumber}`,
  chatbotId: 'miho',
  title: '',
  sceneNumber,
  status,
  initMessageId: `start-${sceneNumber}`,
  createdAt: start,
});

/** Adds the message that a scene begins with. */
const putStart = (service: Service, sceneNumber: number, title: string, message: string) =>
  service.putRecord('chatbot-messages', `start-${sceneNumber}`, {
    chatbotThreadId: threadId,
    type: 'environment',
    status: 'COMPLETED',
    title: `#${sceneNumber}. ${title}`,
    message,
    createdAt: start,
  });

/**
 * Keeps the scenes of a room in the page, in place of the retired backend. The first attempt to
 * start a scene fails.
 */
async function keepScenes(page: Page) {
  // The handlers below can be registered only once this object exists.
  await page.waitForFunction('window.vantle');
  await page.evaluate(
    ([first, second]) => {
      const scenes = [first];
      let isBroken = true;
      const { answer: answerWith } = window.vantle!;
      // A copy goes out because the handlers below change the shared array in place, and a list
      // already handed over must not change with it.
      answerWith('getChatbotThreadScenes', async () => ({ scenes: [...scenes] }));
      answerWith('findLatestChatbotThreadScene', async () => scenes.at(-1));
      answerWith('getChatbotThreadScene', async ({ sceneId }: { sceneId: string }) =>
        scenes.find(({ id }) => id === sceneId),
      );
      answerWith('startScene', async ({ title }: { title: string }) => {
        // The refusal comes before the push, so a failed start leaves the list as it was.
        if (isBroken) {
          isBroken = false;
          throw new Error('offline');
        }
        // The new scene takes its title from the request and the rest from the prepared scene 2.
        // The returned id is `start-2`, so a test that starts a scene has to store that message
        // itself.
        scenes.push({ ...second, title });
        return { messageId: second.initMessageId };
      });
      answerWith('deleteChatbotThreadScene', async ({ sceneId }: { sceneId: string }) => {
        scenes.splice(
          scenes.findIndex(({ id }) => id === sceneId),
          1,
        );
      });
    },
    [scene(1), scene(2, 'ONGOING')] as const,
  );
}

/** Opens the list of scenes of a room that has had one scene. */
async function openScenes({ page, service, signIn }: Visitor) {
  // The message goes in before the list opens, since the last line here waits for its text to
  // appear.
  await putStart(service, 1, 'First meeting', 'Rain falls.');
  await signIn();
  await keepScenes(page);
  await openScreen(page, 'ChatbotThreadSceneList', { threadId });
  await expect(page.getByText('Rain falls.')).toBeVisible();
}

const startButton = (page: Page) => page.getByRole('button', { name: 'Start a scene' });

async function openMenu(page: Page, action: string) {
  await menu(page).first().click();
  await page.getByRole('button', { name: action }).click();
}

test('a new scene switches the room to the story mode, but not if the start is refused', async ({
  page,
  service,
  signIn,
}) => {
  // `keepScenes` hands out `start-2` when the scene starts, so the record must be there
  // beforehand.
  await putStart(service, 2, 'A snowy road', '');
  await openScenes({ page, service, signIn });
  await startButton(page).click();
  const title = page.getByRole('textbox', { name: 'Title' });
  await title.fill('A snowy road');
  // Without `exact`, the name would also match longer ones that contain it, such as "Start a
  // scene".
  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(title).toHaveValue('A snowy road');
  // The room must not be switched before the scene has really started, so a refused start may not
  // send a change of the room.
  expect(await service.requests('PUT', `/chatbot-threads/${threadId}`)).toEqual([]);

  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(page.getByRole('textbox', { name: 'Write a situation script' })).toBeVisible();
  // The change of the room can reach the service after the next screen is visible, so the record
  // is polled instead of read once.
  await expect
    .poll(async () => (await service.record('chatbot-threads', threadId)).threadSettings)
    .toMatchObject({ modeId: 'SAGA' });

  await back(page).last().click();
  await page.getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByText('#2. A snowy road')).toBeVisible();
  // The latest scene is now ONGOING, and another one can't be started while it runs.
  await expect(startButton(page)).toBeHidden();
});

test('people rename and delete a scene, and a refused title stays in its field', async ({
  page,
  service,
  signIn,
}) => {
  await openScenes({ page, service, signIn });
  await openMenu(page, 'Edit scene title');
  const title = page.getByRole('textbox', { name: 'Title' });
  // The field leaves out the number that the record carries: "#1. First meeting" is edited as
  // "First meeting". Saving has to put it back, so "A shower" is stored as "#1. A shower".
  await expect(title).toHaveValue('First meeting');
  await title.fill('A shower');
  // One PUT is answered with 400. The first press of Done fails and the second goes through with
  // the same text.
  await service.fault({ method: 'PUT', path: '/chatbot-messages', times: 1, status: 400 });
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(title).toHaveValue('A shower');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('#1. A shower')).toBeVisible();
  expect((await service.record('chatbot-messages', 'start-1')).title).toBe('#1. A shower');

  await openMenu(page, 'Delete scene');
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByText('No scenes yet')).toBeVisible();
});

test('the first messages of all scenes are loaded with one request', async ({
  page,
  service,
  signIn,
}) => {
  const numbers = [1, 2, 3, 4];
  for (const number of numbers)
    await putStart(service, number, `Act ${number}`, 'The curtain rises.');
  await signIn();
  await answer(page, { getChatbotThreadScenes: { scenes: numbers.map((each) => scene(each)) } });
  await openScreen(page, 'ChatbotThreadSceneList', { threadId });
  // Waiting for the last scene makes sure that the titles have loaded before the requests are
  // counted. One request per scene would give four here.
  await expect(page.getByText('#4. Act 4')).toBeVisible();
  expect(await service.requests('GET', '/chatbot-messages')).toHaveLength(1);
});

test('people can read a finished scene again, without the notices that the room had', async ({
  page,
  service,
  signIn,
}) => {
  await openScenes({ page, service, signIn });
  const said = { chatbotThreadId: threadId, status: 'COMPLETED', createdAt: start } as const;
  await answer(page, {
    getChatbotMessagesFromTo: [
      { ...said, id: 'a', type: 'environment', message: 'There is only one umbrella.' },
      { ...said, id: 'b', type: 'system', message: 'There is a new feature.' },
      { ...said, id: 'c', type: 'assistant', message: 'Shall we share it?' },
    ],
  });
  await page.getByText('Rain falls.').click();
  // The visible messages are checked first. A check for a hidden text would also pass on a screen
  // that has not loaded yet.
  await expect(page.getByText('Shall we share it?')).toBeVisible();
  await expect(page.getByText('There is only one umbrella.')).toBeVisible();
  await expect(page.getByText('There is a new feature.')).toBeHidden();
});

test('the app drafts the beginning of a scene, and people change the draft before they start', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotSceneCreate', { threadId });
  await page.getByRole('textbox', { name: 'Title' }).fill('At the fair');
  await page
    .getByRole('textbox', { name: 'Short description' })
    .fill('They visit the haunted house');
  const write = page.getByRole('button', { name: 'Draft a situation script with AI' });
  // No handler for drafting is registered yet, so this first attempt fails, and without a draft
  // there is nothing to start.
  await write.click();
  await expect(
    page.getByText('Something went wrong. Please create the draft again.'),
  ).toBeVisible();
  const begin = page.getByRole('button', { name: 'Start this scene' });
  await expect(begin).toBeHidden();

  await answer(page, {
    generateChatbotThreadSituationScript: { situationScript: 'The door closes.' },
  });
  await write.click();
  const script = page.getByRole('textbox', { name: 'Write a situation script' });
  await expect(script).toHaveValue('The door closes.');
  await script.fill('The door closes and the lights go out.');
  // A failed second draft must not replace the text that the person has edited.
  await fail(page, 'generateChatbotThreadSituationScript');
  await write.click();
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await expect(script).toHaveValue('The door closes and the lights go out.');
  // The alert has to go away first. Otherwise the same words, still on the screen, would satisfy
  // the check after the next click.
  await expect(page.getByRole('alert')).toBeHidden();

  await begin.click();
  await expect(page.getByRole('alert')).toHaveText('Please try again in a moment');
  await expect(script).toHaveValue('The door closes and the lights go out.');

  // Keeps the argument of the call on `window`, where the test reads it back. It must hold the
  // edited script, not the draft.
  await page.evaluate(() => {
    window.vantle!.answer('startScene', async (started: object) =>
      Object.assign(window, { started }),
    );
  });
  await begin.click();
  await expect(script).toBeHidden();
  expect(await page.evaluate('window.started')).toEqual({
    threadId,
    title: 'At the fair',
    situationScript: 'The door closes and the lights go out.',
  });
});

const empty = 'Nothing here yet';
/**
 * Name of the screen, its parameters and the text expected when no answer comes. `as const` keeps
 * the names as literal types instead of plain strings.
 */
const screens = [
  ['ChatbotThreadSceneList', { threadId }, 'No scenes yet'],
  ['ChatbotSceneDetail', { threadId, sceneId: 'gone' }, empty],
  ['ChatbotSubThread', { subThreadId: 'gone' }, empty],
  ['ChatbotSubThreadHistory', { chatbotId: 'miho' }, empty],
] as const;

test('without an answer from the retired backend, each screen says so at once and can be left', async ({
  page,
  signIn,
}) => {
  await signIn();
  // Screens are opened twice, to be left once with the back button and once with Escape. The text
  // must be gone before the next opening, because several screens share the same one and an old
  // screen could satisfy the check.
  for (const [name, params, text] of screens) {
    await openScreen(page, name, params);
    await expect(page.getByText(text)).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await back(page).click();
    await expect(page.getByText(text)).toBeHidden();
    await openScreen(page, name, params);
    await expect(page.getByText(text)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText(text)).toBeHidden();
  }
});
