import { deviceStorage } from '@/platform/deviceStorage';
import { DEFAULT_API_HOST } from '@/platform/settings';

import { SessionEnded } from './ApiError';
import { HttpClient } from './HttpClient';

type Answer = () => Promise<Response>;

const SECOND = 1_000;

const silence: Answer = () => new Promise(() => {});
const noLine: Answer = () => Promise.reject(new TypeError('Network request failed'));
const saying =
  (text: string, status = 200): Answer =>
  async () =>
    new Response(text, { status });
const fault = saying('<html>', 503);
const naming = (apiHost?: string) => saying(JSON.stringify({ apiHost }));
const telling = (amount: number) => saying(JSON.stringify({ amount }));
const after =
  (seconds: number, answer: Answer): Answer =>
  async () => {
    await new Promise((goOn) => setTimeout(goOn, seconds * SECOND));
    return answer();
  };

/**
 * The CDN's answer for `api_config.json`, and the answer of each host. All other hosts are silent.
 */
let file: Answer;
let hosts: Record<string, Answer>;
/** The seconds at which the file was asked for, and the hosts that were asked, in their order. */
let lookups: number[];
let asked: string[];

beforeEach(async () => {
  jest.useFakeTimers();
  await deviceStorage.clear();
  for (const level of ['info', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation();
  }
  const startedAt = Date.now();
  [lookups, asked, hosts] = [[], [], {}];
  global.fetch = jest.fn((address) => {
    const { host, pathname } = new URL(String(address));
    if (pathname.endsWith('/api_config.json')) {
      lookups.push((Date.now() - startedAt) / SECOND);
      return file();
    }
    asked.push(host);
    return (hosts[host] ?? silence)();
  });
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * SECOND);
const stored = () => deviceStorage.getItem('last_known_api_host');

/** Starts the app on a phone that has stored the host `last.example`. */
async function start() {
  await deviceStorage.setItem('last_known_api_host', 'last.example');
  const http = new HttpClient();
  await pass(0);
  return http;
}

/** Resolves to the balance, or to the message of the error. */
const ask = (http: HttpClient) =>
  http.get({ path: '/user-points' }).then(
    ({ amount }) => amount,
    ({ message }: Error) => message,
  );

test.each([
  ['names one', 'new.example:8443', naming('new.example:8443')],
  ['names none', 'last.example', naming()],
  ['names an address', 'last.example', naming('https://new.example/api')],
  ['does not exist', 'last.example', saying('', 404)],
  ['is the sign-in page of a Wi-Fi', 'last.example', saying('<html>')],
  ['cannot be reached', 'last.example', noLine],
  ['never comes', 'last.example', silence],
])('if the file with the host %s, a phone that starts asks %s', async (_, host, answer) => {
  file = answer;
  const http = await start();
  expect(http.apiHost).toBe(host);
  expect(await stored()).toBe('last.example');
});

test('a phone that knows no other host asks the one from its build settings', async () => {
  file = naming();
  const http = new HttpClient();
  await pass(0);
  expect(http.apiHost).toBe(DEFAULT_API_HOST);
});

test('a question is answered even if it comes before the phone has read its stored host', async () => {
  file = naming();
  hosts = { [DEFAULT_API_HOST]: telling(1) };
  await deviceStorage.setItem('last_known_api_host', 'last.example');
  expect(await ask(new HttpClient())).toBe(1);
});

test.each([
  ['new.example', 'new.example'],
  // The host of the build settings is not stored, since the next build may have another one.
  [DEFAULT_API_HOST, null],
])('after %s has answered, and not before, the phone has stored %s', async (host, expected) => {
  file = naming(host);
  hosts = { [host]: fault };
  const http = await start();
  await ask(http);
  expect(await stored()).toBe('last.example');
  hosts = { [host]: telling(1) };
  await ask(http);
  expect(await stored()).toBe(expected);
});

test.each([
  ['is silent', silence],
  ['answers with errors', fault],
  ['is a gateway without the service', saying('default backend', 404)],
  ['answers later', after(5, telling(1))],
])(
  'if the old host %s, a question is answered as soon as the file names another',
  async (_, old) => {
    file = after(4, naming('new.example'));
    hosts = { 'last.example': old, 'new.example': telling(2) };
    const http = await start();
    const answer = jest.fn();
    void ask(http).then(answer);
    await pass(3.9);
    expect(answer).not.toHaveBeenCalled();
    await pass(0.1);
    expect(answer).toHaveBeenCalledWith(2);
    await pass(60);
    expect(asked).toEqual(['last.example', 'new.example']);
    expect(await stored()).toBe('new.example');
  },
);

test.each([
  ['a refusal of the service', 'NOT_FOUND', saying('{"message":"NOT_FOUND"}', 404)],
  ['an empty answer to a question', 'The answer holds nothing', saying('')],
])('%s does not wait for the file', async (_, expected, answer) => {
  file = silence;
  hosts = { 'last.example': answer };
  const told = jest.fn();
  void ask(await start()).then(told);
  await pass(0);
  expect(told).toHaveBeenCalledWith(expected);
});

describe('if half of the old host still answers when the app starts,', () => {
  /** The balance comes at once, and then a question fails. */
  async function askHalf() {
    hosts = { 'last.example': telling(1), 'new.example': telling(2) };
    const http = await start();
    expect(await ask(http)).toBe(1);
    hosts['last.example'] = fault;
    const told = jest.fn();
    void ask(http).then(told);
    return told;
  }

  test('a failed question is answered as soon as the file names another host', async () => {
    file = after(2.9, naming('new.example'));
    const told = await askHalf();
    await pass(2.9);
    expect(told).toHaveBeenCalledWith(2);
  });

  test('a failed question waits for a silent CDN for three seconds only', async () => {
    file = silence;
    const told = await askHalf();
    await pass(2.9);
    expect(told).not.toHaveBeenCalled();
    await pass(0.1);
    expect(told).toHaveBeenCalledWith('HTTP 503');
  });
});

test('a change that is on its way to the old host is not sent to the new one, too', async () => {
  file = after(2, naming('new.example'));
  const http = await start();
  const change = http.post({ path: '/chatbots', body: {} });
  const outcome = expect(change).rejects.toThrow('Network request timed out');
  await pass(60);
  await outcome;
  expect(asked).toEqual(['last.example']);
});

test('after a sign-out, open questions are not asked again at the new host', async () => {
  file = after(2, naming('new.example'));
  const http = await start();
  const outcome = expect(http.get({ path: '/user-points' })).rejects.toThrow(SessionEnded);
  await pass(1);
  http.dropPending();
  await pass(1);
  await outcome;
  expect(asked).toEqual(['last.example']);
});

test.each([
  ['finds no line', 'new.example', noLine],
  ['gets no answer for five seconds', 'new.example', silence],
  ['gets an error', 'new.example', fault],
  ['gets a page', 'new.example', saying('<html>')],
  ['gets the 404 of a gateway', 'new.example', saying('default backend', 404)],
  ['gets the refusal of a gateway', 'new.example', saying('{"message":"Forbidden"}', 403)],
  ['is refused', 'last.example', saying('{"message":"NOT_FOUND"}', 404)],
  ['finds no record', 'last.example', saying('')],
  ['is refused as if by a fault', 'last.example', saying('{"message":"NOT_ENOUGH_JAM"}', 500)],
])(
  'the service moves while the app is open: after a request %s, it asks %s',
  async (_, host, answer) => {
    file = naming('last.example');
    hosts = { 'last.example': answer };
    const http = await start();
    await pass(60);
    file = naming('new.example');
    void ask(http);
    await pass(5);
    expect(http.apiHost).toBe(host);
  },
);

test('a question that waits at the old host is answered, even if the file names the new one only later', async () => {
  file = naming('last.example');
  hosts = { 'new.example': telling(2) };
  const http = await start();
  await pass(60);
  const answer = jest.fn();
  void ask(http).then(answer);
  await pass(8);
  file = naming('new.example');
  await pass(10);
  expect(answer).toHaveBeenCalledWith(2);
});

test('a phone leaves a wrong host when the file no longer names it', async () => {
  file = naming('wrong.example');
  hosts = { 'wrong.example': fault };
  const http = await start();
  file = naming();
  await pass(60);
  await ask(http);
  await pass(0);
  expect(http.apiHost).toBe('last.example');
});

test('during an outage, phones stay at their host, and read the file every ten seconds at most', async () => {
  file = naming();
  const http = await start();
  await pass(100);
  for (let second = 0; second < 35; second += 1) {
    hosts = { 'last.example': second % 2 ? noLine : fault };
    file = second < 15 ? naming() : noLine;
    await ask(http);
    await pass(1);
  }
  expect(new Set(asked)).toEqual(new Set(['last.example']));
  expect(lookups).toEqual([0, 100, 110, 120, 130]);
});
