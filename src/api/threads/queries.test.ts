import { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { upsertMessage } from '../messages/patch';
import { setAuthUser } from '../session/authState';
import type { ChatbotThread } from './contract';
import { threadChanges } from './patch';
import { prefetchChatbotThreads, threadById } from './queries';

type Answer = (from: number) => ChatbotThread[];

const threads = (count: number): ChatbotThread[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    userId: 'me',
    chatbotId: 'miho',
  }));

const all = threads(1400);

afterEach(() => {
  setAuthUser(null);
  jest.useRealTimers();
});

/**
 * Fetches the list from a service that has its own way to send pages, and to answer beyond the end.
 */
async function fetchFrom(answer: Answer, beyondEnd = () => Response.json({ items: [] })) {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const known = () => client.getQueryData<ChatbotThread[]>(queryKeys.chatbotThreads());
  /** The number of visible chats at each request. */
  const seen: (number | undefined)[] = [];
  global.fetch = jest.fn(async (address) => {
    const { pathname, searchParams } = new URL(String(address));
    if (!pathname.endsWith('/chatbot-threads')) return Response.json({ id: 'miho' });
    seen.push(known()?.length);
    const items = answer(Number(searchParams.get('from')));
    return items.length > 0 ? Response.json({ items }) : beyondEnd();
  });
  await prefetchChatbotThreads(client);
  return { list: known(), seen, error: client.getQueryState(queryKeys.chatbotThreads())?.error };
}

test.each<[string, Answer]>([
  ['gives a hundred at once', (from) => all.slice(from, from + 100)],
  ['repeats its last page', (from) => all.slice(Math.min(from, 1300)).slice(0, 300)],
  ['knows no pages', () => all],
])('all 1,400 chats come if the service %s, and the first ones early', async (_, answer) => {
  const { list, seen } = await fetchFrom(answer);
  expect(list).toHaveLength(all.length);
  expect(seen.slice(0, 2)).toEqual([undefined, answer(0).length]);
});

test('if somebody signs out while chats wait for their names, the next person does not see these chats', async () => {
  const client = new QueryClient();
  let isAsked = () => {};
  const namesAreAsked = new Promise<void>((resolve) => (isAsked = resolve));
  global.fetch = jest.fn(async (address) => {
    if (String(address).includes('/chatbot-threads')) return Response.json({ items: threads(20) });
    isAsked();
    return new Promise<Response>(() => {});
  });
  jest.useFakeTimers();
  void prefetchChatbotThreads(client);
  await namesAreAsked;
  client.clear();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(client.getQueryData(queryKeys.chatbotThreads())).toBeUndefined();
});

test('a new mode stays, even if the service was asked for the room before, and answers later', async () => {
  jest.useFakeTimers();
  const client = new QueryClient();
  const room = { ...threads(1)[0], threadSettings: { modeId: 'STANDARD' } };
  global.fetch = jest.fn(async (_address, { method } = {}) => {
    if (method === 'PUT') return Response.json({ success: true });
    await new Promise((goOn) => setTimeout(goOn, 1_000));
    return Response.json(room);
  });
  const answer = client.fetchQuery(threadById('0'));
  await threadChanges.of(client, { id: '0' }).make({ threadSettings: { modeId: 'LITE' } });
  await jest.advanceTimersByTimeAsync(1_000);
  expect(await answer).toMatchObject({ threadSettings: { modeId: 'LITE' } });
});

test.each([
  ['its room', (client: QueryClient) => client.fetchQuery(threadById('0'))],
  ['all rooms', (client: QueryClient) => prefetchChatbotThreads(client)],
])(
  'a reply stays finished, even if the service was asked for %s before, and answers later',
  async (_, ask) => {
    const client = new QueryClient();
    const reply = { id: 'reply', chatbotThreadId: '0', createdAt: 1 };
    const room = { ...threads(1)[0]!, lastMessage: { id: 'reply', text: '', createdAt: 1 } };
    client.setQueryData(queryKeys.chatbotThreads(), [room], { updatedAt: 0 });
    global.fetch = jest.fn(async (address) => {
      upsertMessage(client, { ...reply, type: 'assistant', status: 'COMPLETED', message: 'Hello' });
      return Response.json(
        String(address).includes('/chatbot-threads?') ? { items: [room] } : room,
      );
    });
    await ask(client);
    const list = client.getQueryData<ChatbotThread[]>(queryKeys.chatbotThreads());
    expect(list?.[0]?.lastMessage?.text).toBe('Hello');
  },
);

test("people with only a few chats don't wait for a second answer", async () => {
  const { list, seen } = await fetchFrom(() => threads(19));
  expect(list).toHaveLength(19);
  expect(seen).toHaveLength(1);
});

const refusal = (status: number, message: string) => () => Response.json({ message }, { status });

function silence(): never {
  throw new TypeError('Network request failed');
}

test.each<[string, 'the end' | 'a failure', () => Response]>([
  ['a refusal', 'the end', refusal(400, 'BAD_REQUEST')],
  ['a 404', 'the end', refusal(404, 'NOT_FOUND')],
  ['a 404 without a code', 'the end', () => new Response('', { status: 404 })],
  ['a record without a list', 'the end', () => Response.json({})],
  ['null', 'the end', () => Response.json(null)],
  ['an empty body', 'the end', () => new Response('')],
  ['a 401', 'a failure', refusal(401, 'UNAUTHORIZED')],
  ['a 403', 'a failure', refusal(403, 'FORBIDDEN')],
  ['a 429', 'a failure', refusal(429, 'Too many requests')],
  ['a server error', 'a failure', refusal(500, 'INTERNAL')],
  ['silence', 'a failure', silence],
])('beyond the last of twenty chats, %s is %s', async (_, meaning, beyondEnd) => {
  jest.useFakeTimers();
  setAuthUser({ id: 'me' });
  const answer = fetchFrom((from) => threads(20).slice(from), beyondEnd);
  await jest.advanceTimersByTimeAsync(4_000);
  const { list, error } = await answer;
  expect(list).toHaveLength(20);
  expect(error ? 'a failure' : 'the end').toBe(meaning);
});
