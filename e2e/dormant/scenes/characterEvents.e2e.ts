/*
 * Scenarios for the events of a character: writing, correcting, deleting, sorting and switching
 * them off for one chat room. `keepEvents` puts a small store into the page that answers the
 * operations on events, so a change is visible when the page asks again. Accepted changes are
 * noted in `window.saved`, and `breakSaving` makes the store refuse them. The events that a room
 * ignores are kept in the thread record of the service instead, so that scenario uses a fault on
 * the request. The last scenario runs without the store.
 */
import {
  back,
  button,
  confirm,
  done,
  expect,
  openScreen,
  type Page,
  remove,
  save,
  test,
} from '../../test';

const threadId = 'room-miho';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/** The changes that the page has received in place of the retired backend. */
const saved = (page: Page): Promise<unknown[]> => page.evaluate('window.saved');

/**
 * Handed to screens as the event they already know. Its texts differ from those in the store, so a
 * scenario can tell which of the two a field shows.
 */
const firstMeeting = {
  id: 'first',
  chatbotId: 'okja',
  uid: 'demo',
  scope: 'PRIVATE' as const,
  timeline: 'Spring',
  title: 'First meeting',
  description: 'It rained.',
  createdAt: 1,
};

/**
 * Hides the `Event` of the browser within this module. It has just the parts of an event that the
 * reordering needs.
 */
type Event = { id: string; title: string; order?: number };

/**
 * Keeps the events of a character in the page, in place of the retired backend. The character
 * belongs to the signed-in person.
 */
async function keepEvents(page: Page) {
  // Answers can be registered only once the app has put `vantle` on the window.
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    // `Object.assign` returns `window` itself, so `stage.isBroken` reads the same global that
    // `breakSaving` sets later.
    const stage = Object.assign(window, { saved: [] as unknown[], isBroken: false });
    const event = (id: string, scope: string, title: string, createdAt: number) => ({
      id,
      scope,
      title,
      createdAt,
      chatbotId: 'okja',
      uid: 'demo',
      timeline: 'A day in spring',
      description: `The story: ${title}`,
    });
    // Two public events and one private one. Hence the counter of private events starts at 1 of
    // 20, and the screen for sorting shows two rows.
    const events: (ReturnType<typeof event> & { order?: number })[] = [
      event('opening', 'PUBLIC', 'Opening day', 1),
      event('fire', 'PUBLIC', 'Night of the fire', 2),
      event('first', 'PRIVATE', 'First meeting', 3),
    ];
    // Gives out copies. The page cannot change the store by accident, and it sees a change only if
    // it loads the list again.
    const listed = (scope: string) => async () =>
      structuredClone(events.filter((one) => one.scope === scope));
    // Throws before it notes anything, so refused changes never reach `saved`. The answers call it
    // first, which leaves the events untouched after a refusal.
    const keep = (change: unknown) => {
      if (stage.isBroken) throw new Error('offline');
      stage.saved.push(change);
    };
    const { answer } = window.vantle!;
    answer('getPublicChatbotEventsByChatbotId', listed('PUBLIC'));
    answer('getMyChatbotEvents', listed('PRIVATE'));
    // For an unknown id this gives an empty object and not an error, because spreading `undefined`
    // adds nothing.
    answer('getChatbotEventById', async (by: { chatbotEventId: string }) => ({
      ...events.find(({ id }) => id === by.chatbotEventId),
    }));
    answer('createChatbotEvent', async ({ data }: { data: { title: string; scope: string } }) => {
      keep(data);
      // The data comes last, so the texts of the person replace the default ones. The id is fixed,
      // which is enough for one new event in a scenario.
      events.push({ ...event('new', data.scope, data.title, 4), ...data });
      return 'new';
    });
    answer('updateChatbotEvent', async (by: { chatbotEventId: string; data: object }) => {
      keep(by);
      Object.assign(
        events.find(({ id }) => id === by.chatbotEventId)!,
        by.data,
      );
    });
    // Stores the numbers but does not sort: the lists still come in the order in which the events
    // were added. Putting them in order is up to the page.
    answer('updateChatbotEventOrders', async (by: { orderedEvents: Event[] }) => {
      keep(by);
      for (const { id, order } of by.orderedEvents)
        events.find((one) => one.id === id)!.order = order;
    });
    // Does not go through `keep`, so a deletion is neither noted in `saved` nor refused by
    // `breakSaving`.
    answer('deleteChatbotEvent', async (by: { chatbotEventId: string }) => {
      events.splice(
        events.findIndex(({ id }) => id === by.chatbotEventId),
        1,
      );
    });
  });
}

/**
 * Assigns the global in the page by its bare name. It has an effect only after `keepEvents` has
 * run.
 */
