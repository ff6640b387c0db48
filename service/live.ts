import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';

import type { LiveEvents } from '../src/api/live/contract';
import { developmentKeys } from './requests/keys';
import { pageAddress } from './requests/pageAddress';
import { addressedFor } from './staticAddress';

type Field = keyof LiveEvents;
/** How the subscriptions behave, and the order in which the service sends events that it has held back. */
export type Realtime = {
  state: 'up' | 'down' | 'refuse' | 'hold';
  order?: 'sent' | 'reversed' | 'doubled';
};
type Subscription = {
  socket: WebSocket;
  origin: string;
  id: string;
  field: Field;
  variable: string;
};
type Held = { field: Field; event: LiveEvents[Field] };

const KEEP_ALIVE = 60_000;

/** In bytes. A client only subscribes, and needs less than one kB for this. */
const LONGEST_MESSAGE = 16 * 1024;

const subscriptions = new Set<Subscription>();
const sockets = new Set<WebSocket>();
let state: Realtime['state'] = 'up';
let held: Held[] = [];

const send = (socket: WebSocket, message: unknown) => socket.send(JSON.stringify(message));

/** The id that a client subscribes to for this event. Its field has a different name in each event. */
function targetOf(event: LiveEvents[Field]): string {
  if ('chatbotThreadId' in event) return event.chatbotThreadId;
  return 'userId' in event ? event.userId : event.id;
}

function deliver({ field, event }: Held) {
  for (const { socket, origin, id, field: wanted, variable } of subscriptions) {
    if (wanted !== field || variable !== targetOf(event)) continue;
    const message = JSON.stringify({ id, type: 'data', payload: { data: { [field]: event } } });
    socket.send(addressedFor(message, origin));
  }
}

export function push<F extends Field>(field: F, event: LiveEvents[F]) {
  if (state === 'hold') held.push({ field, event });
  else deliver({ field, event });
}

export function setRealtime(next: Realtime['state'], order: Realtime['order'] = 'sent') {
  state = next;
  if (next === 'down') sockets.forEach((socket) => socket.terminate());
  if (next !== 'up') return;
  const waiting = order === 'reversed' ? held.toReversed() : held;
  held = [];
  waiting.forEach((each) => {
    deliver(each);
    if (order === 'doubled') deliver(each);
  });
}

export function resetRealtime() {
  held = [];
  state = 'up';
}

function hasKey(request: IncomingMessage): boolean {
  const header = request.headers['sec-websocket-protocol']?.match(/header-([\w-]+)/)?.[1];
  if (!header) return false;
  try {
    const { 'x-api-key': key } = JSON.parse(Buffer.from(header, 'base64url').toString()) as Record<
      string,
      string
    >;
    return key === developmentKeys.graphqlApiKey;
  } catch {
    return false;
  }
}

const refusal = {
  type: 'connection_error',
  payload: { errors: [{ errorType: 'UnauthorizedException', errorCode: 401 }] },
};

function subscribe(socket: WebSocket, origin: string, id: string, data: string) {
  const { query, variables } = JSON.parse(data) as {
    query: string;
    variables: Record<string, string>;
  };
  const field = query.match(/\{\s*(\w+)\(/)?.[1] as Field | undefined;
  const [variable] = Object.values(variables);
  if (!field || !variable) {
    send(socket, { id, type: 'error', payload: { errors: [{ errorType: 'BadRequest' }] } });
    return;
  }
  subscriptions.add({ socket, origin, id, field, variable });
  send(socket, { id, type: 'start_ack' });
}

function unsubscribe(socket: WebSocket, id?: string) {
  for (const subscription of subscriptions) {
    if (subscription.socket === socket && (!id || subscription.id === id)) {
      subscriptions.delete(subscription);
    }
  }
}

type Client = { socket: WebSocket; origin: string; allowed: boolean };

function receive({ socket, origin, allowed }: Client, text: string) {
  const message = JSON.parse(text) as { type: string; id: string; payload: { data: string } };
  if (!allowed || state === 'refuse') {
    send(socket, refusal);
    socket.close();
    return;
  }
  if (message.type === 'connection_init') {
    send(socket, { type: 'connection_ack', payload: { connectionTimeoutMs: 300_000 } });
    send(socket, { type: 'ka' });
  }
  if (message.type === 'start') subscribe(socket, origin, message.id, message.payload.data);
  if (message.type === 'stop') {
    unsubscribe(socket, message.id);
    send(socket, { id: message.id, type: 'complete' });
  }
}

function accept(client: Client) {
  const { socket } = client;
  sockets.add(socket);
  const keepAlive = setInterval(() => send(socket, { type: 'ka' }), KEEP_ALIVE);
  socket.on('close', () => {
    clearInterval(keepAlive);
    sockets.delete(socket);
    unsubscribe(socket);
  });
  // An invalid message must close only this connection, and not end the service.
  socket.on('error', () => socket.terminate());
  socket.on('message', (text) => {
    try {
      receive(client, String(text));
    } catch {
      socket.close();
    }
  });
}

export type Upgrade = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

const refuseSocket: Upgrade = (_request, socket) => {
  socket.end('HTTP/1.1 404 Not Found\r\nConnection: close\r\nContent-Length: 0\r\n\r\n');
};

/** Handles the subscriptions, at the path /graphql/realtime of the same port. */
export function attachLive(server: Server, otherSockets: Upgrade = refuseSocket) {
  const socketServer = new WebSocketServer({
    noServer: true,
    maxPayload: LONGEST_MESSAGE,
    handleProtocols: (protocols) => (protocols.has('graphql-ws') ? 'graphql-ws' : false),
  });
  server.on('upgrade', (request, socket, head) => {
    // A connection may break at any time. If nobody listened for the error, it would end the service.
    socket.on('error', () => socket.destroy());
    if (!request.url?.startsWith('/graphql/realtime')) {
      otherSockets(request, socket, head);
      return;
    }
    if (state === 'down') {
      socket.destroy();
      return;
    }
    const origin = pageAddress(request.headers);
    const allowed = hasKey(request);
    socketServer.handleUpgrade(request, socket, head, (accepted) =>
      accept({ socket: accepted, origin, allowed }),
    );
  });
}
