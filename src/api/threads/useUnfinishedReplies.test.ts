import { act } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';

import { queryKeys } from '../cache/queryKeys';
import { graphqlClient } from '../live/graphqlClient';
import type { ChatbotMessage } from '../messages/contract';
import { messageRoadOf } from '../messages/useMessageRoad';
import { setAuthUser } from '../session/authState';
import type { ChatbotThread } from './contract';
import { useChatbotThread, useMyChatbotThreads } from './queries';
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

test.each([
  ['the unfinished reply', { id: 'reply', text: '' }],
  ['the question', { id: 'question', text: 'Hello?' }],
])(
  'a reply comes while the list asks, and the record stays at %s: the list does not ask in a circle, and the room shows the new closeness',
  async (_, last) => {
    setAuthUser({ id: 'me' });
    const createdAt = Date.now();
    const sent = { chatbotThreadId: 'a', status: 'COMPLETED', createdAt } as const;
    const question: ChatbotMessage = { ...sent, id: 'question', type: 'user' };
    const reply: ChatbotMessage = { ...sent, id: 'reply', type: 'assistant', message: 'Hello!' };
    let messages = [question];
    const lastMessage = { ...last, createdAt };
    let record: ChatbotThread = { ...unfinished('a', 0), lastMessage, intimacyScore: 19 };
    let asked: string[] = [];
    global.fetch = jest.fn(async (address) => {
      const { pathname } = new URL(String(address));
      asked.push(pathname);
      if (pathname === '/chatbot-messages') return Response.json({ items: messages, total: 2 });
      if (pathname === '/chatbot-threads') return Response.json({ items: [record] });
      const answer = Response.json(record);
      await new Promise((resolve) => setTimeout(resolve, 500));
      return answer;
    });
    const list = renderWithCache(() => useUnfinishedReplies(useMyChatbotThreads().data));
    list.client.setQueryData(queryKeys.unansweredMessages(), { a: question });
    await pass(2);
    asked = [];
    while (!asked.includes('/chatbot-threads/a')) await pass(0.1);

    messages = [{ ...reply, createdAt: createdAt + 1 }, question];
    void messageRoadOf(list.client).feed('a').refresh();
    asked = [];
    // The list only renders between two steps.
    for (let step = 0; step < 30; step += 1) await pass(0.1);
    expect(asked.length).toBeLessThan(5);

    record = { ...record, intimacyScore: 20 };
    const room = renderWithCache(() => useChatbotThread('a').data?.intimacyScore, list.client);
    await pass(1);
    expect(room.result.current).toBe(20);
    room.unmount();
    list.unmount();
  },
);
