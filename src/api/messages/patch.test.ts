import { QueryClient } from '@tanstack/react-query';

import { emptyRoom } from './cachedRoom';
import type { ChatbotMessage } from './contract';
import { beginChange, changeRoom, readRoom, upsertMessage } from './patch';

const address = { threadId: 'room', messageId: '1' };

const reply: ChatbotMessage = {
  id: '1',
  chatbotThreadId: 'room',
  type: 'assistant',
  status: 'COMPLETED',
  message: 'Hello',
  likedBy: [],
  createdAt: 1,
};

function openRoom() {
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  changeRoom(cache, 'room', () => ({ ...emptyRoom, state: 'loaded', items: [reply] }));
  const change = (fields: Partial<ChatbotMessage>) => beginChange(cache, address, fields);
  const shown = () => readRoom(cache, 'room').items[0];
  return { cache, change, shown };
}

test.each([
  { first: true, second: true, text: 'second' },
  { first: false, second: true, text: 'second' },
  { first: true, second: false, text: 'first' },
  { first: false, second: false, text: 'Hello' },
])('of two changes, made: $first and $second, "$text" stays', ({ first, second, text }) => {
  const { change, shown } = openRoom();
  const endFirst = change({ message: 'first' });
  const endSecond = change({ message: 'second' });
  endFirst(first);
  expect(shown()?.message).toBe('second');
  endSecond(second);
  expect(shown()?.message).toBe(text);
});

test('what the service tells of an older change does not hide the newer one', () => {
  const { cache, change, shown } = openRoom();
  const endLike = change({ likedBy: ['me'] });
  const endUnlike = change({ likedBy: [] });
  upsertMessage(cache, { ...reply, message: 'Hello!', likedBy: ['me'] });
  expect(shown()).toMatchObject({ message: 'Hello!', likedBy: [] });
  endLike(true);
  endUnlike(false);
  expect(shown()?.likedBy).toEqual(['me']);
});
