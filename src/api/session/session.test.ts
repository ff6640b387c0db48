import { QueryClient, useQuery } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';

import { deviceStorage, FOREIGN_KEY_PREFIX } from '@/platform/deviceStorage';
import type { SdkLogin } from '@/platform/publisher-sdk/nativeModule';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { DEFAULT_API_HOST } from '@/platform/settings';
import { jsonStorage } from '@/platform/useStorage';
import { renderWithCache } from '@/testing/renderWithCache';

import { queryKeys } from '../cache/queryKeys';
import { httpClient } from '../client/HttpClient';
import { graphqlClient } from '../live/graphqlClient';
import { useComposer } from '../messages/useComposer';
import type { User } from '../users/contract';
import { getAuthUser, setAuthUser, useAuthUserId } from './authState';
import { endSession, sessionHasEnded } from './endSession';
import { openAnnouncements } from './openAnnouncements';
import { openFeedbackPage } from './openFeedbackPage';
import { letIn } from './signIn';
import { useLogout } from './useLogout';
import { useUserSubscription } from './useUserSubscription';
import { useWithdrawal } from './useWithdrawal';

type Observer = Parameters<typeof graphqlClient.subscribe>[1];

/** The listeners of the app, by the id of the person. Each test decides what the service does. */
let listeners: Map<string, Observer>;
let answerTo: (path: string, method: string) => Promise<Response>;

const push = (user: User) =>
  listeners.get(user.id)?.next({
    data: { onUpdateUser: { id: user.id, payload: JSON.stringify(user) } },
  } as never);

beforeEach(async () => {
  listeners = new Map();
  jest.spyOn(graphqlClient, 'subscribe').mockImplementation(({ variables }, observer) => {
    listeners.set(variables.id ?? '', observer as Observer);
    return { unsubscribe: () => void listeners.delete(variables.id ?? '') };
  });
  answerTo = async () => Response.json({ success: true });
  global.fetch = jest.fn((address, settings) =>
    answerTo(new URL(String(address)).pathname, settings?.method ?? 'GET'),
  );
  jest.spyOn(TesselSDKService, 'logout').mockResolvedValue();
  await endSession(new QueryClient());
});

function breakSdk() {
  jest.spyOn(TesselSDKService, 'logout').mockRejectedValue(new Error('SDK'));
  jest.spyOn(console, 'error').mockImplementation();
}

/**
 * A running app, with the session, a screen that shows private records, and the ways to end the
 * session.
 */
function renderApp() {
  return renderWithCache(() => {
    const userId = useAuthUserId();
    useUserSubscription({ userId });
    const chats = useQuery({
      queryKey: queryKeys.chatbotThread('another'),
      queryFn: () => httpClient.get({ path: '/chatbot-threads', query: {} }),
      enabled: userId !== '',
    });
    const composer = useComposer('room');
    return { composer, chats: chats.data, logout: useLogout(), withdraw: useWithdrawal() };
  });
}

async function signIn(id: string) {
  await jsonStorage.multiSet([
    { key: 'cnTesselUid', value: id },
    { key: 'cnTesselToken', value: `token of ${id}` },
    { key: 'cnTesselIdp', value: 'phone' },
  ]);
  await act(async () => setAuthUser({ id, nickname: id }));
}

