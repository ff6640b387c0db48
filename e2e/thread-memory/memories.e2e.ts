import type { Page } from '@playwright/test';
import { chinese } from '../chinese';

import {
  back,
  cancel,
  done,
  expect,
  menu,
  openScreen,
  remove,
  test,
  untilUnconfirmed,
} from '../test';

const threadId = 'room-seoyun';

/** Opens the menu of the newest memory, and chooses an action. */
async function choose(page: Page, action: string) {
  await menu(page).first().click();
  await page.getByRole('button', { name: action, exact: true }).click();
}

async function removeNth(page: Page, index: number) {
  await menu(page).nth(index).click();
  await remove(page).click();
  await remove(page.getByRole('dialog')).click();
}

async function openMemories(page: Page) {
  await openScreen(page, 'ChatbotThreadMemory', { threadId });
  await expect(menu(page).first()).toBeVisible();
}

test('people correct a memory, and a refused text stays on its screen', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openMemories(page);
  await choose(page, 'Edit');
  const field = page.getByRole('textbox');
  await expect(done(page)).toBeDisabled();

  const before = await field.inputValue();
  await expect(field).toBeFocused();
  await page.keyboard.type(' Really.');
  await expect(field).toHaveValue(`${before} Really.`);

  await field.fill('a'.repeat(501));
  await expect(page.getByText('Memories can be up to 500 characters')).toBeVisible();

  await service.fault({
    method: 'PUT',
    path: '/chatbot-thread-memories',
    times: 1,
    status: 400,
    message: 'FORBIDDEN_WORDS',
  });
  await field.fill('We shared an umbrella.');
  await done(page).click();
  await expect(page.getByText(chinese.forbiddenWords)).toBeVisible();
  await expect(field).toHaveValue('We shared an umbrella.');
  await back(page).last().click();
  await cancel(page.getByRole('dialog')).click();
  await expect(field).toHaveValue('We shared an umbrella.');

  await expect(async () => {
    // The app ignores a press that follows another one immediately, since it may be a double tap.
    await done(page).click();
    await expect(field).toBeHidden({ timeout: 1500 });
  }).toPass();
  await expect(page.getByText('We shared an umbrella.')).toBeVisible();
  const memory = await service.record('chatbot-thread-memories', `${threadId}-memory-65`);
  expect(memory.summary).toBe('We shared an umbrella.');
});

test('if people correct a memory that was deleted elsewhere, the app says that it no longer exists', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openMemories(page);
  await choose(page, 'Edit');
  await service.deleteRecord('chatbot-thread-memories', `${threadId}-memory-65`);
  await page.getByRole('textbox').fill('We shared an umbrella.');
  await done(page).click();
  await expect(page.getByRole('alert')).toHaveText('This no longer exists.');
});

test('a new memory is no longer marked once people have opened the list, even if it is still loading', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotThread', { threadId });
  const markedTools = page.getByRole('button', { name: 'Chat tools, Unread' });
  await expect(markedTools).toBeVisible();
  await service.fault({ method: 'GET', path: '/chatbot-thread-memories', delayMs: 60_000 });
  await openScreen(page, 'ChatbotThreadMemory', { threadId });
  await expect(markedTools).toBeHidden();
  await back(page).last().click();
  await expect(page.getByRole('button', { name: 'Chat tools', exact: true })).toBeVisible();
});

test('if a correction is not confirmed, people can still save the old text again', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  await openMemories(page);
  await choose(page, 'Edit');
  const field = page.getByRole('textbox');
  const before = await field.inputValue();
  await field.fill('We shared an umbrella.');
  await service.fault({ method: 'PUT', path: '/chatbot-thread-memories', cut: 'after' });
  await done(page).click();
  await untilUnconfirmed(page);
  await service.clearFaults();

  await field.fill(before);
  await back(page).last().click();
  const question = page.getByRole('dialog', { name: 'Your changes may already be saved.' });
  await cancel(question).click();
  await done(page).click();
  await expect(field).toBeHidden();
  const memory = await service.record('chatbot-thread-memories', `${threadId}-memory-65`);
  expect(memory.summary).toBe(before);
});

test('after a deletion, the rest of a long list loads completely, and each memory appears once', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openMemories(page);
  await removeNth(page, 1);
  await expect(page.getByRole('dialog')).toBeHidden();

  const left = await service.records<{ id: string; chatbotThreadId: string }>(
    'chatbot-thread-memories',
  );
  expect(left.filter((memory) => memory.chatbotThreadId === threadId)).toHaveLength(64);
  expect(left.map(({ id }) => id)).not.toContain(`${threadId}-memory-64`);
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 4000);
    const asked = await service.requests('GET', '/chatbot-thread-memories');
    expect(asked.map(({ query }) => query.from)).toEqual(['0', '29', '59', '64']);
  }).toPass();
});

test('the memories of a day have a summary, and its screen closes when the summary is deleted', async ({
  page,
  service,
  signIn,
}) => {
  const chatbotThreadId = 'room-bel';
  const day = 24 * 60 * 60_000;
  const remember = (id: string, ago: number, fields: object) =>
    service.putRecord('chatbot-thread-memories', id, {
      id,
      chatbotThreadId,
      type: 'SINGLE',
      importance: 1,
      createdAt: Date.now() - ago,
      ...fields,
    });
  await remember('one', 0, { summary: 'He warmed up a rice ball.' });
  await remember('other', 1, { summary: 'He lost his cape.' });
  await remember('summary', day, { summary: 'It was a quiet day.', type: 'SUMMARIZED' });

  await signIn();
  await openScreen(page, 'ChatbotThreadMemory', { threadId: chatbotThreadId });
  await page.getByRole('button', { name: 'Summarize', exact: true }).click();
  await expect(page.getByText('Only memories from earlier days can be summarized!')).toBeVisible();

  await page.getByRole('button', { name: 'Summarized' }).click();
  await expect(page.getByRole('heading', { name: /^Memories of / })).toBeVisible();
  // A summary may be longer than a single memory.
  await choose(page, 'Edit');
  await expect(page.getByText('19 / 1000')).toBeVisible();
  await back(page).last().click();
  // The answer is lost. So the browser repeats the request, although the summary is already
  // deleted.
  const path = '/chatbot-thread-memories';
  await service.fault({ method: 'DELETE', path, cut: 'after', times: 1 });
  await removeNth(page, 0);
  await expect(page.getByText('He warmed up a rice ball.')).toBeVisible();
  await expect(page.getByText('It was a quiet day.')).toBeHidden();

  await openScreen(page, 'ChatbotThreadMemoryDaily', {
    threadId: chatbotThreadId,
    summaryId: 'gone',
  });
  await expect(page.getByText('This no longer exists.')).toBeVisible();
});
