import { firstComplaint } from './firstComplaint';

test.each([
  [
    'the first of the given order',
    { age: { type: 'max', message: 'a' }, name: { type: 'max', message: 'n' } },
    'n',
  ],
  ['a rule without words', { name: { type: 'required' }, age: { type: 'max', message: 'a' } }, ''],
  [
    'a field of a later entry, itself called "type"',
    { notes: [undefined, { type: { type: 'max', message: 'too long' } }] },
    'too long',
  ],
  ['no fault', {}, undefined],
])('%s', (_case, errors, complaint) => {
  expect(firstComplaint(errors, ['name', 'age', 'notes'])).toBe(complaint);
});
