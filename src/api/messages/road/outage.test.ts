import { QueryClient } from '@tanstack/react-query';

import { flush, type PendingTask } from '@/testing/message-road/TestNetwork';
import { terms, TestService } from '@/testing/message-road/TestService';

import { MessageRoad } from './MessageRoad';

test('a message goes out as soon as its room finds that the service answers again', async () => {
  const service = new TestService();
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const road = new MessageRoad(cache, service.dependencies({ isAlive: true }));
  const composer = road.composer('a');
  composer.use();
  road.feed('a').follow();
  await flush();
  composer.write('Hello?');
  void composer.send(terms);
  const settle = async (name: string, how: (task: PendingTask) => void) => {
    await flush();
    service.tasks.filter((task) => task.name === name).forEach((task) => how(service.take(task)));
    await flush();
  };
  const names = () => service.tasks.map(({ name }) => name);

  await settle('list', ({ cut }) => cut?.());
  await service.pass(2_000, flush);
  await settle('create', ({ cut }) => cut?.());
  expect(names()).not.toContain('create');
  await settle('list', ({ go }) => go());
  await settle('answer to list', ({ go }) => go());
  expect(names()).toContain('create');
});

test('a message is sent again that a gateway has taken with an empty answer', async () => {
  const service = new TestService();
  const dependencies = service.dependencies({ isAlive: true });
  const { create } = dependencies.service;
  let isGateway = true;
  dependencies.service.create = async (...sent) => (isGateway ? null : create(...sent));
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const composer = new MessageRoad(cache, dependencies).composer('a');
  composer.use();
  await flush();
  composer.write('Hello?');
  void composer.send(terms);
  for (let step = 0; step < 12; step += 1) {
    await flush();
    const [next] = service.tasks;
    if (next) service.take(next).go();
    else await service.pass(2_000, flush);
    if (step === 4) isGateway = false;
  }
  expect(service.room('a').map(({ message }) => message)).toContain('Hello?');
});

test('a refusal counts once the service has not said for half a minute whether it has the message', async () => {
  const service = new TestService();
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const composer = new MessageRoad(cache, service.dependencies({ isAlive: true })).composer('a');
  composer.use();
  await flush();
  composer.write('Hello?');
  const refused = jest.fn();
  composer.send(terms).catch(refused);
  // The message is taken, but every answer is a refusal.
  const denyUntil = async (end: number) => {
    while (service.time < end) {
      for (const task of service.tasks) {
        const { deny, go } = service.take(task);
        if (deny) deny(429);
        else go();
      }
      await service.pass(1_000, flush);
    }
  };
  const begun = service.time;
  await denyUntil(begun + 29_000);
  expect(refused).not.toHaveBeenCalled();
  expect(composer.getText()).toBe('');
  await denyUntil(begun + 60_000);
  expect(refused).toHaveBeenCalled();
  expect(composer.getText()).toBe('Hello?');

  // Sent again, it has its old id, so the service takes it only once.
  void composer.send(terms);
  await flush();
  service.tasks.forEach((task) => service.take(task).go());
  expect(service.room('a').filter(({ message }) => message === 'Hello?')).toHaveLength(1);
});
