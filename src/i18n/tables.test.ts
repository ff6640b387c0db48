import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { processLanguageSet } from './texts';

const folder = join(__dirname, 'tables');
const read = (file: string): Record<string, string> =>
  processLanguageSet(JSON.parse(readFileSync(join(folder, file), 'utf8')));

const korean = read('ko.json');
const files = readdirSync(folder).filter((file) => file.endsWith('.json'));

/** Without the particles that only Korean grammar needs. */
const placeholders = (text: string) =>
  [...new Set(text.match(/\{(?!post[pP]osition\})\w+\}/g))].sort().join(' ');

/** Texts that are told apart by the code, so no two of a group may be the same. */
const tabs = [
  ['iapscreen.jamchargetab', 'iapscreen.receivelisttab', 'iapscreen.usedlisttab'],
  ['chatticketscreen.DEPOSIT', 'chatticketscreen.WITHDRAWAL'],
];

test.each(files)('%s says what the Korean table says', (file) => {
  const table = read(file);
  expect(Object.keys(table)).toEqual(Object.keys(korean));

  const faults = Object.entries(table).flatMap(([key, text]) => {
    const found = [];
    if (text.trim() === '') found.push(`${key}: empty`);
    if (text.includes('\\')) found.push(`${key}: a backslash would show`);
    if (placeholders(text) !== placeholders(korean[key] ?? '')) found.push(`${key}: ${text}`);
    return found;
  });
  expect(faults).toEqual([]);

  for (const group of tabs) {
    expect(new Set(group.map((key) => table[key])).size).toBe(group.length);
  }
});
