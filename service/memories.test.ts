import type { Route } from '../src/api/contract';
import { records } from './records';
import { plant } from './seed/plant';
import { callAs } from './testing/callAs';

const asDemo = callAs('demo');
const threadId = 'room-seoyun';

beforeEach(() => plant('demo'));

const idOf = (type: string) =>
  [...records('chatbot-thread-memories').values()].find((memory) => memory.type === type)?.id ?? '';

const memory = 'PUT /chatbot-thread-memories/:id';
const message = 'PUT /chatbot-messages/:id';

test.each<[string, Route, number, () => string, string]>([
  ['a memory', memory, 500, () => idOf('SINGLE'), 'summary'],
  ['a summary', memory, 1000, () => idOf('SUMMARIZED'), 'summary'],
  ['a thought', message, 500, () => `${threadId}_0002`, 'innerThoughts'],
])('%s has a limit', async (_name, route, limit, id, field) => {
  const write = (length: number) =>
    asDemo(route, { params: { id: id() }, body: { [field]: '가'.repeat(length) } });
  expect((await write(limit)).status).toBe(200);
  expect((await write(limit + 1)).status).toBe(400);
});
