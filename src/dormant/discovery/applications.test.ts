/*
 * Checks the wording of rejections against the Korean texts, and the choice of one application per
 * character.
 */
import texts from '@/i18n/tables/ko.json';

import { latestApplications, rejectionText } from './applications';

/**
 * Read from the table instead of written out, so a new translation does not break the cases.
 */
const sexual = texts['bestChallenge.reject.sexual_content'];
const usual = texts['bestChallenge.reject.default_reason'];

test.each([
  ['a known reason', { rejectReason: 'SEXUAL_CONTENT' }, sexual],
  [
    'a known reason and the words of the reviewer',
    { rejectReason: 'SEXUAL_CONTENT', customRejectReason: '2장' },
    `${sexual}\n2장`,
  ],
  ['only the words of the reviewer', { rejectReason: 'OTHER', customRejectReason: '2장' }, '2장'],
  ['no explanation at all', { rejectReason: 'OTHER' }, ''],
  ['no reason', { customRejectReason: '2장' }, usual],
  ['a reason that only newer apps know', { rejectReason: 'BORING' }, usual],
])('a rejection with %s', (_name, rejection, expected) => {
  expect(rejectionText(rejection, texts)).toBe(expected);
});

test('the latest application of a character counts, and the first one if several have the same time', () => {
  // Without a date, updatedAt stays undefined, which counts as time 0.
  const draft = (id: string, chatbotId: string, updatedAt?: string) => ({
    id,
    chatbotId,
    updatedAt,
    filterableHashtags: [],
  });
  const latest = latestApplications([
    draft('undated', 'sorrel'),
    draft('old', 'sorrel', '2026-10-01'),
    draft('new', 'sorrel', '2026-11-01'),
    draft('as new', 'sorrel', '2026-11-01'),
    draft('other', 'miho'),
  ]);
  // For sorrel, the October draft replaces the undated one and "new" replaces that. The draft "as
  // new" has an equal time and changes nothing. The undated draft of miho stays, as it has no
  // rival.
  expect([...latest.values()].map(({ id }) => id)).toEqual(['new', 'other']);
});
