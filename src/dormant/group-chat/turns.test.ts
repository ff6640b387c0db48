/*
 * Tests turnAfter and speakersOf together, since the second needs the last message that the first
 * finds. Short lines are filled up to messages, run through both functions for three characters,
 * and drawn as one string, so that order, permission and mark are compared at once. The table
 * covers rooms that are not blocked, and the last test covers a blocked one.
 */
import type { GroupChatMessage } from '@/api/group-chats/records';

import { speakersOf, turnAfter } from './turns';

type Line = Partial<GroupChatMessage>;

const said = (chatbotId: string, status: Line['status'] = 'COMPLETED'): Line => ({
  type: 'assistant',
  chatbotId,
  status,
});
/**
 * The empty chatbotId matches no character, so after this line all of them may speak. It has no
 * status either, so none of them is marked as ready.
 */
const person: Line = { type: 'user', chatbotId: '' };
const notice: Line = { type: 'system' };
const scene: Line = { type: 'environment' };

/**
 * The newest message comes first. For characters, "!" means that they may speak, "…" that they are
 * writing, and "+" that they are ready.
 */
function drawn(lines: readonly Line[], isBlocked = false) {
  const messages = lines.map((line, index) => ({ id: String(index), createdAt: 0, ...line }));
  const turn = turnAfter(messages as GroupChatMessage[]);
  // If ann's finished line is the newest, she loses the "!" and moves behind the others, who keep
  // their order: 'bea!+ cid!+ ann'.
  const speakers = speakersOf(['ann', 'bea', 'cid'], turn.lastMessage, isBlocked).map(
    ({ chatbotId, canSpeak, mark }) =>
      chatbotId + (canSpeak ? '!' : '') + (mark ? { writing: '…', ready: '+' }[mark] : ''),
  );
  return {
    speakers: speakers.join(' '),
    needsIntention: turn.lastCompletedMessageChatbotId,
    isEmpty: turn.hasOnlySystemMessages,
  };
}

test.each<[string, Line[], ReturnType<typeof drawn>]>([
  ['an empty room', [], { speakers: 'ann! bea! cid!', needsIntention: undefined, isEmpty: true }],
  [
    'only notices, and a stopped line',
    [said('ann', 'ABORTED'), notice],
    { speakers: 'ann! bea! cid!', needsIntention: undefined, isEmpty: true },
  ],
  ['a scene', [scene], { speakers: 'ann! bea! cid!', needsIntention: undefined, isEmpty: false }],
  [
    'a character has spoken',
    [notice, said('ann'), person],
    { speakers: 'bea!+ cid!+ ann', needsIntention: 'ann', isEmpty: false },
  ],
  [
    'a person has answered a character, which needs a direction to continue',
    [person, said('ann')],
    { speakers: 'ann! bea! cid!', needsIntention: 'ann', isEmpty: false },
  ],
  [
    'a stopped line does not count',
    [said('bea', 'ABORTED'), said('ann')],
    { speakers: 'bea!+ cid!+ ann', needsIntention: 'ann', isEmpty: false },
  ],
])('%s', (_name, lines, expected) => {
  expect(drawn(lines)).toEqual(expected);
});

test('while a line is being written, no other character can be chosen, and the order stays', () => {
  // Blocking takes canSpeak from all three, so the sort moves nobody. The newest line is bea's,
  // but it isn't finished, so needsIntention still names ann.
  expect(drawn([said('bea', 'PROCESSING'), said('ann')], true)).toEqual({
    speakers: 'ann bea… cid',
    needsIntention: 'ann',
    isEmpty: false,
  });
});
