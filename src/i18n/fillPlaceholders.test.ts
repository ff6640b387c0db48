import { fillPlaceholders } from './fillPlaceholders';

test.each([
  ['a number for {0}', fillPlaceholders('최대 {0}자', 20), '최대 20자'],
  ['zero and false', fillPlaceholders('{0} {1}', 0, false), '0 false'],
  ['no value', fillPlaceholders('{name}{gone}!', { name: undefined }), '!'],
  ['no values at all', fillPlaceholders('{0}{name}!'), '!'],
  ['named values for {0}', fillPlaceholders('{0}!', { name: 'A' }), '!'],
  ['single values for a name', fillPlaceholders('{name}{length}!', 1, 2), '!'],
  ['names that every object has', fillPlaceholders('{constructor}!', {}), '!'],
  ['replacement patterns', fillPlaceholders('<{name}>', { name: "$&$'" }), "<$&$'>"],
  ['a placeholder as value', fillPlaceholders('{a}{b}', { a: '{b}', b: 'B' }), '{b}B'],
  ['doubled braces', fillPlaceholders('{{name}} {{name}', { name: 'A' }), '{name} {A'],
  ['other braces', fillPlaceholders('{} {a b} {é}', { é: 'A' }), '{} {a b} {é}'],
  ['a text that does not exist', fillPlaceholders(undefined, { name: 'A' }), ''],
])('%s', (_, filled, expected) => {
  expect(filled).toBe(expected);
});
