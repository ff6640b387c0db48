import { QueryClient } from '@tanstack/react-query';

import { ApiError, EmptyAnswer } from '@/api/client/ApiError';
import { flush, type PendingTask } from '@/testing/message-road/TestNetwork';
import { terms, TestService } from '@/testing/message-road/TestService';

import { queryKeys } from '../../cache/queryKeys';
import type { ChatbotMessage } from '../contract';
import type { MessageAddress } from '../requests';
import type { MessageDependencies } from './MessageDependencies';
import { MessageRoad } from './MessageRoad';

const holdChance = (value: number) => jest.spyOn(Math, 'random').mockReturnValue(value);

// With this value, the pauses are longest.
beforeEach(() => void holdChance(1));

const newCache = () => new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });

/** Opens a room in which "Hello?" is being sent. */
async function sendHello(
  service: TestService,
  answers: Partial<MessageDependencies['service']> = {},
) {
  const dependencies = service.dependencies({ isAlive: true });
  Object.assign(dependencies.service, answers);
  const cache = newCache();
  const road = new MessageRoad(cache, dependencies);
  const composer = road.composer('a');
  composer.use();
  await flush();
  composer.write('Hello?');
  const refused = jest.fn();
  composer.send(terms).catch(refused);
  await flush();
  return { road, composer, refused };
}

const fail = (error: Error) => async () => {
  throw error;
};
const unknown = fail(new ApiError('NOT_FOUND', 404));
const silence = fail(new TypeError('Network request failed'));
const fault = fail(new ApiError('INTERNAL_SERVER_ERROR', 500));
const refusal = fail(new ApiError('TOO_MANY_REQUESTS', 429));
const emptyAnswer = fail(new EmptyAnswer());
const noJam = fail(new ApiError('NOT_ENOUGH_JAM', 500));

test('as soon as a room notices that the service answers again, its waiting message is looked for and sent', async () => {
  const service = new TestService();
  const { road } = await sendHello(service);
  road.feed('a').follow();
  await flush();
  const settle = async (name: string, how: (task: PendingTask) => void) => {
    service.tasks.filter((task) => task.name === name).forEach((task) => how(service.take(task)));
    await flush();
  };
  const names = () => service.tasks.map(({ name }) => name);

  await settle('list', ({ cut }) => cut?.());
  await service.pass(2_000, flush);
  await settle('create', ({ cut }) => cut?.());
  expect(names()).not.toContain('get');
  await settle('list', ({ go }) => go());
  await settle('answer to list', ({ go }) => go());
  expect(names()).toContain('get');
  expect(names()).not.toContain('create');
  await settle('get', ({ go }) => go());
  await settle('answer to get (refused)', ({ go }) => go());
  expect(names()).toContain('create');
});

test.each([
  { chance: 1, seconds: [0, 2, 6, 14, 30] },
  { chance: 0, seconds: [0, 1, 3, 7, 15, 30, 45] },
])(
  'phones that lose the service at the same time do not ask for their messages at the same time',
  async (phone) => {
    holdChance(phone.chance);
    const service = new TestService();
    const seconds: number[] = [];
    const list = async () => {
      seconds.push((service.time - startedAt) / 1_000);
      return silence();
    };
    const startedAt = service.time;
    const dependencies = service.dependencies({ isAlive: true });
    Object.assign(dependencies.service, { list });
    new MessageRoad(newCache(), dependencies).feed('a').follow();
    await flush();
    await service.pass(45_000, flush);
    expect(seconds).toEqual(phone.seconds);
  },
);

test('a message is sent again if only a gateway has answered, with nothing', async () => {
  const service = new TestService();
  const create = jest.fn().mockResolvedValueOnce(null).mockResolvedValue({});
  const { composer } = await sendHello(service, { create, get: unknown });
  expect(composer.getIsSending()).toBe(true);
  await service.pass(2_000, flush);
  expect(create).toHaveBeenCalledTimes(2);
  expect(composer.getIsSending()).toBe(false);
});

test('if the service cannot say whether it has a message, the message is sent again after a second', async () => {
  const service = new TestService();
  const create = jest.fn(silence);
  await sendHello(service, { create, get: fault });
  await service.pass(2_900, flush);
  expect(create).toHaveBeenCalledTimes(1);
  await service.pass(100, flush);
  expect(create).toHaveBeenCalledTimes(2);
});

