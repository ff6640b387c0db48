import type { ChatbotMessage } from './contract';
import { isRoomLocked } from './isRoomLocked';

const message = (fields: Partial<ChatbotMessage>): ChatbotMessage => ({
  id: 'm',
  chatbotThreadId: 't',
  type: 'assistant',
  status: 'COMPLETED',
  createdAt: 1,
  ...fields,
});

test.each<[string, Partial<ChatbotMessage> | undefined, boolean]>([
  ['an empty room', undefined, false],
  ['a finished reply', {}, false],
  ['a reply in progress', { status: 'PROCESSING' }, true],
  ['a reply that wants a choice', { status: 'SELECTION-PENDING' }, true],
  ['a stopped reply', { status: 'ABORTED' }, false],
  ['a message on its way', { type: 'user', reserveMessageStatus: 'PENDING' }, true],
  ['a message of which nothing is known', { type: 'user' }, true],
  ['a message that was taken', { type: 'user', reserveMessageStatus: 'SUCCESS' }, false],
  [
    'a message that was stopped on its way',
    { type: 'user', status: 'ABORTED', reserveMessageStatus: 'PENDING' },
    false,
  ],
  ['a situation', { type: 'environment', status: undefined }, false],
])('%s', (_name, fields, isLocked) => {
  const newest = fields && message(fields);
  expect(isRoomLocked({ newest, isSending: false })).toBe(isLocked);
  expect(isRoomLocked({ newest, isSending: true })).toBe(true);
});