test('the second person on a phone finds nothing of the first', async () => {
  let answerLate: (answer: Response) => void = () => {};
  answerTo = async (path) =>
    path.startsWith('/chatbots/')
      ? new Promise((resolve) => (answerLate = resolve))
      : Response.json({ items: [{ id: 'private chat' }] });
  const { client, result } = renderApp();
  await signIn('first');
  await waitFor(() => expect(result.current.chats).toBeDefined());
  await jsonStorage.setData({ key: 'threadTypingMessage-1', value: 'a secret' });
  await deviceStorage.setItem('appLanguage', 'ko');
  await deviceStorage.setItem(`${FOREIGN_KEY_PREFIX}kept`, 'not ours');
  const late = httpClient.get({ path: '/chatbots/:id', params: { id: 'x' } });
  const lateOutcome = late.catch((error: Error) => error.message);

  await act(() => result.current.logout());
  expect(getAuthUser()).toBeNull();
  expect(listeners.size).toBe(0);
  expect(client.getQueryCache().findAll({ predicate: ({ state }) => !!state.data })).toEqual([]);
  const keys = ['cnTesselToken', 'threadTypingMessage-1', 'appLanguage', 'cnAlreadyTosAgreed'];
  expect((await deviceStorage.multiGet(keys)).map(([, text]) => text)).toEqual([
    null,
    null,
    null,
    '"true"',
  ]);
  expect(await deviceStorage.getItem(`${FOREIGN_KEY_PREFIX}kept`)).toBe('not ours');

  let end = () => {};
  const isOver = new Promise<void>((resolve) => (end = resolve));
  answerTo = async () => {
    await isOver;
    return Response.json({ items: [] });
  };
  await signIn('second');
  answerLate(Response.json({ id: 'x', name: 'of the first' }));
  expect(await lateOutcome).toBe('The session has ended');
  expect(result.current.chats).toBeUndefined();
  expect([...listeners.keys()]).toEqual(['second']);
  end();
});

test.each([
  ['first', 'unfinished'],
  ['second', null],
  [7, 'unfinished'],
])('if %j was signed in before, the first person finds %j work', async (known, found) => {
  await jsonStorage.setData({ key: 'cnTesselUid', value: known });
  await jsonStorage.setData({ key: 'keptForm-profile', value: 'unfinished' });
  const login = { tesselId: 'first', identityToken: 'token', idp: 'phone' } as const;
  const client = new QueryClient();
  client.setQueryData(['chats'], 'unfinished');
  await letIn(client, login, { id: 'first' });
  expect(await jsonStorage.getData('keptForm-profile')).toBe(found);
  expect(client.getQueryData(['chats']) ?? null).toBe(found);
  // Otherwise the test would run for minutes, because of the timers in this cache.
  client.clear();
});

test.each([
  ['is found again at the next start', 'moved.example', 'moved.example'],
  ['of the build is not stored, since the next build may have another one', DEFAULT_API_HOST, null],
])('after a sign-out and a sign-in, the host %s', async (_case, apiHost, expected) => {
  const client = new QueryClient();
  const host = () => deviceStorage.getItem('last_known_api_host');
  await httpClient.saveHost(apiHost);
  await endSession(client);
  expect(await host()).toBeNull();
  const login = { tesselId: 'first', identityToken: 'token', idp: 'phone' };
  await letIn(client, login, { id: 'first' });
  expect(await host()).toBe(expected);
  await httpClient.saveHost(DEFAULT_API_HOST);
  client.clear();
});

test('people who sign out while a new token is being stored stay signed out', async () => {
  const client = new QueryClient();
  setAuthUser({ id: 'first' });
  const login = { tesselId: 'first', identityToken: 'token', idp: 'phone' };
  const renewal = letIn(client, login, { id: 'first' });
  await endSession(client);
  expect(await renewal).toBe(false);
  expect(getAuthUser()).toBeNull();
  expect(await jsonStorage.getData('cnTesselToken')).toBeNull();
  client.clear();
});

test('a sign-out works although the SDK fails, but the consent is asked for again', async () => {
  breakSdk();
  const { result } = renderApp();
  await signIn('first');
  await act(() => result.current.logout());
  expect(getAuthUser()).toBeNull();
  const pairs = await deviceStorage.multiGet(['cnTesselToken', 'cnAlreadyTosAgreed']);
  expect(pairs.map(([, text]) => text)).toEqual([null, null]);
});

