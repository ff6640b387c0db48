import { waitFor } from '@testing-library/react-native';

import { deviceStorage } from '@/platform/deviceStorage';
import { DEFAULT_API_HOST } from '@/platform/settings';

import { isSigned } from '../../../service/requests/signature';
import { HttpClient } from './HttpClient';
import { renewSessionBy } from './renewMiddleware';

type Sent = { address: string; settings: RequestInit & { headers: Record<string, string> } };

let sent: Sent[];
let answer: () => Promise<Response>;

beforeEach(async () => {
  sent = [];
  answer = async () => Response.json({ id: 'a' });
  global.fetch = jest.fn(async (address, settings) => {
    if (String(address).includes('api_config')) return Response.json({}, { status: 404 });
    sent.push({ address: String(address), settings: settings as Sent['settings'] });
    return answer();
  });
  await deviceStorage.clear();
});

const client = () => {
  const created = new HttpClient();
  created.apiHost = 'service.example:8443';
  return created;
};

test('the service accepts the signature, whatever ids, queries and bodies hold', async () => {
  const http = client();
  await http.get({ path: '/chatbots/:id', params: { id: "../me?x=1 (하늘)'s" } });
  await http.get({ path: '/chatbots/search', query: { query: 'a b+c&d=하늘*' } });
  await http.put({ path: '/users/:id', params: { id: 'a' }, body: { nickname: '하늘 "~"' } });

  expect(new URL(sent[0]!.address).pathname).toMatch(/^\/chatbots\/[^/]+$/);
  for (const { address, settings } of sent) {
    const { pathname: path, searchParams: query, host } = new URL(address);
    const headers = Object.fromEntries(new Headers({ ...settings.headers, host }));
    const request = { method: settings.method ?? '', path, query, headers };
    const body = typeof settings.body === 'string' ? settings.body : '';
    expect(isSigned({ ...request, body })).toBe(true);
    expect(isSigned({ ...request, body: `${body} ` })).toBe(false);
  }
});

test.each(['', '.', '..'])('the id "%s" is refused before anything is sent', async (id) => {
  await expect(client().delete({ path: '/chatbots/:id', params: { id } })).rejects.toThrow(
    'id is required',
  );
  expect(sent).toEqual([]);
});

test('each request carries the token that is stored at that time, outside the signature', async () => {
  const http = client();
  await http.get({ path: '/user-points' });
  await deviceStorage.setItem('cnTesselToken', '"secret"');
  await http.get({ path: '/user-points' });
  await deviceStorage.clear();
  await http.get({ path: '/user-points' });

  const tokens = sent.map(({ settings }) => settings.headers['x-auth-token']);
  expect(tokens).toEqual([undefined, 'Bearer secret', undefined]);
  expect(sent[1]!.settings.headers.authorization).not.toContain('x-auth-token');
});

test('a change that is refused after its person has gone is not sent again as somebody else', async () => {
  const http = client();
  const stopRenewing = renewSessionBy(async () => true);
  let refuse = () => {};
  answer = () =>
    new Promise((resolve) => {
      refuse = () => resolve(Response.json({ message: 'UNAUTHORIZED' }, { status: 401 }));
    });
  const body = { restrictedMode: true, password: '1234' };
  const outcome = http.post({ path: '/me/restricted-mode', body }).catch(({ name }: Error) => name);
  await waitFor(() => expect(sent).toHaveLength(1));
  http.dropPending();
  await deviceStorage.setItem('cnTesselToken', '"of the second"');
  answer = async () => Response.json({ success: true });
  refuse();
  expect(await outcome).toBe('SessionEnded');
  expect(sent).toHaveLength(1);
  stopRenewing();
});

