import { QueryClient } from '@tanstack/react-query';

import { flush } from '@/testing/message-road/TestNetwork';
import { TestService } from '@/testing/message-road/TestService';
import { readRoom } from '../patch';
import { MessageRoad } from './MessageRoad';

/** Opens a room with twelve messages. The newest four are loaded. */
async function openRoom() {
  const service = new TestService();
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const feed = new MessageRoad(cache, service.dependencies({ isAlive: true }), 4).feed('a');
  const go = async (name: string) => {
    for (const task of service.tasks.filter((each) => each.name === name)) service.take(task).go();
    await flush();
  };
  service.fill('a', 12);
  const leave = feed.follow();
  await go('list');
  await go('answer to list');
  return { service, cache, feed, room: service.room('a'), go, leave };
}

test('no older message is skipped if newer ones are added and deleted without events while it loads', async () => {
  const { cache, feed, room, go } = await openRoom();

  room.push(...[13, 14, 15].map((at) => ({ ...room[0]!, id: `a-${at}`, createdAt: at })));
  void feed.loadOlder();
  await go('list');
  room.pop();
  for (let steps = 0; steps < 5; steps += 1) {
    await go('answer to list');
    await go('list');
  }
  const times = readRoom(cache, 'a').items.map(({ createdAt }) => createdAt);
  expect(times.length).toBeGreaterThan(4);
  expect(times).toEqual(times.map((_, index) => times[0]! + index));
});

test('a room that people have left keeps all loaded messages for some minutes, then only its newest page', async () => {
  const { service, cache, feed, go, leave } = await openRoom();
  const loadOlder = async () => {
    void feed.loadOlder();
    await go('list');
    await go('answer to list');
  };
  const count = () => readRoom(cache, 'a').items.length;
  await loadOlder();
  expect(count()).toBe(7);
  leave();
  await service.pass(60_000, flush);
  expect(count()).toBe(7);
  await service.pass(5 * 60_000, flush);
  expect(count()).toBe(4);
  feed.follow();
  await loadOlder();
  expect(count()).toBe(7);
});

test('whoever opens a room that the list of chats follows already asks for its newest messages at once', async () => {
  const { cache, feed, room, go } = await openRoom();
  room.push({ ...room[0]!, id: 'a-13', createdAt: 13 });
  feed.follow();
  for (let pages = 0; pages < 5; pages += 1) {
    await go('list');
    await go('answer to list');
  }
  expect(readRoom(cache, 'a').items.at(-1)?.id).toBe('a-13');
});
