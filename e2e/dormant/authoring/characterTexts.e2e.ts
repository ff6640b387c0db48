import { complaint } from '../../steps/characterForm';
import {
  cancel,
  confirm,
  expect,
  openScreen,
  type Page,
  save,
  test,
  untilStored,
} from '../../test';

const backAtStart = (page: Page) => expect(page.getByRole('tablist')).toBeVisible();

test.beforeEach(async ({ service, signIn }) => {
  // The app loads its lists in advance. None of them must contain this character, so that the forms
  // have to load it.
  await service.patchRecord('chatbots', 'ortega', { scope: 'PRIVATE' });
  await signIn('skye');
});

test('the form for a status message waits until the character is loaded, and closes when it is saved', async ({
  page,
  service,
}) => {
  await backAtStart(page);
  await service.patchRecord('chatbots', 'ortega', { statusMessage: 'On duty' });
  await service.fault({ method: 'GET', path: '/chatbots/ortega', delayMs: 60_000 });
  await page.reload();
  await service.clearRequests();
  await openScreen(page, 'EditChatbotStatusMessage', { chatbotId: 'ortega' });
  await expect.poll(() => service.requests('GET', '/chatbots/ortega')).not.toHaveLength(0);
  await service.clearFaults();
  const text = page.getByRole('textbox', { name: 'Status message' });
  const press = () => save(page).click();
  await expect(text).toHaveValue('On duty');

  await text.fill('a'.repeat(73));
  await press();
  await expect(page.getByText('73/72')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await text.fill('Off home!');
  await press();
  await cancel(page).click();
  await untilStored(page, 'Off home!');
  await page.reload();
  await openScreen(page, 'EditChatbotStatusMessage', { chatbotId: 'ortega' });
  await expect(text).toHaveValue('Off home!');
  await service.fault({
    method: 'PUT',
    path: '/chatbots',
    status: 400,
    message: 'BAD_REQUEST',
    times: 1,
  });
  await press();
  await confirm(page).click();
  await expect(complaint(page)).toBeVisible();
  await expect(text).toHaveValue('Off home!');
  await press();
  await confirm(page).click();
  await backAtStart(page);
  expect(await service.record('chatbots', 'ortega')).toMatchObject({ statusMessage: 'Off home!' });
});

test('people can rewrite a story up to its limit of letters', async ({ page, service }) => {
  await openScreen(page, 'ChatbotBackgroundStoryEdit', { chatbotId: 'ortega' });
  const text = page.getByRole('textbox', { name: 'Backstory' });
  const button = save(page);
  await expect(text).not.toHaveValue('');
  await expect(button).toBeDisabled();
  await text.fill('a'.repeat(1001));
  await expect(button).toBeDisabled();
  await text.fill('The first to run when it burns.');
  await button.click();
  await backAtStart(page);
  const { backgroundStory } = await service.record<{ backgroundStory: string }>(
    'chatbots',
    'ortega',
  );
  expect(backgroundStory).toBe('The first to run when it burns.');
});