test.each([
  [200, '', { message: 'The answer holds nothing' }],
  [204, null, { message: 'The answer holds nothing' }],
  [400, '{"message":"FORBIDDEN_WORDS"}', { message: 'FORBIDDEN_WORDS', status: 400 }],
  [502, '<html>Bad Gateway</html>', { message: 'HTTP 502', status: 502 }],
  [500, '', { message: 'HTTP 500', status: 500 }],
  [404, '{"message":"NOT_FOUND"}', { message: 'NOT_FOUND', status: 404 }],
  [404, 'default backend', { name: 'EmptyAnswer' }],
  [500, '{"message":"NOT_ENOUGH_JAM"}', { message: 'NOT_ENOUGH_JAM', status: 500 }],
])('an answer %i "%s" gives %j', async (status, text, expected) => {
  answer = async () => new Response(text, { status });
  const outcome = await client()
    .get({ path: '/user-points' })
    .catch((error: unknown) => error);
  expect(outcome).toMatchObject(expected);
});

const stored = () => deviceStorage.getItem('last_known_api_host');

async function startWith(configuration: () => Promise<Response>) {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  await deviceStorage.setItem('last_known_api_host', 'stored.example');
  global.fetch = jest.fn(configuration);
  const http = new HttpClient();
  while (!http.isInitialized) await new Promise(setImmediate);
  return http;
}

test.each([
  ['names none', async () => Response.json({})],
  ['names no text', async () => Response.json({ apiHost: { name: 'x' } })],
  ['names an address', async () => Response.json({ apiHost: 'https://new.example/api' })],
  ['is a page', async () => new Response('<html>')],
  ['cannot be reached', async () => Promise.reject(new Error('offline'))],
])('the last good host is used when the configuration %s', async (_case, configuration) => {
  jest.spyOn(console, 'error').mockImplementation();
  const http = await startWith(configuration);
  expect(http.apiHost).toBe('stored.example');
  expect(await stored()).toBe('stored.example');
});

test('while the configuration is on its way, the last good host is asked, not that of the build', async () => {
  await deviceStorage.setItem('last_known_api_host', 'stored.example');
  const hosts: string[] = [];
  let configure = (_answer: Response) => {};
  global.fetch = jest.fn(async (address) => {
    if (isLook(address)) return new Promise<Response>((resolve) => (configure = resolve));
    hosts.push(new URL(String(address)).host);
    return Response.json({ amount: 1 });
  });
  const http = new HttpClient();
  await new Promise(setImmediate);
  await http.get({ path: '/user-points' });
  configure(Response.json({ apiHost: 'new.example' }));
  await waitFor(() => expect(http.apiHost).toBe('new.example'));
  await http.get({ path: '/user-points' });
  expect(hosts).toEqual(['stored.example', 'new.example']);
});

test('a new host is used at once, and remembered when it has answered', async () => {
  const http = await startWith(async () => Response.json({ apiHost: 'new.example:8443' }));
  expect(http.apiHost).toBe('new.example:8443');
  global.fetch = jest.fn(async () => Promise.reject(new Error('no such host')));
  await expect(http.get({ path: '/user-points' })).rejects.toThrow('no such host');
  expect(await stored()).toBe('stored.example');
  global.fetch = jest.fn(async () => Response.json({ amount: 1 }));
  await http.get({ path: '/user-points' });
  expect(await stored()).toBe('new.example:8443');
});

const silence = () => Promise.reject(new TypeError('Network request failed'));
const isLook = (address: unknown) => String(address).includes('api_config');

const moved = 'new.example';