test('a pushed record replaces the old one, and a deleted account ends the session', async () => {
  const { client } = renderApp();
  await signIn('first');
  await act(async () => push({ id: 'first', isBlocked: true }));
  expect(getAuthUser()).toEqual({ id: 'first', isBlocked: true });
  await act(async () => push({ id: 'first', deletedAt: 1 }));
  expect(getAuthUser()).toBeNull();
  expect(client.getQueryData(queryKeys.user('first'))).toBeUndefined();
});

test('a record that is pushed during a sign-out signs nobody in again', async () => {
  const { result } = renderApp();
  await signIn('first');
  await act(async () => {
    void result.current.logout();
    push({ id: 'first' });
  });
  expect(getAuthUser()).toBeNull();
});

test('a silent SDK does not delay the end of a session, which also deletes unsent text', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { result } = renderApp();
  await signIn('first');
  const write = (text: string) => act(async () => result.current.composer.write(text));
  await write('a secret');
  jest.spyOn(TesselSDKService, 'logout').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  await write('a long secret');
  await act(async () => push({ id: 'first', deletedAt: 1 }));
  expect(getAuthUser()).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  await sessionHasEnded();
  jest.useRealTimers();
  expect(await deviceStorage.getItem('threadTypingMessage-room')).toBeNull();
});

test.each([
  ['openShortLink', (client: QueryClient) => openFeedbackPage(client, { id: 'first' })],
  ['openAnnouncements', () => openAnnouncements('first')],
] as const)('after a sign-out, nobody waits for an earlier %s', async (operation, open) => {
  TesselSDKService.isSignedIn = true;
  jest.spyOn(TesselSDKService, operation).mockReturnValue(new Promise(() => {}));
  const { client, result } = renderApp();
  await signIn('first');
  const end = open(client).then(
    () => undefined,
    (error: Error) => error.name,
  );
  await act(() => result.current.logout());
  expect(await end).toBe('SessionEnded');
  expect(TesselSDKService[operation]).toHaveBeenCalled();
});

describe('a session that the service refuses', () => {
  const welcome = Response.json.bind(null, { id: 'first', nickname: 'new' });
  const refuse = async (status = 401) => Response.json({ message: 'UNAUTHORIZED' }, { status });
  const signIns = () =>
    jest
      .mocked(fetch)
      .mock.calls.filter(([address, settings]) =>
        `${settings?.method} ${new URL(String(address)).pathname}`.startsWith('POST /me'),
      ).length;

  beforeEach(() => {
    jest.spyOn(console, 'error').mockImplementation();
    jest.spyOn(TesselSDKService, 'start').mockResolvedValue({ success: true });
    jest
      .spyOn(TesselSDKService, 'login')
      .mockResolvedValue({ tesselId: 'first', identityToken: 'fresh', idp: 'phone' });
  });

  test('is renewed once for all requests, which then go through', async () => {
    renderApp();
    await signIn('first');
    answerTo = async (path) => {
      if (path === '/me') return welcome();
      const [, settings] = jest.mocked(fetch).mock.lastCall ?? [];
      const headers = settings?.headers as Record<string, string>;
      return headers['x-auth-token'] === 'Bearer fresh' ? Response.json({ amount: 1 }) : refuse();
    };
    const ask = () => httpClient.get({ path: '/user-points' });
    expect(await Promise.all([ask(), ask(), ask()])).toEqual(Array(3).fill({ amount: 1 }));
    expect(signIns()).toBe(1);
  });

  test('is not renewed if the publisher only answers after the sign-out', async () => {
    let answerLate: (login: SdkLogin) => void = () => {};
    jest
      .mocked(TesselSDKService.login)
      .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
    const { result } = renderApp();
    await signIn('first');
    answerTo = async (path) => (path === '/me' ? welcome() : refuse());
    await act(async () => void httpClient.get({ path: '/user-points' }).catch(() => {}));
    await act(() => result.current.logout());
    await act(async () => answerLate({ tesselId: 'first', identityToken: 'late', idp: 'phone' }));
    expect(signIns()).toBe(0);
  });

  test.each([
    ['is the record as it is now', async () => welcome(), async () => welcome(), 'new'],
    ['cannot be read', () => Promise.reject(new Error('offline')), () => refuse(), 'first'],
    ['is refused, and at its sign-in too', () => refuse(), () => refuse(), undefined],
    ['is missing, and at its sign-in too', () => refuse(404), () => refuse(404), undefined],
    ['is refused, but may sign in', () => refuse(), async () => welcome(), 'new'],
    ['is missing, but may sign in', () => refuse(404), async () => welcome(), 'new'],
  ])('after each loss of the connection: the account %s', async (_case, own, me, nickname) => {
    renderApp();
    await signIn('first');
    answerTo = async (path) => (path === '/me' ? me() : own());
    for (let losses = 0; losses < 5; losses += 1) {
      await act(async () => listeners.get('first')?.started?.());
    }
    expect(getAuthUser()?.nickname).toBe(nickname);
    expect(signIns()).toBeLessThanOrEqual(1);
  });
});

