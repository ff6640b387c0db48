/*
 * Plays through a run and a stopped reply in the browser, with handlers on `window.vantle`
 * answering in place of a backend. Both tests sign in, wait for that object and register their
 * handlers before they open the screen, because the screen asks for its data on opening. The
 * handlers share variables inside the page, so a choice or a stop changes what later reads return,
 * and the tests then check what the screen shows.
 */
import { back, expect, openScreen, test } from '../../test';

/** The result of a run, "goal reached". It is in Korean, whatever the language of the person is. */
const reached = '달성 완료';

const start = Date.UTC(2026, 10, 3, 3);

test('people play a run by choosing an answer, and find it among the finished ones', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.waitForFunction('window.vantle');
  // Playwright sends this function to the page as source, so it can't see variables of the test
  // file. The time therefore goes in as an argument, and all other data is built inside.
  await page.evaluate((createdAt) => {
    const run = { id: 'run', chatbotId: 'miho', chatbotSituationId: 'umbrella', createdAt };
    const situation = { id: 'umbrella', title: 'One umbrella', goal: 'Walk home together' };
    const choice = { id: 'b', type: 'user', message: '', choices: ['We share it', 'We run'] };
    let messages: Record<string, unknown>[] = [
      { ...choice, createdAt },
      { id: 'a', type: 'assistant', message: 'It is raining.', createdAt },
    ];
    let status = 'ONGOING';
    let isBroken = true;
    const { answer: answerWith } = window.vantle!;
    answerWith('getChatbotSubThreadById', async () => ({ ...run, status }));
    // The run is listed when its current status is among the wanted ones, so it moves to the
    // finished runs once the status becomes COMPLETED.
    answerWith('findMySubChatbotThreads', async (wanted: string[]) =>
      wanted.includes(status) ? [{ ...run, status }] : [],
    );
    answerWith('getChatbotSituationById', async () => situation);
    answerWith('findChatbotSituationsByChatbotId', async () => [situation]);
    answerWith('getSubThreadMessagesBySubThreadId', async () => ({ messages }));
    answerWith('updateSubThread', async () => {});
    answerWith('updateSubThreadMessage', async ({ message }: { message: string }) => {
      // The first choice is refused before any state changes, so the same buttons must still be
      // there for the second click.
      if (isBroken) {
        isBroken = false;
        throw new Error('offline');
      }
      status = 'COMPLETED';
      const end = { id: 'c', type: 'system', message: 'You have reached the goal.', createdAt };
      // Messages run from newest to oldest. The open choice at index 0 is dropped and comes back
      // with its answer filled in: [b, a] becomes [c, b, a].
      messages = [end, { ...choice, message, createdAt }, ...messages.slice(1)];
    });
  }, start);
  await openScreen(page, 'ChatbotSubThread', { subThreadId: 'run' });
  await expect(page.getByText('Walk home together!')).toBeVisible();
  await expect(page.getByText('It is raining.')).toBeVisible();

  await page.getByRole('button', { name: 'We share it' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: 'We share it' }).click();
  await expect(page.getByText('You have reached the goal.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'We run' })).toBeHidden();

  await openScreen(page, 'ChatbotSubThreadHistory', { chatbotId: 'miho' });
  await page.getByRole('button', { name: new RegExp(`One umbrella.*${reached}`) }).click();
  await expect(page.getByText('We share it').last()).toBeVisible();
});

test('people can stop a reply that hangs, and the next one arrives by itself', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.waitForFunction('window.vantle');
  await page.evaluate((createdAt) => {
    const reply = { type: 'assistant', message: '', status: 'PROCESSING', createdAt };
    let messages = [{ ...reply, id: 'a' }];
    const visits: unknown[] = [];
    Object.assign(window, {
      visits,
      finish: () =>
        (messages = [{ ...reply, id: 'c', status: 'COMPLETED', message: 'There you are!' }]),
    });
    const { answer: answerWith } = window.vantle!;
    answerWith('getChatbotSubThreadById', { id: 'run', chatbotId: 'miho', status: 'ONGOING' });
    answerWith('getSubThreadMessagesBySubThreadId', async () => ({ messages }));
    answerWith('updateSubThread', async ({ data }: { data: unknown }) => void visits.push(data));
    // Stopping gives `a` the status that the screen sends and puts a new pending reply `c` in
    // front, so one typing sign is expected before and after.
    answerWith('updateSubThreadMessage', async ({ status }: { status: string }) => {
      messages = [
        { ...reply, id: 'c' },
        { ...reply, id: 'b', type: 'system', status: 'COMPLETED', message: 'Another try.' },
        { ...reply, id: 'a', status },
      ];
    });
  }, start);
  await openScreen(page, 'ChatbotSubThread', { subThreadId: 'run' });
  const typing = page.getByRole('img', { name: /typing/ });
  await expect(typing).toHaveCount(1);
  await page.getByRole('button', { name: 'Stop reply' }).click();
  await expect(page.getByText('Another try.')).toBeVisible();
  await expect(typing).toHaveCount(1);

  // This changes the data without telling the screen, so the text can appear only if the screen
  // reads the messages again by itself.
  await page.evaluate('window.finish()');
  await expect(page.getByText('There you are!')).toBeVisible();
  await expect(typing).toBeHidden();

  await back(page).click();
  await expect.poll(() => page.evaluate('window.visits.length')).toBe(2);
});
