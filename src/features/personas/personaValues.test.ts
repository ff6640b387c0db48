import { loadTexts } from '@/i18n/texts';

import { personaComplaint, personaValuesOf } from './personaValues';

const letters = (count: number) => 'x'.repeat(count);

test.each([
  ['an empty name goes first', { age: letters(21) }, 'required fields'],
  ['a name of 20', { name: letters(20) }, undefined],
  ['a name of 21', { name: letters(21), age: letters(21) }, '20'],
  [
    'of several the last field',
    { name: 'Kite', age: letters(21), speechPattern: letters(701) },
    '700',
  ],
  ['a name of spaces is told in its field', { name: '  ' }, undefined],
])('%s', async (_case, fields, told) => {
  const texts = await loadTexts('en');
  const complaint = personaComplaint({ ...personaValuesOf(), ...fields }, 'en', texts);
  if (told) expect(complaint).toContain(told);
  else expect(complaint).toBeUndefined();
});