const breakSaving = (page: Page, isBroken: boolean) => page.evaluate(`isBroken = ${isBroken}`);

// Takes one event through its whole life. The text is refused once and then saved without typing
// it again.
test('people write, correct and delete an event, and a refused text stays in its form', async ({
  page,
  signIn,
}) => {
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'okja', threadId });
  await button(page, /Events with me.*\(1\/20\)/).click();

  await field(page, 'Time and place').fill('Summer, at the beach');
  // A title of 31 characters is too long, so saving stays off although all fields are filled.
  await field(page, 'Title').fill('a'.repeat(31));
  await field(page, 'Details').fill('The sea was rough.');
  await expect(save(page)).toBeDisabled();
  await field(page, 'Title').fill('Waves');
  await breakSaving(page, true);
  await save(page).click();
  await expect(page.getByRole('alert').last()).toHaveText('Please try again in a moment');
  await expect(field(page, 'Title')).toHaveValue('Waves');

  await breakSaving(page, false);
  await save(page).click();
  // The form has closed, which shows that this attempt was accepted.
  await expect(save(page)).toBeHidden();
  await button(page, /Waves/).click();
  await expect(page.getByText('The sea was rough.')).toBeVisible();
  // One entry, although saving was pressed twice: the refused attempt was not noted.
  expect(await saved(page)).toEqual([
    {
      chatbotId: 'okja',
      scope: 'PRIVATE',
      uid: 'demo',
      timeline: 'Summer, at the beach',
      title: 'Waves',
      description: 'The sea was rough.',
    },
  ]);

  await button(page, 'Edit').click();
  await field(page, 'Title').fill('High waves');
  await save(page).click();
  await expect(page.getByRole('heading', { name: 'High waves' })).toBeVisible();

  await remove(page).click();
  // The first press only opens a question. The search is narrowed to the dialog because the button
  // behind it has the same name.
  await remove(page.getByRole('dialog')).click();
  // Back at 1 of 20: the new event had raised the number to 2, and deleting it lowered it again.
  await expect(button(page, /Events with me.*\(1\/20\)/)).toBeVisible();
  await expect(page.getByText('High waves')).toBeHidden();
});

test('an answer that arrives late fills only those fields that the person has not changed', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.waitForFunction('window.vantle');
  await page.evaluate(() =>
    window.vantle!.answer(
      'getChatbotEventById',
      () => new Promise((resolve) => Object.assign(window, { bring: resolve })),
    ),
  );
  const parameters = { chatbotId: 'okja', mode: 'update', scope: 'PRIVATE' } as const;
  await openScreen(page, 'ChatbotEventEditor', { ...parameters, defaultData: firstMeeting });
  // Has to happen before the answer is released, since the scenario is about a field that was
  // changed in the meantime.
  await field(page, 'Title').fill('How we met');
  const later = { ...firstMeeting, title: 'A meeting', timeline: 'Late spring' };
  // The JSON text becomes an object literal in the code that the page evaluates.
  await page.evaluate(`bring(${JSON.stringify(later)})`);
  // Checked first, because it waits until the answer has arrived. "Spring" became "Late spring",
  // so the untouched field was filled, and only then does the title say something.
  await expect(field(page, 'Time and place')).toHaveValue('Late spring');
  await expect(field(page, 'Title')).toHaveValue('How we met');
});

test('a public event stays public and with its character when its creator changes it', async ({
  page,
  signIn,
}) => {
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventEditor', {
    chatbotId: 'okja',
    mode: 'update',
    scope: 'PUBLIC',
    defaultData: { ...firstMeeting, id: 'opening', scope: 'PUBLIC' },
  });
  // The form was opened with "First meeting". Waiting for the title from the store makes sure that
  // the answer is in before the person types.
  await expect(field(page, 'Title')).toHaveValue('Opening day');
  await field(page, 'Title').fill('Opened again');
  // The switch hides the event, which is the `isHidden: true` in the saved data.
  await page.getByRole('switch').click();
  await save(page).click();
  await expect
    .poll(() => saved(page))
    .toEqual([
      {
        chatbotEventId: 'opening',
        chatbotId: 'okja',
        data: {
          scope: 'PUBLIC',
          uid: 'demo',
          timeline: 'A day in spring',
          title: 'Opened again',
          description: 'The story: Opening day',
          isHidden: true,
        },
      },
    ]);
});

/**
 * The rows that can be sorted have the role of a slider, which is how they are found and how they
 * take arrow keys.
 */
const rows = (page: Page) => page.getByRole('slider');

