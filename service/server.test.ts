import type { Server } from 'node:http';
import WebSocket from 'ws';

import { journal } from './journal';
import { listen } from './server';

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
  ['POST', '/chatbot-messages', 1],
  ['PUT', '/uploads/me.png', 10],
])('%s %s takes no more than %i MB, and keeps nothing of the rest', async (method, path, limit) => {
  const known = journal({}).length;
  const body = 'x'.repeat(limit * 1024 * 1024 + 1);
  expect((await post(path, body, method)).status).toBe(413);
  expect(journal({})).toHaveLength(known);
});

test('other web pages cannot read what the service records', async () => {
  const headers = { origin: 'http://elsewhere.test' };
  const answer = await fetch(`${address}/_control/requests`, { headers });
  expect(answer.headers.get('access-control-allow-origin')).toBeNull();
});

test.each(['/_control/reset', '/_sdk/call'])('%s refuses what is no JSON', async (path) => {
  expect((await post(path, '{"seed"')).status).toBe(400);
});

test('a socket to an unknown path is refused', async () => {
  const socket = new WebSocket(`${address.replace('http', 'ws')}/nowhere`);
  const error = await new Promise((refused) => socket.on('error', refused));
  expect(String(error)).toContain('404');
});
