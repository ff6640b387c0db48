import type { RoomMessage } from '@/api/messages/cachedRoom';

import { unreadReplies } from './unreadReplies';

type Said = Partial<RoomMessage>;

const scene: Said = { type: 'environment' };
const reply: Said = { type: 'assistant', status: 'COMPLETED' };
const oneOfSeveral: Said = { type: 'assistant', status: 'SELECTION-PENDING' };
const typing: Said = { type: 'assistant', status: 'PROCESSING' };
const thought: Said = { type: 'system' };
const own: Said = { type: 'user', reserveMessageStatus: 'SUCCESS' };

/** The positions of the messages that the person is about to read. Each has its position as time. */
function unreadOf(said: Said[], readAt: number, hasOlder = true) {
  const messages = said.map((each, index) => ({ ...each, createdAt: index })) as RoomMessage[];
  return unreadReplies(messages, readAt, hasOlder).map(({ createdAt }) => createdAt);
}

test.each<[what: string, said: Said[], readAt: number, hasOlder: boolean, unread: number[]]>([
  ['replies that came since the last visit', [own, reply, reply, reply], 1, true, [2, 3]],
  ['no thought that follows a reply', [own, reply, thought], 0, true, [1]],
  ['no reply that is still being written', [own, reply, typing], 0, true, [1]],
  [
    'a reply that the service has not chosen yet, but that is written',
    [own, oneOfSeveral],
    0,
    true,
    [1],
  ],
  ['nothing from before the own message', [own, reply, own], 0, true, []],
  ['nothing from before the own situation', [own, reply, scene, reply], 0, true, [3]],
  ['the scene at the beginning of a new chat', [scene, reply], 9, false, [0]],
  ['the greeting, if a new chat has no scene', [reply], 9, false, [0]],
  ['only new replies, if older messages are not loaded yet', [scene, reply, reply], 1, true, [2]],
  [
    'only new replies, once the person has said something',
    [scene, reply, own, reply],
    3,
    false,
    [],
  ],
])('people are about to read %s', (_, said, readAt, hasOlder, unread) => {
  expect(unreadOf(said, readAt, hasOlder)).toEqual(unread);
});
