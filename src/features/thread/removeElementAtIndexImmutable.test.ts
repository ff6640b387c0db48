import { removeElementAtIndexImmutable } from './removeElementAtIndexImmutable';

test('one element goes, the list that was given stays, and there is none beyond its ends', () => {
  const list = ['a', 'b', 'c'];
  expect(removeElementAtIndexImmutable(list, 1)).toEqual(['a', 'c']);
  expect(list).toEqual(['a', 'b', 'c']);
  for (const index of [-1, 3]) {
    expect(() => removeElementAtIndexImmutable(list, index)).toThrow('Index out of bounds');
  }
});
