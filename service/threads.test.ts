import type { Route } from '../src/api/contract';
import { messagesOf, records, save } from './records';
import { plant } from './seed/plant';
import { callAs } from './testing/callAs';

const asDemo = callAs('demo');
const asNewcomer = callAs('newcomer');
const threadId = 'room-miho';
const messageId = 'room-miho_0002';

beforeEach(() => plant('demo'));

const foreign: [Route, object][] = [
  ['GET /chatbot-threads/:id', { params: { id: threadId } }],
  ['PUT /chatbot-threads/:id', { params: { id: threadId }, body: { title: 'My room' } }],
  ['POST /chatbot-threads/:id/reset', { params: { id: threadId }, body: {} }],
  ['DELETE /chatbot-threads/:id', { params: { id: threadId } }],
  ['DELETE /chatbot-threads', { query: { chatbotThreadIds: threadId } }],
  ['GET /chatbot-messages', { query: { threadId } }],
  ['GET /chatbot-messages/:id', { params: { id: messageId }, query: { threadId } }],
  ['PUT /chatbot-messages/:id', { params: { id: messageId }, body: { threadId, message: '' } }],
  ['DELETE /chatbot-messages/:id', { params: { id: messageId }, query: { threadId } }],
  ['DELETE /chatbot-messages', { query: { messageIds: messageId } }],
  [
    'POST /chatbot-messages',
    {
      body: { message: 'Hello', chatbotThreadId: threadId, modelType: 'LITE', type: 'environment' },
    },
  ],
  ['GET /user-multi-profiles/:id', { params: { id: 'persona-ryuha' } }],
  ['PUT /user-multi-profiles/:id', { params: { id: 'persona-ryuha' }, body: { name: 'Me' } }],
  ['DELETE /user-multi-profiles/:id', { params: { id: 'persona-ryuha' } }],
  ['POST /chatbot-threads', { body: { chatbotId: 'dohyun' } }],
  ['POST /chatbot-threads', { body: { chatbotId: 'miho', multiProfileId: 'persona-ryuha' } }],
  ['GET /chatbot-thread-memories', { query: { chatbotThreadId: 'room-seoyun' } }],
  ['PUT /chatbot-thread-memories/:id', { params: { id: 'room-seoyun-memory-65' }, body: {} }],
  ['DELETE /chatbot-thread-memories/:id', { params: { id: 'room-seoyun-memory-65' } }],
  [
    'POST /content-feedbacks',
    { body: { type: 'up', content: '', contentType: 'message', contentId: messageId } },
  ],
];

test.each(foreign)(
  '%s of somebody else is not found and changes nothing',
  async (route, details) => {
    const everything = () =>
      (
        ['chatbot-threads', 'chatbot-messages', 'user-multi-profiles', 'content-feedbacks'] as const
      ).map((family) => new Map<string, unknown>(records(family)));
    const before = everything();
    const { status, message } = await asNewcomer(route, details);
    expect({ status, message }).toEqual({ status: 404, message: 'NOT_FOUND' });
    expect(everything()).toEqual(before);
  },
);

test('a new room begins with the scene and the greeting, both complete', async () => {
  const { answer: id } = await asNewcomer('POST /chatbot-threads', { body: { chatbotId: 'vex' } });
  const vex = records('chatbots').get('vex');
  expect(messagesOf(id)).toMatchObject([
    { type: 'environment', status: 'COMPLETED', message: vex?.initSituation },
    { type: 'assistant', status: 'COMPLETED', message: vex?.greetingMessage },
  ]);
  const { answer: thread } = await asNewcomer('GET /chatbot-threads/:id', { params: { id } });
  expect(thread).toMatchObject({ userId: 'newcomer', messageCount: 2, intimacyLevel: 1 });
});

test('a greeting calls the person by whatever name they have', async () => {
  const params = { id: 'newcomer' };
  await asNewcomer('PUT /users/:id', { params, body: { nickname: "$& $' Star" } });
  save('chatbots', { id: 'host', scope: 'PUBLIC', greetingMessage: '{nickname}!' });
  const { answer: id } = await asNewcomer('POST /chatbot-threads', { body: { chatbotId: 'host' } });
  expect(messagesOf(id).map(({ message }) => message)).toEqual(["$& $' Star!"]);
});

test('a reset room keeps its choices and loses its talk', async () => {
  const params = { id: threadId };
  const { answer } = await asDemo('POST /chatbot-threads/:id/reset', { params, body: {} });
  const { chatbotThread } = answer;
  expect(chatbotThread).toMatchObject({
    chatbotId: 'miho',
    multiProfileId: 'persona-ryuha',
    threadSettings: { modeId: 'STANDARD' },
    intimacyScore: 0,
    messageCount: 2,
  });
  expect(chatbotThread.id).not.toBe(threadId);
  expect((await asDemo('GET /chatbot-threads/:id', { params })).status).toBe(404);
  expect(messagesOf(threadId)).toEqual([]);
});

test('no room has its own copy of the picture of its character, which may change', async () => {
  await asDemo('POST /chatbot-threads', { body: { chatbotId: 'vex' } });
  await asDemo('POST /chatbot-threads/:id/reset', { params: { id: threadId }, body: {} });
  const { answer } = await asDemo('GET /chatbot-threads');
  expect(answer.items.filter(({ chatbotImageUrl }) => chatbotImageUrl)).toEqual([]);
});

test('pinned rooms come first, the newest pin on top, then the latest talk', async () => {
  const room = (id: string, talkedAt: number, pinnedAt?: number) =>
    save('chatbot-threads', {
      id,
      chatbotId: 'miho',
      userId: 'newcomer',
      pinnedAt,
      lastMessage: { id: `${id}-1`, text: '', createdAt: talkedAt },
    });
  room('older', 1);
  room('latest', 4);
  room('pinned first', 3, 1);
  room('pinned last', 2, 2);
  const { answer } = await asNewcomer('GET /chatbot-threads', { query: { limit: '3' } });
  expect(answer.items.map(({ id }) => id)).toEqual(['pinned last', 'pinned first', 'latest']);
});
