import { expect, letDialogSettle, openScreen, remove, save, test } from '../../test';

test('people correct and delete notes, and a refused text comes back', async ({ page, signIn }) => {
  await signIn();
  // The page keeps the notes, in place of the retired backend.
  await page.waitForFunction('window.vantle');
  await page.evaluate(() => {
    const notes = [
      { id: 'cat', content: 'Has a cat', createdAt: Date.UTC(2026, 10, 3) },
      { id: 'tea', content: 'Likes tea', createdAt: Date.UTC(2026, 10, 2) },
    ];
    let isBroken = true;
    const { answer } = window.vantle!;
    answer('findBriefMemoriesByThreadId', async () => ({ briefMemories: [...notes] }));
    answer('findById', async (id: string) => ({ ...notes.find((note) => note.id === id) }));
    answer('deleteUserBriefMemory', async () => {});
    answer('updateUserBriefMemory', async (change: { memoryId: string; content: string }) => {
      if (isBroken) {
        isBroken = false;
        throw new Error('offline');
      }
      notes.find((note) => note.id === change.memoryId)!.content = change.content;
    });
  });
  await openScreen(page, 'BriefMemoryList', { threadId: 'room-miho' });
  await expect(page.getByText('2026.11.03')).toBeVisible();

  await page.getByRole('button', { name: 'Edit' }).first().click();
  const field = page.getByRole('textbox', { name: 'Edit note' });
  await field.fill('Has two cats');
  await letDialogSettle(page);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Edit' }).first().click();
  await expect(field).toHaveValue('Has two cats');
  await save(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field).toHaveValue('Has two cats');
  await save(page).click();
  await expect(page.getByText('Has two cats')).toBeVisible();

  await remove(page).last().click();
  await remove(page.getByRole('dialog')).click();
  await expect(page.getByText('Likes tea')).toBeHidden();
  await expect(page.getByText('Has two cats')).toBeVisible();
});

test('without any notes, the list says so', async ({ page, signIn }) => {
  await signIn();
  await openScreen(page, 'BriefMemoryList', { threadId: 'room-miho' });
  await expect(page.getByText('The character hasn’t taken any notes yet')).toBeVisible();
});
