import type { ChatbotMessage } from '@/api/messages/contract';

import { isDayHeading, roomRows } from './roomRows';

const at = (day: number, hour: number, status?: ChatbotMessage['status']): ChatbotMessage => ({
  id: `${day}:${hour}`,
  chatbotThreadId: 'room',
  type: 'user',
  status,
  createdAt: new Date(2026, 2, day, hour).getTime(),
});

test.each([
  ['an empty room', [], false, ''],
  ['one message', [at(1, 9)], false, '#1 1:9'],
  ['more of the first day may come', [at(1, 9), at(1, 10), at(2, 0)], true, '1:9 1:10 #2 2:0'],
  ['a day begins at midnight', [at(1, 23), at(2, 0), at(2, 23)], false, '#1 1:23 #2 2:0 2:23'],
  ['a stopped reply opens no day', [at(1, 9), at(2, 8, 'ABORTED')], false, '#1 1:9'],
  ['days without a word', [at(1, 9), at(5, 9)], false, '#1 1:9 #5 5:9'],
])('%s', (_, messages, hasOlder, expected) => {
  const rows = roomRows(messages, hasOlder).map((row) =>
    isDayHeading(row) ? `#${new Date(row.day).getDate()}` : row.id,
  );
  expect(rows.join(' ')).toBe(expected);
});
