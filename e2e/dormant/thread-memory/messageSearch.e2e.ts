import { messages } from '../../steps/room';
import { type Answer, answer, expect, openScreen, retry, test } from '../../test';

const threadId = 'room-bel';

type Found = Answer<'searchMessage'>['chatbotMessages'][number];

test('a search that fails says so, and people can read a chat from its first message to its end', async ({
  page,
  service,
  signIn,
}) => {
  for (let number = 1; number <= 45; number += 1) {
    const id = `room-rowan_${number}`;
    await service.putRecord('chatbot-messages', id, {
      id,
      chatbotThreadId: 'room-rowan',
      type: number % 2 ? 'user' : 'assistant',
      message: `Sentence ${number} of 45`,
      createdAt: Date.now() + number,
    });
  }
  await signIn();
  await openScreen(page, 'ChatbotThreadSearchMessage', { threadId });
  const search = page.getByRole('button', { name: 'Search', exact: true });
  await page.getByRole('searchbox').fill('footnote');
  await search.click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong.');

  await openScreen(page, 'ChatbotThreadSearchMessage', { threadId: 'room-rowan' });
  await page.getByRole('button', { name: 'Back to our first chat' }).last().click();
  await expect(messages(page).first()).toContainText('Sentence 1 of 45');
  await expect(async () => {
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 4000);
    await expect(messages(page).last()).toContainText('Sentence 45 of 45', { timeout: 500 });
  }).toPass();
});

test('a search finds only messages that people can read, and they can bookmark what it finds', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const message = (id: string, fields: Partial<Found> & Pick<Found, 'type'>) => ({
    id,
    chatbotThreadId: threadId,
    chatbotId: 'bel',
    createdAt: Date.now(),
    ...fields,
  });
  await answer(page, {
    searchMessage: {
      chatbotMessages: [
        message('room-bel_0002', {
          type: 'assistant',
          status: 'COMPLETED',
          message: 'A hidden rice ball',
        }),
        message('b', {
          type: 'assistant',
          status: 'PROCESSING',
          message: 'A rice ball that is being written',
        }),
        message('c', { type: 'system', innerThoughts: 'rice ball', message: 'A locked rice ball' }),
        message('d', { type: 'environment', message: 'A rice ball rolls away' }),
      ],
    },
  });
  await openScreen(page, 'ChatbotThreadSearchMessage', { threadId });
  await page.getByRole('searchbox').fill('rice ball');
  await page.getByRole('searchbox').press('Enter');
  await expect(messages(page)).toHaveCount(1);
  await page.getByText('A hidden rice ball').click({ button: 'right' });
  await page.getByRole('button', { name: 'Bookmark' }).click();
  await expect
    .poll(async () => (await service.record('chatbot-messages', 'room-bel_0002')).bookmarkedAt)
    .toBeTruthy();
});

test(
  'a bookmarked message that was deleted elsewhere says that it no longer exists',
  { tag: '@both-manners' },
  async ({ page, service, signIn }) => {
    const messageId = `${threadId}_0001`;
    await service.deleteRecord('chatbot-messages', messageId);
    await signIn();
    await openScreen(page, 'ChatbotThreadMessageDetail', {
      threadId,
      messageId,
      chatbotId: 'bel',
    });
    await expect(page.getByText('This no longer exists.')).toBeVisible();
    await expect(retry(page)).toHaveCount(0);
  },
);
