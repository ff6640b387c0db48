import { composer, messages, openRoom, roomTools, send } from '../steps/room';
import { button, expect, sendButton, test } from '../test';

test.use({ hasTouch: true });

test('a tap beside the tools of a room closes them, and also presses the button that was tapped', async ({
  page,
  service,
  signIn,
}) => {
  await openRoom({ page, service, signIn }, 'room-miho');
  await roomTools(page).tap();
  const tool = page.getByRole('button', { name: 'Capture' });
  await expect(tool).toBeVisible();
  await messages(page).last().getByRole('button', { name: 'Great', exact: true }).tap();
  await expect(page.getByRole('dialog', { name: 'Message menu' })).toBeVisible();
  await expect(tool).toBeHidden();
});

test('an early tap on the send button neither closes nor opens the keyboard', async ({
  page,
  service,
  signIn,
}) => {
  await service.replies({ mode: 'hold' });
  await openRoom({ page, service, signIn }, 'room-miho');
  await send(page, 'Good evening');
  await expect(button(page, 'Stop reply')).toBeVisible();
  await composer(page).tap();
  await page.keyboard.type('Are you there?');
  await expect(sendButton(page)).toBeDisabled();
  // Nobody but a finger taps a disabled button.
  const tapSend = () => sendButton(page).tap({ force: true });
  await tapSend();
  await expect(composer(page)).toBeFocused();

  await composer(page).blur();
  await tapSend();
  await expect(composer(page)).not.toBeFocused();
  await expect(composer(page)).toHaveValue('Are you there?');
});
