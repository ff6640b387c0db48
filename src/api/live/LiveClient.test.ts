import { waitFor } from '@testing-library/react-native';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocket as NodeSocket } from 'ws';

import { attachLive, push, setRealtime } from '../../../service/live';
import { developmentKeys } from '../../../service/requests/keys';
import { ON_UPDATE_USER } from './documents';
import { LiveClient } from './LiveClient';

const subscribeTo = (client: LiveClient, id: string) => {
  const observer = { next: jest.fn(), error: jest.fn(), started: jest.fn() };
  const { unsubscribe } = client.subscribe({ query: ON_UPDATE_USER, variables: { id } }, observer);
  return { ...observer, unsubscribe };
};

describe('with the service of this repository', () => {
  let server: Server;

  beforeAll(async () => {
    global.WebSocket = NodeSocket as unknown as typeof WebSocket;
    server = createServer().listen(0);
    attachLive(server);
  });
  afterAll(() => server.close());

  const connect = (key: string) =>
    new LiveClient(`http://localhost:${(server.address() as AddressInfo).port}/graphql`, key);

  const calls = (mock: jest.Mock, count: number) =>
    waitFor(() => expect(mock).toHaveBeenCalledTimes(count), { timeout: 4000 });

  test('events arrive, even after the service was away for some time', async () => {
    const listener = subscribeTo(connect(developmentKeys.graphqlApiKey), 'a');
    await calls(listener.started, 1);
    push('onUpdateUser', { id: 'b', payload: 'not for us' });
    push('onUpdateUser', { id: 'a', payload: 'before' });
    await calls(listener.next, 1);

    setRealtime('down');
    push('onUpdateUser', { id: 'a', payload: 'missed' });
    setRealtime('up');
    await calls(listener.started, 2);
    push('onUpdateUser', { id: 'a', payload: 'after' });
    await calls(listener.next, 2);
    const payloads = listener.next.mock.calls.map(([{ data }]) => data.onUpdateUser.payload);
    expect(payloads).toEqual(['before', 'after']);
    listener.unsubscribe();
  });

  test('a wrong key is reported, and not tried again', async () => {
    const listener = subscribeTo(connect('wrong'), 'a');
    await calls(listener.error, 1);
    expect(listener.error).toHaveBeenCalledWith(new Error('UnauthorizedException'));
    expect(listener.started).not.toHaveBeenCalled();
  });
});