describe('withdrawal', () => {
  /** Deletes the account. A notice opens, which the test closes. */
  async function withdraw(deletion: () => Promise<Response>) {
    const { result } = renderApp();
    await signIn('first');
    answerTo = async (_path, method) =>
      method === 'DELETE' ? deletion() : Response.json({ items: [] });
    let closeNotice: () => void = () => {};
    const notice = jest.fn(() => new Promise<void>((_, reject) => (closeNotice = reject)));
    let outcome: Promise<unknown> = Promise.resolve();
    await act(async () => {
      outcome = result.current.withdraw(notice).catch((error: Error) => error.message);
    });
    return { notice, outcome, close: () => act(async () => closeNotice()) };
  }

  const deleted = async () => {
    push({ id: 'first', deletedAt: 1 });
    return Response.json({ success: true });
  };

  test.each([
    ['the answer arrives', deleted],
    [
      'the answer is lost',
      async () => {
        await deleted();
        throw new Error('offline');
      },
    ],
  ])(
    'the notice stays until it is closed, and then the session ends: %s',
    async (_case, answer) => {
      breakSdk();
      const { notice, outcome, close } = await withdraw(answer);
      expect(notice).toHaveBeenCalledTimes(1);
      expect(getAuthUser()).not.toBeNull();
      await close();
      await outcome;
      expect(getAuthUser()).toBeNull();
    },
  );

  test("an old token is replaced first, even if the publisher's SDK has not started yet", async () => {
    jest.spyOn(console, 'error').mockImplementation();
    let isStarted = false;
    jest
      .spyOn(TesselSDKService, 'start')
      .mockImplementation(async () => ({ success: (isStarted = true) }));
    jest.spyOn(TesselSDKService, 'login').mockImplementation(async () => {
      if (!isStarted) throw new Error('The SDK is off');
      return { tesselId: 'first', identityToken: 'fresh', idp: 'phone' };
    });
    const answers = [Response.json({ message: 'UNAUTHORIZED' }, { status: 401 })];
    const { notice, outcome, close } = await withdraw(async () => answers.pop() ?? deleted());
    expect(notice).toHaveBeenCalledTimes(1);
    await close();
    expect(await outcome).toBeUndefined();
  });

  test('if the service keeps the account, the person stays signed in, and the caller gets the error', async () => {
    const { notice, outcome } = await withdraw(async () =>
      Response.json({ message: 'BUSY' }, { status: 409 }),
    );
    expect(await outcome).toBe('BUSY');
    expect(notice).not.toHaveBeenCalled();
    expect(getAuthUser()?.id).toBe('first');
    await act(async () => push({ id: 'first', deletedAt: 1 }));
    expect(getAuthUser()).toBeNull();
  });
});
