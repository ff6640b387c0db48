import type { Page } from '@playwright/test';

import { messages } from '../steps/room';
import { done, expect, openScreen, test } from '../test';

const threadId = 'room-seoyun';

type Message = { id: string; chatbotThreadId: string; message: string; bookmarkedAt?: number };

async function choose(page: Page, text: string, action: string) {
  await page.getByText(text).click({ button: 'right' });
  await page.getByRole('button', { name: action }).click();
}

test('people see their bookmarks in both orders, correct one twice, and remove it', async ({
  page,
  service,
  signIn,
}) => {
  const marked = (await service.records<Message>('chatbot-messages')).filter(
    (message) => message.chatbotThreadId === threadId && message.bookmarkedAt,
  );
  const [oldest, newest] = [marked[0], marked.at(-1)];
  if (!oldest || !newest) throw new Error('The room has no bookmarks');
  await service.patchRecord('chatbot-messages', oldest.id, { message: 'the first bookmark' });
  await service.patchRecord('chatbot-messages', newest.id, { message: 'the last bookmark' });

  await signIn();
  await openScreen(page, 'ChatbotThreadBookmarks', { threadId });
  await expect(messages(page).first()).toContainText('the first bookmark');
  await page.getByRole('radio', { name: 'Newest' }).click();
  await expect(messages(page).first()).toContainText('the last bookmark');

  // The service refuses the first attempt, and the text has to stay in the field.
  await service.fault({
    method: 'PUT',
    path: '/chatbot-messages',
    times: 1,
    status: 400,
    message: 'BAD_REQUEST',
  });
  await choose(page, 'the last bookmark', 'Edit message');
  const field = page.getByRole('dialog').getByRole('textbox');
  await field.fill(' another wording ');
  await done(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field).toHaveValue('another wording');
  await done(page).click();
  await expect(messages(page).first()).toContainText('another wording');

  await choose(page, 'another wording', 'Edit message');
  await field.fill('a third wording');
  await done(page).click();
  await expect(messages(page).first()).toContainText('a third wording');

  await choose(page, 'a third wording', 'Remove bookmark');
  await expect
    .poll(async () => (await service.record<Message>('chatbot-messages', newest.id)).bookmarkedAt)
    .toBeNull();
  expect(await service.record('chatbot-messages', newest.id)).toMatchObject({
    message: 'a third wording',
    modifiedType: 'bookmark_message',
  });

  // The removed bookmark stays visible until the list is opened again. The next page begins one
  // place earlier than usual, so that no other bookmark is left out.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 4000);
    const asked = await service.requests('GET', '/chatbot-messages');
    const later = asked.filter(({ query }) => query.bookmarkedAt && query.orderBy === 'desc');
    expect(later.map(({ query }) => query.from)).toEqual(['0', '19', '24']);
  }).toPass();
});