test.each([
  ['nothing', undefined, '', moved],
  ['an error', 503, '', moved],
  ['no word', 404, 'default backend', moved],
  ['a sentence', 403, '{"message":"Forbidden"}', moved],
  ['a page', 200, '<html>', moved],
  ['an empty answer', 200, '', 'old.example'],
  ['a code of the service', 404, '{"message":"NOT_FOUND"}', 'old.example'],
  ['such a code as an error', 500, '{"message":"NOT_ENOUGH_JAM"}', 'old.example'],
])('after %s (%s %s) from the known host the next goes to %s', async (_, status, text, next) => {
  const http = await startWith(async () => Response.json({ apiHost: 'old.example' }));
  global.fetch = jest.fn(async (address) => {
    if (isLook(address)) return Response.json({ apiHost: moved });
    if (new URL(String(address)).host === moved) return Response.json({ amount: 1 });
    return status ? new Response(text, { status }) : silence();
  });
  const ask = () => http.get({ path: '/user-points' }).catch(() => 'failed');
  expect(await ask()).toBe('failed');
  await new Promise(setImmediate);
  expect(http.apiHost).toBe(next);
  expect(await stored()).toBe('stored.example');
  expect(await ask()).toEqual(next === moved ? { amount: 1 } : 'failed');
  expect(await stored()).toBe(next === moved ? moved : 'stored.example');
});

test('after an empty answer to a change the next goes to the host that is configured by now', async () => {
  const http = await startWith(async () => Response.json({ apiHost: 'old.example' }));
  global.fetch = jest.fn(async (address) =>
    isLook(address) ? Response.json({ apiHost: moved }) : new Response(''),
  );
  const change = http.post({ path: '/chatbots', body: {} });
  await expect(change).rejects.toThrow('The answer holds nothing');
  await new Promise(setImmediate);
  expect(http.apiHost).toBe(moved);
});

test.each([
  ['has never answered', 'wrong.example', 'stored.example'],
  ['has answered before', 'stored.example', DEFAULT_API_HOST],
])('a wrong host that %s is left once the configuration names none', async (_, wrong, right) => {
  const http = await startWith(async () => Response.json({ apiHost: wrong }));
  const hosts: string[] = [];
  global.fetch = jest.fn(async (address) => {
    if (isLook(address)) return Response.json({});
    const { host } = new URL(String(address));
    hosts.push(host);
    return host === right ? Response.json({ amount: 1 }) : new Response('', { status: 503 });
  });
  await expect(http.get({ path: '/user-points' })).rejects.toThrow('HTTP 503');
  await new Promise(setImmediate);
  expect(await http.get({ path: '/user-points' })).toEqual({ amount: 1 });
  expect(hosts).toEqual([wrong, right]);
  expect(await stored()).toBe(right);
});

// Every twenty seconds the known host answers (+), fails (-) or is asked nothing (.), or a sign-out takes
// away the answer and what the device holds (o). The host of the build is dead, but for one answer (b).
test.each([
  ['a record is gone', '+-++', 'kkkk'],
  ['the known one fails now and then', '+-+++-+', 'kkkkkkk'],
  ['the known one fails twice in a minute', '+-+-++', 'kkkkbk'],
  ['that of the build answers for a moment', '+-+-b--+', 'kkkkbbbk'],
  ['the known one is dead, and rarely asked', '+-....-+', 'kkkb'],
  ['somebody signs out', '+o-+', 'kkkk'],
  ['the known one fails twice after a sign-out', '+o-+-++', 'kkkkkbk'],
])('without a configured host, when %s (%s), phones ask %s', async (_case, steps, expected) => {
  const http = await startWith(async () => Response.json({}));
  jest.useFakeTimers();
  let asked = '';
  for (const step of steps) {
    global.fetch = jest.fn(async (address) => {
      if (isLook(address)) return Response.json({});
      const isKnown = new URL(String(address)).host === 'stored.example';
      asked += isKnown ? 'k' : 'b';
      if (!isKnown && step !== 'b') return silence();
      if (step === 'o') {
        http.dropPending();
        await deviceStorage.clear();
      }
      return step === '-' ? new Response('', { status: 404 }) : Response.json({ amount: 1 });
    });
    if (step !== '.') await http.get({ path: '/user-points' }).catch(() => {});
    await jest.advanceTimersByTimeAsync(20_000);
  }
  jest.useRealTimers();
  expect(asked).toBe(expected);
});

