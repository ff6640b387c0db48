import { enterRoom } from './enterRoom';
import type { Service } from './Service';
import { expect, type Page, test } from './test';

type Message = { id: string; type: string; message?: string };

const ROOM = 'room-miho';

/** Every attempt: a browser repeats a request by itself when an old connection breaks. */
const SENDING = { method: 'POST', path: '/chatbot-messages' };

async function openTheRoom(page: Page, service: Service) {
  await service.patchRecord('chatbot-threads', ROOM, { intimacyScore: 0, intimacyLevel: 1 });
  await enterRoom(page, ROOM);
}

const composer = (page: Page) => page.getByRole('textbox');
const sendButton = (page: Page) => page.getByRole('button', { name: '보내기' });
const bubbles = (page: Page, text: string) =>
  page.getByRole('group', { name: /의 메시지$/ }).filter({ hasText: text });

async function send(page: Page, text: string) {
  await composer(page).fill(text);
  await sendButton(page).click();
}

/** A text is there once at the service, once on the screen, and no longer in the composer. */
async function expectOnce(page: Page, service: Service, text: string, rest = '') {
  await expect(bubbles(page, text)).toHaveCount(1);
  await expect(composer(page)).toHaveValue(rest);
  const taken = await service.records<Message>('chatbot-messages');
  expect(taken.filter(({ message }) => message === text)).toHaveLength(1);
}

test('an answer that was lost neither returns the text nor sends it twice', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openTheRoom(page, service);
  // Without live events, only a question can tell what became of the message.
  await service.realtime('hold');
  await service.fault({ ...SENDING, cut: 'after' });
  await send(page, '도착했나요?');
  await composer(page).fill('그리고 또');
  await expect
    .poll(async () => (await service.requests('GET', `/chatbot-messages/${ROOM}`)).length)
    .toBe(1);
  await expectOnce(page, service, '도착했나요?', '그리고 또');
  await service.realtime('up', 'reversed');
  await expect(sendButton(page)).toBeEnabled();
  await expectOnce(page, service, '도착했나요?', '그리고 또');
});

test('a message that never arrived comes back and is sent once', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openTheRoom(page, service);
  await service.fault({ ...SENDING, cut: 'before' });
  await send(page, '들리나요?');
  await expect(bubbles(page, '들리나요?')).toHaveCount(1);
  await expect(composer(page)).toHaveValue('들리나요?');
  await expect(bubbles(page, '들리나요?')).toHaveCount(0);
  await service.clearFaults();
  await sendButton(page).click();
  await expectOnce(page, service, '들리나요?');
});

test('the app ends before it hears that a message was taken', async ({ page, service, signIn }) => {
  await signIn();
  await openTheRoom(page, service);
  await service.realtime('hold');
  await service.fault({ ...SENDING, cut: 'after' });
  await send(page, '잘 자요');
  await expect
    .poll(async () => (await service.requests('POST', '/chatbot-messages')).length)
    .toBeGreaterThan(0);
  await page.reload();
  await service.realtime('up');
  await openTheRoom(page, service);
  await expectOnce(page, service, '잘 자요');
  await expect(composer(page)).toHaveAttribute('placeholder', '메시지를 입력하세요');
});

test('what two tabs left in one room is all there afterwards', async ({
  page,
  service,
  signIn,
  context,
}) => {
  await signIn();
  await openTheRoom(page, service);
  await composer(page).fill('첫째 탭');
  const second = await context.newPage();
  await second.goto(service.address);
  await openTheRoom(second, service);
  await expect(composer(second)).toHaveValue('');
  await composer(second).fill('둘째 탭');
  await composer(page).fill('첫째 탭에서');
  await second.close();
  await page.reload();
  await openTheRoom(page, service);
  await expect(composer(page)).toHaveValue('첫째 탭에서\n둘째 탭');
});

test('events that are missed, late, doubled and in the wrong order change nothing', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openTheRoom(page, service);
  await service.replies({ delayMs: 0, text: '첫 대답' });
  for (const order of ['reversed', 'doubled'] as const) {
    await service.realtime('hold');
    await send(page, `${order} 말`);
    await page.waitForTimeout(500);
    await service.realtime('up', order);
    await expectOnce(page, service, `${order} 말`);
    await expect(composer(page)).toHaveAttribute('placeholder', '메시지를 입력하세요');
  }
  await service.replies({ text: '놓친 대답' });
  await service.realtime('down');
  await send(page, '여보세요');
  await page.waitForTimeout(500);
  await service.realtime('up');
  await expect(bubbles(page, '놓친 대답')).toHaveCount(1);
  await expect(bubbles(page, '첫 대답')).toHaveCount(2);
  await expectOnce(page, service, '여보세요');
});