// Goes through both ways of sorting with a refused save in between. The order on the screen must
// outlast the refusal, and the order that is finally saved must be the one shown.
test('people sort events by holding and moving them, or with arrow keys, and a refused order stays on the screen', async ({
  page,
  signIn,
}) => {
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'okja', threadId });
  await button(page, 'Options').click();
  await button(page, 'Change order').click();
  await button(page, 'Creator’s events').last().click();

  // Reads the names from top to bottom, as the rows stand in the document at that moment.
  const names = () => rows(page).evaluateAll((all) => all.map((row) => row.ariaLabel));
  await expect(rows(page)).toHaveCount(2);
  expect(await names()).toEqual(['Opening day', 'Night of the fire']);

  const row = (await rows(page).first().boundingBox())!;
  await page.mouse.move(row.x + 60, row.y + 40);
  await page.mouse.down();
  // The row turns paler once it is held long enough. Moving the mouse before that would not drag
  // it.
  await expect(rows(page).first()).toHaveCSS('opacity', '0.8');
  // Goes 80 pixels down, from 40 to 120 below the top of the row, in steps so that the page
  // receives several moves.
  await page.mouse.move(row.x + 60, row.y + 120, { steps: 5 });
  await page.mouse.up();
  await expect.poll(names).toEqual(['Night of the fire', 'Opening day']);

  await breakSaving(page, true);
  await confirm(page).click();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t save this. Please try again.');
  expect(await names()).toEqual(['Night of the fire', 'Opening day']);

  await rows(page).first().press('ArrowDown');
  // Goes to whatever has the focus, so the focus must have moved along with the row. The two keys
  // cancel each other out.
  await page.keyboard.press('ArrowUp');
  await expect.poll(names).toEqual(['Night of the fire', 'Opening day']);

  await breakSaving(page, false);
  await confirm(page).click();
  await expect(confirm(page)).toBeHidden();
  // The store still lists "Opening day" first, so the page has sorted by the saved numbers.
  await expect(button(page, /A day in spring/).first()).toContainText('Night of the fire');
  // Private and public events are numbered separately, each from zero, which is why 0 occurs
  // twice. The refused attempt is not in the list.
  expect(await saved(page)).toEqual([
    {
      orderedEvents: [
        { id: 'first', order: 0 },
        { id: 'fire', order: 0 },
        { id: 'opening', order: 1 },
      ],
    },
  ]);
});

test('people can switch off an event for a room, and if that fails, the event is back with an error message', async ({
  page,
  service,
  signIn,
}) => {
  // The room already ignores an event that is not in this list. Saving must keep that id and not
  // replace the whole list with the visible choices.
  await service.patchRecord('chatbot-threads', threadId, { ignoredEventIds: ['elsewhere'] });
  await signIn();
  await keepEvents(page);
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'okja', threadId });
  // Must be exact, since the name of the menu entry "Events in this chat room" contains the same
  // words.
  const applied = page.getByText('In this chat room', { exact: true });
  await expect(applied).toHaveCount(3);

  async function switchFire() {
    await button(page, 'Options').click();
    await button(page, 'Events in this chat room').click();
    await page.getByRole('checkbox', { name: /Night of the fire/ }).click();
    await done(page).click();
  }
  const ignored = async () => (await service.record('chatbot-threads', threadId)).ignoredEventIds;

  // The fault applies to one request, so the second attempt below goes through without clearing
  // it.
  await service.fault({
    method: 'PUT',
    path: `/chatbot-threads/${threadId}`,
    times: 1,
    status: 400,
  });
  await switchFire();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t save this. Please try again.');
  await expect(applied).toHaveCount(3);
  expect(await ignored()).toEqual(['elsewhere']);

  // The same steps again. They switch the event off only if the failed attempt has also left the
  // checkbox as it was.
  await switchFire();
  await expect(applied).toHaveCount(2);
  // The new id is added after the one that was there before.
  await expect.poll(ignored).toEqual(['elsewhere', 'fire']);
});

// `keepEvents` is left out on purpose, so none of the operations on events has an answer here.
test('without the retired backend, a character has no events, and each screen can be left', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotEventList', { chatbotId: 'miho', threadId });
  await expect(page.getByText(/No events yet/)).toBeVisible();
  await button(page, /Events with me.*\(0\/20\)/).click();
  await expect(field(page, 'Details')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(field(page, 'Details')).toBeHidden();

  // The event is passed along with the screen, so its text can be shown without loading anything.
  await openScreen(page, 'ChatbotEventDetail', { chatbotEvent: firstMeeting });
  await remove(page).click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t delete this. Please try again.');
  await expect(page.getByText(firstMeeting.description)).toBeVisible();
  // Screens lie on top of each other and each may have such a button. The last one belongs to the
  // upper screen.
  await back(page).last().click();

  await openScreen(page, 'ChatbotEventReorderScreen', { chatbotId: 'miho', type: 'private' });
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Change event order')).toBeHidden();
  // No spinner may be left behind after the screen for sorting was closed.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await back(page).last().click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
