import { QueryClient } from '@tanstack/react-query';

import { MessageRoad } from './MessageRoad';
import { type PendingTask, TestService } from './TestService';

const flush = () => new Promise<void>((resolve) => setImmediate(resolve));

test('a message goes out as soon as its room finds that the service answers again', async () => {
  const service = new TestService();
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const road = new MessageRoad(cache, service.dependencies({ isAlive: true }));
  const composer = road.composer('a');
  composer.use();
  road.feed('a').follow();
  await flush();
  composer.write('Hello?');
  void composer.send({
    chatbotId: 'c',
    userChatbotId: null,
    modelType: 'LITE',
    photoUrls: [],
    languageCode: 'ko',
    threadType: 'STORY',
    intimacyLevel: 1,
  });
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