describe('over time', () => {
  /** A socket that the client has opened. The test plays the service. */
  class FakeSocket {
    static opened: FakeSocket[] = [];
    static get last() {
      return FakeSocket.opened.at(-1)!;
    }
    sent: { type: string; id?: string }[] = [];
    onopen?: () => void;
    onmessage?: (event: { data: string }) => void;
    onclose?: () => void;
    close = jest.fn();
    constructor(readonly address: string) {
      FakeSocket.opened.push(this);
    }
    send(text: string) {
      this.sent.push(JSON.parse(text));
    }
    say(message: object) {
      this.onmessage?.({ data: JSON.stringify(message) });
    }
    accept() {
      this.onopen?.();
      this.say({ type: 'connection_ack', payload: { connectionTimeoutMs: 60_000 } });
      this.starts().forEach((id) => this.say({ type: 'start_ack', id }));
    }
    starts = () => this.sent.filter(({ type }) => type === 'start').map(({ id }) => id);
  }

  let client: LiveClient;

  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(Math, 'random').mockReturnValue(1);
    FakeSocket.opened = [];
    global.WebSocket = FakeSocket as unknown as typeof WebSocket;
    client = new LiveClient('https://service.example/graphql', 'key');
  });
  afterEach(() => jest.useRealTimers());

  test('the real service has a host of its own for live events', () => {
    const address = 'https://x.appsync-api.cn-north-1.amazonaws.com.cn/graphql';
    subscribeTo(new LiveClient(address, 'key'), 'a');
    expect(FakeSocket.last.address).toBe(
      'wss://x.appsync-realtime-api.cn-north-1.amazonaws.com.cn/graphql',
    );
  });

  /** The milliseconds between a loss of the connection and the next attempt. */
  function pauseAfterLoss() {
    const count = FakeSocket.opened.length;
    const start = Date.now();
    FakeSocket.last.onclose?.();
    while (FakeSocket.opened.length === count && Date.now() < start + 60_000) {
      jest.advanceTimersByTime(100);
    }
    return Date.now() - start;
  }

  test('the pause grows while the service is away, and is short again after a steady connection', () => {
    const listener = subscribeTo(client, 'a');
    FakeSocket.last.accept();
    expect(Array.from({ length: 8 }, pauseAfterLoss)).toEqual([
      500, 1000, 2000, 4000, 8000, 10000, 10000, 10000,
    ]);
    FakeSocket.last.accept();
    expect(listener.started).toHaveBeenCalledTimes(2);
    // The pause stays long. Otherwise phones would flood a service that accepts connections and
    // drops them at once.
    expect(pauseAfterLoss()).toBe(10_000);
    FakeSocket.last.accept();
    jest.advanceTimersByTime(31_000);
    expect(pauseAfterLoss()).toBe(500);
    FakeSocket.last.accept();
    jest.advanceTimersByTime(31_000);
    jest.setSystemTime(Date.now() - 86_400_000);
    expect(pauseAfterLoss()).toBe(500);
  });

  /**
   * The service accepts the connection, but does not answer. Returns the seconds after which the
   * client gives up.
   */
  function patience() {
    const socket = FakeSocket.last;
    const start = Date.now();
    while (socket.close.mock.calls.length === 0) jest.advanceTimersByTime(1_000);
    return (Date.now() - start) / 1_000;
  }

  test('each handshake gets twice the time of the last one that was too short, until a connection is steady', () => {
    subscribeTo(client, 'a');
    const limits = [15, 30, 60, 120, 240, 300, 300].map((limit) => {
      const seconds = patience();
      // A refused handshake does not lengthen the time.
      pauseAfterLoss();
      return [limit, seconds];
    });
    expect(limits).toEqual(limits.map(([limit]) => [limit, limit]));
    FakeSocket.last.accept();
    jest.advanceTimersByTime(31_000);
    pauseAfterLoss();
    expect(patience()).toBe(15);
  });

  test('coming back to the app replaces a handshake that may take minutes', () => {
    subscribeTo(client, 'a');
    patience();
    jest.advanceTimersByTime(10_000);
    const open = FakeSocket.last;
    expect(open.close).not.toHaveBeenCalled();
    client.wake();
    expect(open.close).toHaveBeenCalled();
    expect(patience()).toBe(15);
  });

  test('a phone that reports first the return to the app and then the network connects once', () => {
    const { started } = subscribeTo(client, 'a');
    client.wake();
    jest.advanceTimersByTime(2_000);
    client.wake();
    FakeSocket.last.accept();
    expect(FakeSocket.opened).toHaveLength(1);
    expect(started).toHaveBeenCalled();
  });

  test('if the person returns before the network does, the next attempts come soon', () => {
    subscribeTo(client, 'a');
    for (let losses = 0; losses < 7; losses += 1) pauseAfterLoss();
    client.wake();
    expect([pauseAfterLoss(), pauseAfterLoss()]).toEqual([500, 1_000]);
  });

  test('all phones connect again, even if the service needs longer for them than the first handshake may last', () => {
    const phones = Array.from({ length: 50 }, () =>
      subscribeTo(new LiveClient('https://service.example/graphql', 'key'), 'a'),
    );
    for (let second = 0; second < 180; second += 1) {
      // The service works on one handshake after the other, even on those that a phone has given
      // up.
      FakeSocket.opened[second]?.accept();
      FakeSocket.opened.forEach((socket) => socket.say({ type: 'ka' }));
      jest.advanceTimersByTime(1_000);
    }
    expect(phones.filter(({ started }) => started.mock.calls.length === 1)).toHaveLength(50);
  });

  test('coming back to the app starts an attempt at once', () => {
    subscribeTo(client, 'a');
    for (let losses = 0; losses < 7; losses += 1) pauseAfterLoss();
    FakeSocket.last.onclose?.();
    const before = FakeSocket.opened.length;
    client.wake();
    expect(FakeSocket.opened).toHaveLength(before + 1);
  });

  test.each([
    ['the clock goes on, and the timers do not', 3_600_000],
    ['the clock is put back', -86_400_000],
  ])('coming back after a sleep, in which %s, replaces a silent connection', (_, passed) => {
    subscribeTo(client, 'a');
    FakeSocket.last.accept();
    const before = FakeSocket.last;
    client.wake();
    expect(before.close).not.toHaveBeenCalled();
    jest.setSystemTime(Date.now() + passed);
    client.wake();
    expect(before.close).toHaveBeenCalled();
    expect(FakeSocket.opened).toHaveLength(2);
  });

  test('a socket that was given up is closed if it opens later', () => {
    subscribeTo(client, 'a').unsubscribe();
    jest.advanceTimersByTime(1_100);
    const late = FakeSocket.last;
    late.close.mockClear();
    late.onopen?.();
    expect(late.close).toHaveBeenCalled();
    expect(late.sent).toEqual([]);
  });

  test('a silent connection is given up, whether it has ever answered or not', () => {
    const listener = subscribeTo(client, 'a');
    const deaf = FakeSocket.last;
    jest.advanceTimersByTime(15_600);
    expect(deaf.close).toHaveBeenCalled();
    expect(FakeSocket.opened).toHaveLength(2);

    FakeSocket.last.accept();
    const silent = FakeSocket.last;
    jest.advanceTimersByTime(59_000);
    silent.say({ type: 'ka' });
    jest.advanceTimersByTime(59_000);
    expect(silent.close).not.toHaveBeenCalled();
    jest.advanceTimersByTime(3_000);
    expect(silent.close).toHaveBeenCalled();
    // Messages of a connection that was given up are ignored.
    silent.say({ type: 'start_ack', id: silent.starts()[0] });
    expect(listener.started).toHaveBeenCalledTimes(1);
  });

  test('a connection is replaced if the service does not begin a subscription on it', () => {
    subscribeTo(client, 'a');
    FakeSocket.last.accept();
    const busy = FakeSocket.last;
    const { started } = subscribeTo(client, 'b');
    for (let seconds = 0; seconds < 120; seconds += 30) {
      busy.say({ type: 'ka' });
      jest.advanceTimersByTime(30_000);
    }
    expect(busy.close).toHaveBeenCalled();
    FakeSocket.last.accept();
    expect(started).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['is dead', () => {}],
    ['gives signs of life and begins nothing', () => FakeSocket.last.say({ type: 'ka' })],
  ])('a connection that %s is also replaced while somebody goes from room to room', (_, live) => {
    subscribeTo(client, 'me');
    FakeSocket.last.accept();
    const useless = FakeSocket.last;
    let room = subscribeTo(client, 'room 0');
    for (let second = 1; second <= 70; second += 1) {
      live();
      jest.advanceTimersByTime(1_000);
      if (second % 10 !== 0) continue;
      const next = subscribeTo(client, `room ${second}`);
      room.unsubscribe();
      room = next;
    }
    expect(useless.close).toHaveBeenCalled();
    FakeSocket.last.accept();
    expect(room.started).toHaveBeenCalledTimes(1);
  });

  test('a quick change of screen keeps the connection, but leaving for good ends it', () => {
    const first = subscribeTo(client, 'a');
    FakeSocket.last.accept();
    first.unsubscribe();
    jest.advanceTimersByTime(900);
    const second = subscribeTo(client, 'b');
    const [firstId, secondId] = FakeSocket.last.starts();
    expect(FakeSocket.opened).toHaveLength(1);

    FakeSocket.last.say({ type: 'start_ack', id: secondId });
    FakeSocket.last.say({ type: 'data', id: firstId, payload: { data: {} } });
    expect(second.started).toHaveBeenCalledTimes(1);
    expect(first.next).not.toHaveBeenCalled();

    second.unsubscribe();
    jest.advanceTimersByTime(120_000);
    expect(FakeSocket.last.close).toHaveBeenCalledTimes(1);
    expect(FakeSocket.opened).toHaveLength(1);
  });

  test('subscriptions share a connection and begin again together, but end one by one', () => {
    const listeners = ['a', 'b', 'c'].map((id) => subscribeTo(client, id));
    FakeSocket.last.accept();
    pauseAfterLoss();
    FakeSocket.last.accept();
    expect(FakeSocket.opened).toHaveLength(2);
    expect(listeners.map(({ started }) => started.mock.calls.length)).toEqual([2, 2, 2]);
    FakeSocket.last.say({ type: 'error', id: FakeSocket.last.starts()[0] });
    expect(listeners.map(({ error }) => error.mock.calls.length)).toEqual([1, 0, 0]);
    listeners[1]?.unsubscribe();
    jest.advanceTimersByTime(2_000);
    expect(FakeSocket.last.close).not.toHaveBeenCalled();
  });
});
