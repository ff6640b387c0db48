import { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import type { ChatbotThread } from './contract';
import { prefetchChatbotThreads } from './queries';

type Answer = (from: number) => ChatbotThread[];

const threads = (count: number): ChatbotThread[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    userId: 'me',
    chatbotId: 'miho',
  }));

const all = threads(1400);

/** Fetches the list from a service that pages in its own way. */
async function fetchFrom(answer: Answer) {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const known = () => client.getQueryData<ChatbotThread[]>(queryKeys.chatbotThreads());
  /** How many chats could be seen at each question. */
  const seen: (number | undefined)[] = [];
  global.fetch = jest.fn(async (address) => {
    const { pathname, searchParams } = new URL(String(address));
    if (!pathname.endsWith('/chatbot-threads')) return Response.json({ id: 'miho' });
    seen.push(known()?.length);
    return Response.json({ items: answer(Number(searchParams.get('from'))) });
  });
  await prefetchChatbotThreads(client);
  return { list: known(), seen };
}

test.each<[string, Answer]>([
  ['gives a hundred at once', (from) => all.slice(from, from + 100)],
  ['repeats its last page', (from) => all.slice(Math.min(from, 1300)).slice(0, 300)],
  ['knows no pages', () => all],
])('all of 1,400 chats are there where the service %s, the first ones early', async (_, answer) => {
  const { list, seen } = await fetchFrom(answer);
  expect(list).toHaveLength(all.length);
  expect(seen.slice(0, 2)).toEqual([undefined, answer(0).length]);
});

test('who has a few chats waits for no second answer', async () => {
  const { list, seen } = await fetchFrom(() => threads(19));
  expect(list).toHaveLength(19);
  expect(seen).toHaveLength(1);
});
