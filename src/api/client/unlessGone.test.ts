import { act } from '@testing-library/react-native';

import { renderWithCache } from '@/testing/renderWithCache';

import { askedAgainAtVisits } from '../cache/askedAgainAtVisits';
import { queryKeys } from '../cache/queryKeys';
import { useChatModeById } from '../chat-modes/queries';
import { useChatbotById, useChatbotsByChatbotIds } from '../chatbots/queries';
import { findChatbotById, updateChatbot } from '../chatbots/requests';
import { useMyMultiProfileById } from '../personas/queries';
import { setAuthUser } from '../session/authState';
import { deleteMe } from '../session/requests';
import type { ChatbotThread } from '../threads/contract';
import { useChatbotThread, useMyChatbotThreads } from '../threads/queries';
import { useUserById } from '../users/queries';
import { getUser } from '../users/requests';
import { isMissing } from './ApiError';
import { httpClient } from './HttpClient';

type Answer = () => Response;

const empty: Answer = () => new Response('');
const pageOfGateway: Answer = () => new Response('default backend', { status: 404 });
const sentenceOfGateway: Answer = () => Response.json({ message: 'Not Found' }, { status: 404 });
const record: Answer = () => Response.json({ id: 'a' });

/**
 * The answers for the record "a". The last one is repeated for ever. `otherwise` answers all other
 * requests.
 */
let answers: Answer[];
let otherwise: (path: string) => Response;
const asked: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  otherwise = () => Response.json({ id: 'me' });
  setAuthUser({ id: 'me' });
  global.fetch = jest.fn(async (address) => {
    const { pathname } = new URL(String(address));
    asked.push(pathname);
    if (!pathname.endsWith('/a')) return otherwise(pathname);
    return ((answers.length > 1 ? answers.shift() : answers[0]) ?? empty)();
  });
});
afterEach(() => {
  setAuthUser(null);
  httpClient.dropPending();
  jest.useRealTimers();
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

type LookUp = { data?: unknown; error: unknown };
const isGone = ({ data, error }: LookUp) => data === null || isMissing(error);

const lookUps: [string, () => LookUp][] = [
  ['character', () => useChatbotById({ chatbotId: 'a' })],
  ['persona', () => useMyMultiProfileById('a')],
  ['chat', () => useChatbotThread('a')],
  ['person', () => useUserById({ userId: 'a' })],
  ['chat mode', () => useChatModeById({ id: 'a' })],
];

test.each(lookUps)('a %s is gone after empty answers for three seconds', async (_, lookUp) => {
  answers = [empty, pageOfGateway, empty];
  const { result } = renderWithCache(lookUp);
  await pass(2_500);
  expect(result.current).toMatchObject({ data: undefined, error: null });
  await pass(1_000);
  expect(isGone(result.current)).toBe(true);
});

test.each(lookUps)('a %s is there after two empty answers of a gateway', async (_, lookUp) => {
  answers = [pageOfGateway, sentenceOfGateway, record];
  const { result } = renderWithCache(lookUp);
  await pass(4_000);
  expect(result.current.data).toMatchObject({ id: 'a' });
});

test.each(lookUps)('no %s counts as gone if every answer is empty', async (_, lookUp) => {
  answers = [empty];
  otherwise = empty;
  const { result } = renderWithCache(lookUp);
  await pass(5_000);
  expect(result.current.error).toMatchObject({ name: 'EmptyAnswer' });
  expect(isGone(result.current)).toBe(false);
});

test('one answer for the person’s own record is enough for all records that are gone together', async () => {
  answers = [empty];
  otherwise = (path) => (path === '/users/me' ? Response.json({ id: 'me' }) : empty());
  const { result } = renderWithCache(() => useChatbotsByChatbotIds(['a', 'b', 'c', 'd', 'e']));
  await pass(4_000);
  expect(result.current.map(({ data }) => data)).toEqual([null, null, null, null, null]);
  // One request comes at the beginning of the three seconds, and one at their end.
  expect(asked.filter((path) => path === '/users/me')).toHaveLength(2);
});

test('an earlier answer for the person’s own record does not make another record count as gone', async () => {
  answers = [empty];
  const own = [record];
  otherwise = () => (own.shift() ?? empty)();
  const outcome = findChatbotById('a').catch((error: Error) => error.name);
  await pass(4_000);
  expect(await outcome).toBe('EmptyAnswer');
});

const done: Answer = () => Response.json({ success: true });

test.each<[string, Answer[], Answer, object]>([
  ['is gone after three seconds', [pageOfGateway], record, { end: 'NOT_FOUND', after: 3 }],
  [
    'is changed as soon as the gateway finds the service again',
    [pageOfGateway, pageOfGateway, done],
    record,
    { end: 'done', after: 3 },
  ],
  [
    'is not gone if all other answers are empty, too',
    [sentenceOfGateway],
    empty,
    { end: 'Unconfirmed' },
  ],
  [
    'is not gone although the answers to changes are empty',
    [empty],
    record,
    { end: 'Unconfirmed' },
  ],
])('a record that is being changed %s', async (_, changing, others, expected) => {
  answers = changing;
  otherwise = others;
  const startedAt = Date.now();
  const outcome = updateChatbot({ chatbotId: 'a', name: 'Miho' }).then(
    () => 'done',
    (error: Error) => (isMissing(error) ? error.message : error.name),
  );
  const ended = outcome.then((end) => ({ end, after: (Date.now() - startedAt) / 1_000 }));
  await pass(40_000);
  expect(await ended).toMatchObject(expected);
});

test("the person's own record never counts as gone", async () => {
  otherwise = empty;
  await expect(getUser({ id: 'me' })).rejects.toMatchObject({ name: 'EmptyAnswer' });
  otherwise = (path) => (path === '/me' ? pageOfGateway() : record());
  await expect(deleteMe(10_000)).rejects.toMatchObject({ name: 'EmptyAnswer' });
  expect(asked).toEqual(['/users/me', '/me']);
});

test('if a record counted as gone, the next screen asks for it again, but not each row', async () => {
  answers = [empty];
  const useRow = () => useChatbotById({ chatbotId: 'a' });
  const { client, result } = renderWithCache(useRow);
  await pass(4_000);
  expect(result.current.data).toBeNull();
  answers = [record];
  asked.length = 0;
  renderWithCache(useRow, client);
  await pass(0);
  expect(asked).toEqual([]);
  renderWithCache(() => useChatbotById({ chatbotId: 'a' }, askedAgainAtVisits), client);
  await pass(0);
  expect(result.current.data).toMatchObject({ id: 'a' });
});

test('a chat only leaves the list if the service no longer lists it', async () => {
  answers = [empty];
  let threads: ChatbotThread[] = [{ id: 'a', userId: 'me', chatbotId: 'miho' }];
  otherwise = (path) =>
    Response.json(path === '/chatbot-threads' ? { items: threads } : { id: 'me' });
  const { client, result } = renderWithCache(() => useMyChatbotThreads());
  await pass(1_000);
  const visit = async () => {
    const { unmount } = renderWithCache(() => useChatbotThread('a'), client);
    void client.invalidateQueries({ queryKey: queryKeys.chatbotThread('a') });
    await pass(4_000);
    unmount();
  };
  await visit();
  expect(result.current.data).toHaveLength(1);
  threads = [];
  await visit();
  expect(result.current.data).toEqual([]);
});
