import { act } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';

import { graphqlClient } from '../live/graphqlClient';
import { setAuthUser } from '../session/authState';
import type { ChatbotThread } from './contract';
import { useMyChatbotThreads } from './queries';
import { useUnfinishedReplies } from './useUnfinishedReplies';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1_000));

const unfinished = (id: string, age: number): ChatbotThread => ({
  id,
  userId: 'me',
  chatbotId: 'miho',
  messageCount: 2,
  lastMessage: { id: `reply-${id}`, text: '', createdAt: Date.now() - age * 1_000 },
});

const refusal = (headers?: HeadersInit) => new Response('', { status: 503, headers });

test.each<[string, (() => Response) | undefined, Record<string, number[]>]>([
  ['answers', undefined, { new: [0, 4, 8, 12, 16, 20, 24, 28], old: [0, 16] }],
  ['fails', refusal, { new: [0, 4, 8, 12, 16, 20, 24, 28], old: [0, 16] }],
  [
    'wants to be left alone',
    () => refusal({ 'Retry-After': '20' }),
    { new: [0, 4, 24], old: [0, 16] },
  ],
])('the app asks for each unfinished reply while the service %s', async (_, failure, expected) => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  setAuthUser({ id: 'me' });
  const startedAt = Date.now();
  const threads = [unfinished('new', 10), unfinished('old', 200)];
  const asked: Record<string, number[]> = { new: [], old: [] };
  global.fetch = jest.fn(async (address) => {
    const { pathname } = new URL(String(address));
    if (pathname === '/chatbot-threads') return Response.json({ items: threads });
    const thread = threads.find(({ id }) => pathname === `/chatbot-threads/${id}`);
    if (!thread) return Response.json({ id: 'miho' });
    const seconds = Math.round((Date.now() - startedAt) / 1_000);
    asked[thread.id]?.push(seconds);
    return (seconds > 0 && failure?.()) || Response.json(thread);
  });
  const { unmount } = renderWithCache(() => useUnfinishedReplies(useMyChatbotThreads().data));
  await pass(30);
  unmount();
  expect(asked).toEqual(expected);
});

test('the list follows the rooms whose replies can still come, and a new order does not begin this again', async () => {
  setAuthUser({ id: 'me' });
  global.fetch = jest.fn(() => Promise.reject(new TypeError('Network request failed')));
  const followed = new Set<string>();
  const subscribe = jest
    .spyOn(graphqlClient, 'subscribe')
    .mockImplementation(({ variables: { chatbotThreadId = '' } }) => {
      followed.add(chatbotThreadId);
      return { unsubscribe: () => void followed.delete(chatbotThreadId) };
    });
  let threads = [unfinished('new', 10), unfinished('late', 800), unfinished('old', 1_000)];
  const { rerender, unmount } = renderWithCache(() => useUnfinishedReplies(threads));
  await pass(10);
  threads = threads.toReversed();
  rerender({});
  await pass(10);
  expect([...followed].sort()).toEqual(['late', 'new']);
  expect(subscribe).toHaveBeenCalledTimes(2);
  await pass(200);
  expect([...followed]).toEqual(['new']);
  unmount();
  expect([...followed]).toEqual([]);
});
