import { request, type Server } from 'node:http';
import { PassThrough } from 'node:stream';
import WebSocket from 'ws';

import { journal } from './journal';
import { records } from './records';
import { plant } from './seed/plant';
import { listen } from './server';
import { callAs } from './testing/callAs';

let server: Server;
let address: string;

beforeAll(async () => {
  const { server: started, port } = await listen(async () => undefined, 0);
  server = started;
  address = `http://127.0.0.1:${port}`;
});

afterAll(() => new Promise((closed) => server.close(closed)));

const post = (path: string, body: string, method = 'POST') =>
  fetch(address + path, { method, body, headers: { 'content-type': 'application/json' } });

test.each([
  ['POST', '/_sdk/call', 8],
  ['POST', '/chatbot-messages', 1024],
  ['PUT', '/uploads/me.png', 10 * 1024],
])('%s %s takes no more than %i kB, and keeps nothing of the rest', async (method, path, limit) => {
  const known = journal({}).length;
  const body = 'x'.repeat(limit * 1024 + 1);
  expect((await post(path, body, method)).status).toBe(413);
  expect(journal({})).toHaveLength(known);
});

const statusFor = (path: string, headers: Record<string, string>) =>
  new Promise((resolve, reject) => {
    request(address + path, { method: 'POST', headers }, ({ statusCode }) => resolve(statusCode))
      .on('error', reject)
      .end('{"seed": "empty", "operation": "login", "choice": "demo"}');
  });

test.each([
  ['/_control/reset', { origin: 'http://elsewhere.test' }],
  // A page whose host name leads to this machine.
  ['/_control/reset', { origin: 'http://elsewhere.test', host: 'elsewhere.test' }],
  ['/_control/reset', { host: 'elsewhere.test' }],
  ['/_control/reset', { host: 'elsewhere.test', 'x-forwarded-host': 'localhost' }],
  // Somebody elsewhere, through a proxy on this machine. Some proxies keep what the caller has pretended.
  ['/_control/reset', { host: 'localhost', 'x-forwarded-host': 'elsewhere.test' }],
  ['/_control/reset', { host: 'localhost', 'x-forwarded-host': 'localhost, elsewhere.test' }],
  ['/_control/reset', { host: 'localhost', 'x-forwarded-for': '203.0.113.9' }],
  ['/_control/reset', { origin: 'null' }],
  ['/_sdk/call', { origin: 'http://elsewhere.test' }],
])('a web page from elsewhere gets nothing of %s: %j', async (path, headers) => {
  plant('demo');
  expect(await statusFor(path, headers)).toBe(403);
  expect(records('users').has('demo')).toBe(true);
  expect(await statusFor(path, { origin: address })).toBe(200);
});

test('a body without a signature is not kept', async () => {
  await post('/chatbots', '{"name": "x"}');
  expect(journal({ path: '/chatbots' })).toMatchObject([{ method: 'POST', body: undefined }]);
});

test.each([
  ['/_control/reset', '{"seed"'],
  ['/_sdk/call', '{"seed"'],
  ['/_sdk/call', 'null'],
])('%s refuses %s', async (path, body) => {
  expect((await post(path, body)).status).toBe(400);
});

test('who has an answer already gets it again only once it has changed', async () => {
  plant('demo');
  const ask = (known = '') =>
    callAs('demo')('GET /user-points', { headers: { 'if-none-match': known } });
  const { headers } = await ask();
  expect(headers.get('cache-control')).toBe('private, no-cache');
  const known = headers.get('etag') ?? '';
  expect(await ask(known)).toMatchObject({ status: 304, text: '' });
  records('user-points').set('demo', { id: 'demo', amount: 1 });
  expect(await ask(known)).toMatchObject({ status: 200, answer: { amount: 1 } });
});

test('a socket to an unknown path is refused', async () => {
  const socket = new WebSocket(`${address.replace('http', 'ws')}/nowhere`);
  const error = await new Promise((refused) => socket.on('error', refused));
  expect(String(error)).toContain('404');
});

test('a socket to an unknown path that breaks at once does not end the service', () => {
  const socket = new PassThrough();
  server.emit('upgrade', { url: '/nowhere', headers: {} }, socket, Buffer.alloc(0));
  // An error that nobody listens for is thrown here.
  expect(() => socket.emit('error', new Error('ECONNRESET'))).not.toThrow();
});