test.each([
  ['has no such message', refusal, unknown, 0],
  ['answers with nothing', refusal, emptyAnswer, 0],
  ['fails, after a reason of its own', noJam, fault, 1],
  ['cannot be reached, after a reason of its own', noJam, silence, 1],
  ['fails, after the refusal of a gateway', refusal, fault, 30],
])('a refused text is back once the service %s', async (_what, create, get, seconds) => {
  const service = new TestService();
  // This shortens the pauses, but not the total time.
  holdChance(0.3);
  const { composer, refused } = await sendHello(service, { create, get });
  if (seconds > 0) {
    await service.pass(seconds * 1_000 - 1, flush);
    expect(refused).not.toHaveBeenCalled();
    expect(composer.getText()).toBe('');
    await service.pass(1, flush);
  }
  expect(refused).toHaveBeenCalled();
  expect(composer.getText()).toBe('Hello?');
});

test.each<[string, MessageDependencies['service']['getRoom'], number, number]>([
  ['at once if its room is gone', unknown, 1, 0],
  ['the third time if its room is there', async () => ({}), 3, 6],
])('a 404 without a code refuses a message %s', async (_when, getRoom, times, seconds) => {
  const service = new TestService();
  const create = jest.fn(emptyAnswer);
  const { composer, refused } = await sendHello(service, { create, get: emptyAnswer, getRoom });
  await service.pass(seconds * 1_000, flush);
  expect(create).toHaveBeenCalledTimes(times);
  expect(refused).toHaveBeenCalledWith(new ApiError('NOT_FOUND', 404));
  expect(composer.getText()).toBe('Hello?');
});

test('a gateway that has lost the service refuses no message, however often it answers with a 404', async () => {
  const service = new TestService();
  const create = jest.fn<Promise<unknown>, []>(emptyAnswer);
  const answers = { create, get: emptyAnswer, getRoom: jest.fn<Promise<unknown>, []>(emptyAnswer) };
  const { composer, refused } = await sendHello(service, answers);
  await service.pass(29_000, flush);
  // The gateway finds the service again after the message was refused, and before the room is asked
  // for.
  answers.getRoom.mockResolvedValue({});
  await service.pass(1_000, flush);
  create.mockResolvedValue({});
  await service.pass(30_000, flush);
  expect(refused).not.toHaveBeenCalled();
  expect(composer.getIsSending()).toBe(false);
});

test('a text that came back is not sent again if the service has it after all', async () => {
  const service = new TestService();
  const create = jest.fn(refusal);
  const get = jest.fn<Promise<ChatbotMessage>, [MessageAddress]>(fault);
  const { composer } = await sendHello(service, { create, get });
  await service.pass(30_000, flush);
  expect(composer.getText()).toBe('Hello?');

  get.mockImplementation(async ({ threadId: chatbotThreadId, messageId: id }) => {
    return { id, chatbotThreadId, type: 'user', createdAt: service.time };
  });
  await composer.send(terms);
  expect(create).toHaveBeenCalledTimes(1);
  expect(composer.getText()).toBe('');
});

test.each([
  ['moves to a newer room with the same character if its own room is gone', unknown, 'Hello?'],
  ['stays if its own room is there', async () => ({}), ''],
  ['stays if the service fails', fault, ''],
  ['stays if a gateway answers', emptyAnswer, ''],
  ['stays without a connection', silence, ''],
])('an unsent text %s', async (_, getRoom, moved) => {
  const dependencies = new TestService().dependencies({ isAlive: true });
  Object.assign(dependencies.service, { getRoom });
  const cache = newCache();
  const road = new MessageRoad(cache, dependencies);
  const know = (...ids: string[]) =>
    cache.setQueryData(
      queryKeys.chatbotThreads(),
      ids.map((id) => ({ id, chatbotId: 'miho' })),
    );
  know('old');
  road.composer('old').use();
  await flush();
  road.composer('old').write('Hello?');
  await flush();
  know('old', 'new');
  road.composer('new').use();
  expect(await road.moveTextsTo('new')).toBe(moved !== '');
  expect(road.composer('new').getText()).toBe(moved);
  expect(road.composer('old').getText()).toBe(moved ? '' : 'Hello?');
});
