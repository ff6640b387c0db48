import { readRecords } from './readRecords';

test('a list or name that is none is left out, and everything else stays', () => {
  const odd = { name: { ko: 'Miho' }, hashtagNames: null, categoryIds: '', socialNetworks: {} };
  const proper = { pinnedAt: null, name: 'Miho', badges: [], photoUrls: ['a', null], title: 5 };
  const translated = { name: 'Miho', fixedTranslatedFields: { name: ['en'] } };
  const read = (value: unknown) => readRecords(JSON.stringify(value));
  expect(read({ items: [{ id: 'a', ...odd, chatbot: odd }, proper, translated] })).toStrictEqual({
    items: [{ id: 'a', chatbot: {} }, proper, translated],
  });
  expect(read(null)).toBe(null);
});
