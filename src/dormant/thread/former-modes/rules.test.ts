/*
 * Checks the rules for modes with plain objects and without rendering: which modes a language
 * offers, what a message costs, who may use a mode and how a description is split. Many cases sit
 * right at a limit, such as an age of 17 or 18, so a changed comparison makes them fail.
 */
import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { answerWith } from '@/api/retired/retired';

import { obstacleTo, offeredModes, pointAmountOf, pointsOf } from './rules';

/**
 * A small fixed time lets the modes end exactly now or one millisecond later. The first is gone,
 * the second still offered.
 */
const now = 1000;

test('a room has the modes of its language, the most expensive first', () => {
  const modes: GlobalChatbotInstruction[] = [
    { id: 'cheap', title: 'a', thShortDescription: 'a', mode: '2jam-4o' },
    { id: 'dear', title: 'a', mode: '10jam-sonnet' },
    { id: 'off', title: 'a', mode: '5jam', disabled: true },
    { id: 'over', title: 'a', mode: '5jam', deprecatedAt: now },
    { id: 'ending', title: 'a', mode: '5jam', deprecatedAt: now + 1 },
    { id: 'nameless', title: 'a' },
    { id: 'untitled', mode: '7jam' },
  ];
  const offered = (language: 'ko' | 'th' | 'de') =>
    offeredModes(modes, language, now).map(({ id }) => id);
  // Korean needs a title, so the untitled mode is missing. The prices 10, 5 and 2 give the order.
  expect(offered('ko')).toEqual(['dear', 'ending', 'cheap']);
  // Thai looks at thShortDescription, which only one mode has.
  expect(offered('th')).toEqual(['cheap']);
  // German has no title field of its own, so the untitled mode stays and comes second with its
  // price of 7.
  expect(offered('de')).toEqual(['dear', 'untitled', 'ending', 'cheap']);
});

// The rows go down the order of the sources: each lacks what decided the row before it.
test.each([
  ['the price of the content', { id: 'a', promotionPrice: 3 }, 2, 2],
  ['the price of the mode', { id: 'a', promotionPrice: 3 }, undefined, 3],
  ['its name', { id: 'a' }, undefined, 10],
  ['nothing, since the mode is unknown', null, undefined, 0],
])('the price of a message comes from %s', (_name, instruction, contentPrice, price) => {
  expect(pointAmountOf('10jam-sonnet', instruction, contentPrice)).toBe(price);
});

test('free messages cost one jam if the service says so', () => {
  // A function, so that the price is worked out again after the setting has changed.
  const free = () => pointAmountOf('0jam', { id: 'a', promotionPrice: 0 }, undefined);
  expect(free()).toBe(0);
  answerWith('show0jamTo1Jam', true);
  expect(free()).toBe(1);
});

/**
 * Exactly the lowest age that counts as adult.
 */
const adult = { identity: { age: 18 } };
// Each row has a name, a mode, a person, a room and the expected obstacle. The row for 17 years
// also sets isTeam, which shows that the team is exempt from level and score but not from the age.
test.each([
  ['anybody', {}, null, {}, null],
  ['nobody is signed in', { isAdult: true }, null, {}, 'signedOut'],
  ['age unknown', { isAdult: true }, {}, {}, 'unidentified'],
  ['too young', { isAdult: true }, { identity: { age: 17 }, isTeam: true }, {}, 'minor'],
  ['old enough', { isAdult: true }, adult, {}, null],
  ['a low level', { minimumIntimacyLevel: 3 }, adult, { intimacyLevel: 2 }, 'level'],
  ['a low score', { minimumIntimacyScore: 9 }, adult, { intimacyScore: 8 }, 'score'],
  ['a member of the team', { minimumIntimacyScore: 9 }, { isTeam: true }, {}, null],
])('%s', (_name, mode, user, thread, obstacle) => {
  expect(obstacleTo({ id: 'a', ...mode }, user, thread)).toBe(obstacle);
});

// The line break is removed and doesn't separate points. The doubled separator leaves an empty
// part, which is dropped. Only the first pair of asterisks is removed, so the second stays in the
// text.
test('a description is split into its points', () => {
  expect(pointsOf(' one\n﹒﹒**two** \n')).toEqual([
    { text: 'one', isBold: false },
    { text: 'two**', isBold: true },
  ]);
});
