import {
  emptyRoom,
  type CachedRoom,
  type RoomMessage,
  withMessage,
  withoutMessage,
  withRange,
} from './cachedRoom';
import type { ChatbotMessage } from './contract';

const NOW = 1_000_000;

const message = (
  id: string,
  createdAt: number,
  fields: Partial<RoomMessage> = {},
): RoomMessage => ({
  id,
  createdAt,
  chatbotThreadId: 't',
  type: 'assistant',
  status: 'COMPLETED',
  ...fields,
});
const loaded = (...items: RoomMessage[]): CachedRoom => ({ ...emptyRoom, state: 'loaded', items });
const idsOf = ({ items }: CachedRoom) => items.map(({ id }) => id);

const b = message('b', 2);
const d = message('d', 4);
const room = loaded(b, d);

test.each<[string, CachedRoom, string[]]>([
  ['a new message comes to its place', withMessage(room, message('c', 3)), ['b', 'c', 'd']],
  ['a known one is replaced', withMessage(room, message('b', 2, { message: 'B' })), ['b', 'd']],
  ['one that changed its time moves', withMessage(room, message('b', 5)), ['d', 'b']],
  [
    'one older than the loaded pages waits for its own',
    withMessage(room, message('a', 1)),
    ['b', 'd'],
  ],
  [
    'unless there are no older pages',
    withMessage({ ...room, hasOlder: false }, message('a', 1)),
    ['a', 'b', 'd'],
  ],
  ['a deleted one stays away', withMessage(withoutMessage(room, 'd'), d), ['b']],
])('%s', (_name, changed, ids) => {
  expect(idsOf(changed)).toEqual(ids);
});

test('the later state of a message stays', () => {
  const writing = message('r', 6, { status: 'PROCESSING', message: '' });
  const done = message('r', 6, { message: 'Done.' });
  const stopped = message('r', 6, { status: 'ABORTED' });
  const after = (...states: RoomMessage[]) => states.reduce(withMessage, room).items.at(-1);
  expect(after(writing, done)).toBe(done);
  expect(after(done, writing)).toBe(done);
  expect(after(stopped, done)).toBe(stopped);
});

const answer = (items: ChatbotMessage[], reachesStart = false) => ({
  items,
  reachesStart,
  reachesEnd: true,
});

test.each<[string, CachedRoom, string[]]>([
  [
    'messages join by id',
    withRange(room, room, answer([message('e', 5), d]), NOW),
    ['b', 'd', 'e'],
  ],
  [
    'a message that was deleted without an event goes',
    withRange(room, room, answer([message('e', 5), b]), NOW),
    ['b', 'e'],
  ],
  [
    'a message of an event since the question stays',
    withRange(withMessage(room, message('e', 5)), room, answer([d]), NOW),
    ['b', 'd', 'e'],
  ],
  [
    'messages on their way stay, and so do very new ones',
    withRange(
      loaded(message('m', 3, { isUnconfirmed: true }), message('y', NOW - 1)),
      loaded(message('y', NOW - 1)),
      answer([b], true),
      NOW,
    ),
    ['b', 'm', 'y'],
  ],
])('an answer of the service: %s', (_name, changed, ids) => {
  expect(idsOf(changed)).toEqual(ids);
});

test('a message that was written after a question is confirmed by the answer if it contains the message', () => {
  const sent = message('m', 6, { type: 'user', reserveMessageStatus: 'PENDING' });
  const shown = withMessage(room, { ...sent, isUnconfirmed: true });
  expect(withRange(shown, room, answer([sent]), NOW).items.at(-1)).toEqual(sent);
});