test('the host of the build is not stored after a failure, since the next build may have another one', async () => {
  const answers = [new Response('', { status: 404 }), Response.json({ amount: 1 })];
  global.fetch = jest.fn(async (address) =>
    isLook(address) ? Response.json({}) : answers.shift()!,
  );
  const http = new HttpClient();
  while (!http.isInitialized) await new Promise(setImmediate);
  await expect(http.get({ path: '/user-points' })).rejects.toThrow('404');
  await new Promise(setImmediate);
  await http.get({ path: '/user-points' });
  expect(await stored()).toBeNull();
});

test('a line that was dead for half a minute is no reason to leave the known host', async () => {
  const http = await startWith(async () => Response.json({}));
  global.fetch = jest.fn(async () => Response.json({ amount: 1 }));
  await http.get({ path: '/user-points' });
  jest.useFakeTimers();
  const heldUp: (() => void)[] = [];
  global.fetch = jest.fn((address) =>
    isLook(address)
      ? new Promise<Response>((resolve) => heldUp.push(() => resolve(Response.json({}))))
      : silence(),
  );
  for (let failure = 1; failure <= 3; failure += 1) {
    await http.get({ path: '/user-points' }).catch(() => {});
    await jest.advanceTimersByTimeAsync(10_000);
  }
  expect(heldUp).toHaveLength(3);
  heldUp.forEach((answer) => answer());
  await jest.advanceTimersByTimeAsync(0);
  jest.useRealTimers();
  expect(http.apiHost).toBe('stored.example');
});

test('while nothing answers, a host is looked up every ten seconds, one look after that of the start', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.useFakeTimers();
  const looks: number[] = [];
  const startedAt = Date.now();
  global.fetch = jest.fn((address) => {
    if (!isLook(address)) return silence();
    looks.push((Date.now() - startedAt) / 1_000);
    return looks.length === 1 ? new Promise<Response>(() => {}) : silence();
  });
  const http = client();
  for (let second = 0; second < 55; second += 1) {
    await http.get({ path: '/user-points' }).catch(() => {});
    await jest.advanceTimersByTimeAsync(1_000);
  }
  jest.useRealTimers();
  expect(looks).toEqual([0, 30, 40, 50]);
});

test('a phone whose clock is wrong is refused once, then signs with the time of the service', async () => {
  const lead = 3_600_000;
  const signingTime = () =>
    Date.parse(
      sent.at(-1)!.settings.headers['x-amz-date']!.replace(/^(....)(..)(.{5})(..)/, '$1-$2-$3:$4:'),
    );
  answer = async () => {
    const now = Date.now() + lead;
    const isExpired = Math.abs(signingTime() - now) > 300_000;
    return Response.json(
      { message: isExpired ? 'Signature expired' : 'welcome' },
      { status: isExpired ? 403 : 200, headers: { date: new Date(now).toUTCString() } },
    );
  };
  const http = client();
  expect(await http.get({ path: '/user-points' })).toEqual({ message: 'welcome' });
  await http.get({ path: '/user-points' });
  expect(sent).toHaveLength(3);
});

test.each([
  ['no answer comes', () => new Promise<Response>(() => {})],
  [
    'its body stalls',
    async () => ({
      ok: true,
      status: 200,
      headers: new Headers(),
      text: () => new Promise(() => {}),
      json: () => new Promise(() => {}),
    }),
  ],
])('a request fails after half a minute when %s', async (_case, exchange) => {
  jest.useFakeTimers();
  const http = client();
  global.fetch = jest.fn(exchange as typeof fetch);
  const outcome = jest.fn();
  http.get({ path: '/user-points' }).catch(outcome);
  await jest.advanceTimersByTimeAsync(29_000);
  expect(outcome).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2_000);
  expect(outcome).toHaveBeenCalledWith(new TypeError('Network request timed out'));
  expect(jest.mocked(fetch).mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
  jest.useRealTimers();
});
