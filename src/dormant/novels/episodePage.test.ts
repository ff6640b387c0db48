/*
 * Checks readEpisode with small episodes, comparing the page that results from a list of visited
 * positions. The shared `scripts` hold three pages of two scripts, with sound, options and an
 * automatic jump. The later tests cover positions out of range, circles and the chat offer.
 */
import type { ChatbotEpisodeScript } from '@/api/novels/records';

import { readEpisode } from './episodePage';

const file = (src: string) => ({ src });

/**
 * Positions count through this whole list from 1, whatever scriptNumber says: 5 is the script with
 * 'E'. The null among the effects checks that empty entries are skipped. The options' targets are
 * not followed by readEpisode; a choice shows up as the next visited position.
 */
const scripts: ChatbotEpisodeScript[] = [
  {
    id: '1',
    pageId: 1,
    scriptNumber: 1,
    content: 'A',
    backgroundImage: file('P'),
    BGM: file('M'),
  },
  {
    id: '2',
    pageId: 1,
    scriptNumber: 2,
    content: 'B',
    effects: [null, { type: 'sound', file: file('S') }],
  },
  {
    id: '3',
    pageId: 2,
    scriptNumber: 1,
    content: 'C',
    effects: [
      {
        type: 'selection',
        options: [
          { title: 'X', jumpTo: 5 },
          { title: 'Y', jumpTo: 4 },
        ],
      },
    ],
  },
  {
    id: '4',
    pageId: 2,
    scriptNumber: 2,
    content: 'D',
    effects: [{ type: 'return', returnTo: 6 }],
  },
  { id: '5', pageId: 3, scriptNumber: 1, content: 'E' },
  { id: '6', pageId: 3, scriptNumber: 2, content: 'F' },
];

// In the fourth case, position 4 shows 'D' and its return leads on to 6. That script has another
// pageId, so the lines start afresh with 'F'. Background, music and sound are set by the first two
// scripts and carried along, as no later script replaces them.
test.each([
  ['begins with the first script', [1], 1, ['A'], undefined],
  ['adds lines to a page', [1, 2], 2, ['A', 'B'], 'S'],
  ['begins a new page', [1, 2, 3], 3, ['C'], 'S'],
  ['goes on to another page by itself', [1, 2, 3, 4], 6, ['F'], 'S'],
  ['skips the scripts in between', [1, 2, 3, 5], 5, ['E'], 'S'],
  ['continues after a jump', [1, 2, 3, 5, 6], 6, ['E', 'F'], 'S'],
])('an episode %s', (_, visited, position, lines, sound) => {
  const page = readEpisode(scripts, visited);
  expect(page).toMatchObject({ position, lines, background: 'P', music: 'M' });
  expect(page.sound?.url).toBe(sound);
  expect(page.isLast).toBe(position === 6);
});

// Both -1 and 0 lead to the first script. Showing it again changes nothing, so step stays 1, but
// position is the last one asked for. An empty episode gives the start page.
test('positions outside of the episode lead to its first or last script', () => {
  expect(readEpisode(scripts, [-1, 0])).toMatchObject({ position: 0, lines: ['A'], step: 1 });
  expect(readEpisode(scripts, [9])).toMatchObject({ isLast: true, lines: ['F'] });
  expect(readEpisode([], [1])).toMatchObject({ step: 0, lines: [] });
});

// Script 1 leads to 2, and 2 back to 1, which was already shown for this visit, so reading stops
// at position 2.
test('scripts that lead to each other end where they would repeat', () => {
  const circle: ChatbotEpisodeScript[] = [
    { id: '1', scriptNumber: 1, content: 'A', effects: [{ type: 'return', returnTo: 2 }] },
    { id: '2', scriptNumber: 2, content: 'B', effects: [{ type: 'return', returnTo: 1 }] },
  ];
  expect(readEpisode(circle, [1])).toMatchObject({ position: 2, lines: ['A', 'B'] });
});

// The offer has the same scriptNumber as 'A', which would otherwise begin a new page. It leaves
// lines, music and writer alone, so 'N' is not taken over, and 'B' is compared with 'A' and added
// below it.
test('the offer of a chat is above the page, and the page continues after it', () => {
  const withOffer: ChatbotEpisodeScript[] = [
    { id: '1', scriptNumber: 1, content: 'A', BGM: file('M') },
    { id: '2', scriptNumber: 1, scriptType: 'connect_popup', content: 'Chat?', BGM: file('N') },
    { id: '3', scriptNumber: 2, content: 'B' },
  ];
  expect(readEpisode(withOffer, [1, 2])).toMatchObject({ lines: ['A'], music: 'M' });
  expect(readEpisode(withOffer, [1, 2, 3])).toMatchObject({ lines: ['A', 'B'], music: 'M' });
});
