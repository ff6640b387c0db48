import { QueryClient } from '@tanstack/react-query';
import { getDefaultStore } from 'jotai';

import type { SdkLogin } from '@/platform/publisher-sdk/nativeModule';
import { TesselSDKError } from '@/platform/publisher-sdk/TesselSDKError';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { jsonStorage } from '@/platform/useStorage';

import { getAuthUser } from './authState';
import { endSession } from './endSession';
import { ownDeletion } from './ownDeletion';
import { renewSession } from './renewSession';
import { restoreSession } from './restoreSession';
import { signIn, signInStageAtom } from './signIn';

const login: SdkLogin = { tesselId: 'me', identityToken: 'fresh', idp: 'phone' };
const stage = () => getDefaultStore().get(signInStageAtom);
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1_000);

let client: QueryClient;
/** The service's answers to the two questions of a start, and the seconds that they take. */
let record: { after: number; nickname?: string };
let logIn: (login: SdkLogin) => void;

beforeEach(async () => {
  jest.useFakeTimers();
  for (const level of ['info', 'error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation();
  }
  jest.spyOn(TesselSDKService, 'start').mockResolvedValue({ success: true });
  jest.spyOn(TesselSDKService, 'logout').mockResolvedValue();
  jest
    .spyOn(TesselSDKService, 'login')
    .mockClear()
    .mockReturnValue(new Promise((resolve) => (logIn = resolve)));
  global.fetch = jest.fn(async (address) => {
    const { pathname } = new URL(String(address));
    if (pathname === '/me') return Response.json({ id: 'me', nickname: 'signed in' });
    if (!pathname.startsWith('/users/')) return Response.json({ items: [], total: 0 });
    await new Promise((resolve) => setTimeout(resolve, record.after * 1_000));
    return Response.json({ id: 'me', nickname: 'record' });
  });
  client = new QueryClient();
  await endSession(client);
  getDefaultStore().set(signInStageAtom, 'running');
  await jsonStorage.multiSet([
    { key: 'cnTesselUid', value: 'me' },
    { key: 'cnTesselToken', value: 'stored' },
    { key: 'cnTesselIdp', value: 'phone' },
  ]);
});
afterEach(() => {
  client.clear();
  jest.useRealTimers();
});

test('a late record opens the app while the sign-in goes on, which then renews the session', async () => {
  record = { after: 5 };
  void restoreSession(client);
  await pass(4);
  expect(getAuthUser()).toBeNull();
  expect(TesselSDKService.login).toHaveBeenCalledTimes(1);
  await pass(2);
  expect(getAuthUser()?.nickname).toBe('record');
  await pass(20);
  expect(stage()).toBe('idle');

  const renewal = renewSession(client);
  await pass(1);
  expect(TesselSDKService.login).toHaveBeenCalledTimes(1);
  logIn(login);
  expect(await renewal).toBe(true);
  expect(await jsonStorage.getData('cnTesselToken')).toBe('fresh');
  expect(getAuthUser()?.nickname).toBe('signed in');
});

test.each([
  ['is refused', 1, async () => Response.json({ message: 'UNAUTHORIZED' }, { status: 401 })],
  ['loses its connection', 3, () => Promise.reject(new TypeError('Network request failed'))],
])(
  'if the question with the stored token %s, the sign-in begins within %i s, even if the CDN does not answer',
  async (_, seconds, answer) => {
    jest
      .mocked(fetch)
      .mockImplementation((address) =>
        String(address).includes('api_config') ? new Promise(() => {}) : answer(),
      );
    void restoreSession(client);
    await pass(seconds);
    expect(TesselSDKService.login).toHaveBeenCalledTimes(1);
  },
);

/** At the start, the network lets nothing through. Then a new one breaks all open requests. */
async function startBetweenNetworks() {
  record = { after: 5 };
  const answer = jest.mocked(fetch).getMockImplementation();
  let breakRequests = () => {};
  const broken = new Promise<never>((_, fail) => {
    breakRequests = () => fail(new TypeError('Network request failed'));
  });
  jest.mocked(fetch).mockReturnValue(broken);
  jest.mocked(TesselSDKService.login).mockReturnValueOnce(broken);
  void restoreSession(client);
  await pass(4);
  jest.mocked(fetch).mockImplementation(answer);
  breakRequests();
  await pass(1);
  expect(stage()).toBe('failed');
}

test('the app opens by itself if a new network has broken the requests of the start', async () => {
  await startBetweenNetworks();
  await pass(5);
  expect(getAuthUser()?.nickname).toBe('record');
  expect(stage()).toBe('idle');
});

test('people who then choose another account are not let into the old one', async () => {
  await startBetweenNetworks();
  void signIn(client);
  await pass(5);
  expect(getAuthUser()).toBeNull();
  logIn({ ...login, tesselId: 'other' });
  await pass(1);
  expect(getAuthUser()?.nickname).toBe('signed in');
});

test('if the sign-in is quicker than the record, the sign-in counts', async () => {
  record = { after: 5 };
  void restoreSession(client);
  await pass(4);
  logIn(login);
  await pass(0);
  expect(getAuthUser()?.nickname).toBe('signed in');
  await pass(5);
  expect(getAuthUser()?.nickname).toBe('signed in');
});

test('people who sign out while the sign-in still goes on stay signed out', async () => {
  record = { after: 5 };
  void restoreSession(client);
  await pass(6);
  await endSession(client);
  logIn(login);
  await pass(1);
  expect(getAuthUser()).toBeNull();
});

test.each([
  ['a renewal of the session', 1],
  ['a sign-in beside a slow record', 5],
])('after a sign-out, %s that waits for the SDK does not sign anybody in', async (_, after) => {
  record = { after };
  let started = () => {};
  jest
    .mocked(TesselSDKService.start)
    .mockReturnValue(new Promise((resolve) => (started = () => resolve({ success: true }))));
  void restoreSession(client);
  await pass(6);
  expect(getAuthUser()?.nickname).toBe('record');
  await endSession(client);
  started();
  await pass(60);
  expect(TesselSDKService.login).not.toHaveBeenCalled();
});

test.each([
  ['a renewal of the session', 1],
  ['a sign-in beside a slow record', 5],
])('%s makes no new account for people who are deleting theirs', async (_, after) => {
  record = { after };
  void restoreSession(client);
  await pass(6);
  ownDeletion.begin();
  logIn(login);
  await pass(60);
  const methods = jest.mocked(fetch).mock.calls.map(([, settings]) => settings?.method);
  expect(methods).not.toContain('POST');

  // The service has kept the account, so the next request may renew the session at once.
  ownDeletion.end();
  expect(await renewSession(client)).toBe(true);
});

async function startSlowly() {
  record = { after: 5 };
  void restoreSession(client);
  await pass(1);
}

async function startWithFailedSignIn() {
  jest.mocked(TesselSDKService.login).mockRejectedValueOnce(new Error('The publisher is down'));
  await startSlowly();
  await pass(3);
  expect(stage()).toBe('failed');
}

test.each([
  ['a slow start', startSlowly],
  ['a slow start whose sign-in fails', startWithFailedSignIn],
  ['a start between two networks', startBetweenNetworks],
])('after %s, the session ends if the publisher has changed the account', async (_, start) => {
  await start();
  await pass(5);
  expect(getAuthUser()?.nickname).toBe('record');
  jest.mocked(fetch).mockImplementation(async () => Response.json({ id: 'other' }));
  logIn({ ...login, tesselId: 'other' });
  await pass(1);
  expect(getAuthUser()).toBeNull();
  expect(await jsonStorage.getData('cnTesselToken')).toBeNull();
});

test('people who have closed the dialog of the publisher are not asked again when the app opens', async () => {
  const closed = new TesselSDKError('CANCELLED', 'The person has closed the dialog');
  jest.mocked(TesselSDKService.login).mockRejectedValueOnce(closed);
  await startSlowly();
  await pass(5);
  expect(getAuthUser()?.nickname).toBe('record');
  expect(TesselSDKService.login).toHaveBeenCalledTimes(1);
});

test('people can sign in even if each answer takes 13 seconds', async () => {
  jest.mocked(fetch).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 13_000));
    return Response.json({ id: 'me' });
  });
  const attempt = signIn(client).catch((error: Error) => error.message);
  logIn(login);
  await pass(12);
  expect(stage()).toBe('overdue');
  await pass(2);
  expect(await attempt).toBeUndefined();
  expect(getAuthUser()?.id).toBe('me');
  expect(stage()).toBe('idle');
});

/** Presses "try again" whenever it is offered. Returns the seconds of the presses. */
async function pressAgainFor(seconds: number) {
  const presses: number[] = [];
  for (let second = 0; second < seconds; second += 1) {
    if (second === 0 || !['running', 'idle'].includes(stage())) {
      presses.push(second);
      signIn(client).catch(() => {});
    }
    await pass(1);
  }
  return presses;
}

test('people who always press "try again" get in, even if each answer takes six seconds', async () => {
  const later = () => new Promise((resolve) => setTimeout(resolve, 6_000));
  jest.mocked(TesselSDKService.login).mockImplementation(() => later().then(() => login));
  jest.mocked(fetch).mockImplementation(() => later().then(() => Response.json({ id: 'me' })));
  expect(await pressAgainFor(60)).toEqual([0, 10]);
  expect(getAuthUser()?.id).toBe('me');
});

test('during a sign-in, another attempt is offered with growing pauses, and after a failure at once', async () => {
  expect(await pressAgainFor(115)).toEqual([0, 10, 30, 70, 110]);
  jest.mocked(TesselSDKService.login).mockRejectedValueOnce(new Error('broken'));
  expect(await pressAgainFor(15)).toEqual([0, 1, 11]);
});
