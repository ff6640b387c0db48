import { composer } from '../../steps/room';
import { type Answer, answer, expect, openScreen, test } from '../../test';

test('the team can look into the rooms of other people, but not delete them', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const room = await service.record<Answer<'findChatbotThreads'>[number]>(
    'chatbot-threads',
    'room-miho',
  );
  await answer(page, { findChatbotThreads: [{ ...room, userId: 'staff' }] });
  await openScreen(page, 'Developer', { type: 'chatList' });
  const row = page.getByRole('button', { name: / - Robin/ });
  await row.click({ button: 'right' });
  await page.getByRole('dialog').getByRole('button', { name: 'Delete chat room' }).click();
  const question = page.getByRole('dialog');
  await question.getByRole('textbox').fill('Delete');
  await question.getByRole('button', { name: 'Delete' }).click();
  await expect(question).toBeHidden();
  await row.click();
  await expect(page.getByRole('group', { name: /^Message from / }).last()).toBeVisible();
  await expect(composer(page)).toBeHidden();
  expect(await service.requests('DELETE', '/chatbot-threads')).toEqual([]);
});
